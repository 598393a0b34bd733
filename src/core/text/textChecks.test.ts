import { isEmptyStrAfterTrim, isValidZipCode } from "./textChecks";

test.each([
  ["\u3000\n \u3000", true],
  [" あ ", false],
])("%j is blank: %s", (text, isBlank) => {
  expect(isEmptyStrAfterTrim(text)).toBe(isBlank);
});

test.each([
  ["0600001", true],
  ["060-0001", false],
  ["060.001", false],
  ["06000011", false],
])("%s is a postal code: %s", (text, isValid) => {
  expect(isValidZipCode(text)).toBe(isValid);
});
