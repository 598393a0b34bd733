import { maskEmail, numberWithCommas } from "./formats";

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
