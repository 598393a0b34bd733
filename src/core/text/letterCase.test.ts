/*
 * Checks the conversions between naming styles, for single words and for the keys of records.
 */
import { convertObjectSnakeKeysToCamel, kebabToPascal, pascalToKebab, snakeToCamel } from "./letterCase";

test.each([
  ["FIRST_MATCH", "firstMatch", snakeToCamel],
  ["news-list", "NewsList", kebabToPascal],
  ["ProfileEdit", "profile-edit", pascalToKebab],
])("%s becomes %s", (text, converted, convert) => {
  expect(convert(text)).toBe(converted);
});

// The `user_id` inside the list keeps its underscore, since only records are entered; the date
// must stay a date and not become an empty record.
test("keys are converted in nested records, while lists and dates are carried over", () => {
  const at = new Date(0);
  expect(convertObjectSnakeKeysToCamel({ sent_by: { user_id: 1 }, read_by: [{ user_id: 2 }], sent_at: at })).toEqual({
    sentBy: { userId: 1 },
    readBy: [{ user_id: 2 }],
    sentAt: at,
  });
});
