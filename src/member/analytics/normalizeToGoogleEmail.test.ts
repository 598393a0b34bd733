import { normalizeToGoogleEmail } from "./normalizeToGoogleEmail";

test.each([
  ["A.b.2i@gmail.com", "abzl@gmail.com"],
  ["I.x015@gmail.com", "ixols@gmail.com"], // the capital is lowered only after the replacements
  ["Mail.Box1@Gmail.com", "mail.box1@Gmail.com"],
])("%s is hashed as %s", (email, normalized) => {
  expect(normalizeToGoogleEmail(email)).toBe(normalized);
});
