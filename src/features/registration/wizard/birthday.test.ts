/*
 * Checks that eight digits become a UTC timestamp only if they name a real calendar day.
 */
import { birthdayOfDigits } from "./birthday";

// 0 is a valid birthday, so a caller must compare with undefined.
test.each([
  ["19700101", 0],
  ["19691231", -86_400_000],
  ["20000229", Date.UTC(2000, 1, 29)],
  ["00950401", Date.parse("0095-04-01T00:00:00Z")],
  ["19990229", undefined],
  ["19950230", undefined],
  ["19950431", undefined],
  ["19951301", undefined],
  ["19950145", undefined],
  ["19950100", undefined],
  ["00000000", undefined],
])("%s is the birthday %s", (digits, birthday) => {
  expect(birthdayOfDigits(digits)).toBe(birthday);
});
