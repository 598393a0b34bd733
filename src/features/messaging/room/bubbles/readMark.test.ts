/*
 * Starts from facts that are all true, for which readMarkOf gives "read", and checks what each
 * change to them does to the mark.
 */
import { readMarkOf } from "./readMark";

const paying = { isOwn: true, isNewestOwn: true, isRead: true, isReadStatusDisplayEnabled: true, hasPlanFlag: true };

test.each([
  [{}, "read"],
  [{ isNewestOwn: false }, "read"],
  [{ isRead: false }, undefined],
  [{ isOwn: false }, undefined],
  [{ hasPlanFlag: false }, undefined],
  [{ isReadStatusDisplayEnabled: false }, undefined],
  [{ isReadStatusDisplayEnabled: false, isRead: false }, "question"],
  [{ isReadStatusDisplayEnabled: false, isRead: false, isNewestOwn: false }, undefined],
])("a paying member's newest read message, but for %j, is marked %s", (change, mark) => {
  // The change is spread last, so its fields replace those of paying.
  expect(readMarkOf({ ...paying, ...change })).toBe(mark);
});
