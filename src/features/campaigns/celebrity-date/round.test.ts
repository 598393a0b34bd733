/*
 * Checks how form addresses are filled and round ids are read.
 */
import { eventFormAddress, roundIdOf } from "./round";

test.each([
  ["?u=USER_ID&n=NICKNAME", "A&B#花 $&", "?u=id-1&n=A%26B%23%E8%8A%B1%20%24%26"],
  ["?u=USER_ID&again=USER_ID&n=NICKNAME", null, "?u=id-1&again=USER_ID&n="],
  ["?n=NICKNAME", "🌸\uD83C", "?n=%F0%9F%8C%B8"],
  [null, "花", ""],
])("the form at %s names %j as %s", (template, nickname, address) => {
  expect(eventFormAddress(template, { uuid: "id-1", nickname })).toBe(address);
});

// "two" turns into NaN.
test.each([
  ["2", 2],
  [1, 1],
  ["0", undefined],
  ["1.5", undefined],
  ["two", undefined],
])("%j names round %s", (given, id) => expect(roundIdOf(given)).toBe(id));
