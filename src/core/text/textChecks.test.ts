/*
 * Checks the text rules with input that nearly passes as well as input that does.
 */
import { EMAIL_REGEX, isEmptyStrAfterTrim, isValidZipCode } from "./textChecks";

test.each([
  ["\u3000\n \u3000", true],
  [" あ ", false],
])("%j is blank: %s", (text, isBlank) => {
  expect(isEmptyStrAfterTrim(text)).toBe(isBlank);
});

// "060.001" has seven characters, so it shows that digits are required and not just the length.
test.each([
  ["0600001", true],
  ["060-0001", false],
  ["060.001", false],
  ["06000011", false],
])("%s is a postal code: %s", (text, isValid) => {
  expect(isValidZipCode(text)).toBe(isValid);
});

// The line break at the end must fail: without the `m` flag, `$` matches only at the very end of
// the text.
test.each([
  ["Taro_1.y+news-@mail-2.example.co.jp", true],
  ["taro@example", false],
  ["taro@example.j", false],
  ["taro@example.j2", false],
  ["taro@-example.jp", false],
  ["taro@example..jp", false],
  ["taro @example.jp", false],
  ["taro@example.jp\n", false],
  ["ｔaro@example.jp", false],
  ["@example.jp", false],
])("%j is an e-mail address: %s", (text, isValid) => {
  expect(EMAIL_REGEX.test(text)).toBe(isValid);
});
