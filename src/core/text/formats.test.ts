/*
 * Checks the texts shown for addresses, numbers and phone numbers, mainly at their limits and for
 * missing input.
 */
import { formatPhoneNumber, maskEmail, numberWithCommas, numberWithCommasAndPlus } from "./formats";

test.each([
  ["abc@example.jp", "a***c@example.jp"],
  ["ab@example.jp", "a***@example.jp"], // with its last character it would be shown whole
  ["a@example.jp", "a***@example.jp"],
  [null, ""],
])("the address %s is shown as %s", (email, masked) => {
  expect(maskEmail(email)).toBe(masked);
});

test.each([undefined, null, NaN])("a missing number (%s) is written as 0", (number) => {
  expect(numberWithCommas(number)).toBe("0");
});

// Zero counts as a gain and gets a plus; a negative number brings its own minus.
test.each([
  [0, "+0"],
  [-1200, "-1,200"],
])("a change of %d is written as %s", (change, text) => {
  expect(numberWithCommasAndPlus(change)).toBe(text);
});

// The refused ones have a 6 as second digit, ten digits instead of eleven, or separators already
// in place.
test.each([
  ["09012345678", "090-1234-5678"],
  ["06012345678", ""],
  ["0901234567", ""],
  ["090-1234-5678", ""],
])("the phone number %s is shown as '%s'", (number, shown) => {
  expect(formatPhoneNumber(number)).toBe(shown);
});
