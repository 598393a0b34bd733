/*
 * Follows a stored list through the form: how many fields it opens with, and which texts are sent
 * after typing.
 */
import { filledTextsOf, listItemFieldsOf } from "./listItemFields";

// Emptying Hobby1 moves the second text up, and a gap at Hobby2 is closed in the same way.
test.each([
  { stored: undefined, typed: {}, fields: 3, sent: [] },
  { stored: ["寿司", "焼肉"], typed: {}, fields: 3, sent: ["寿司", "焼肉"] },
  { stored: ["寿司", "焼肉"], typed: { Hobby1: "" }, fields: 3, sent: ["焼肉"] },
  { stored: ["寿司"], typed: { Hobby3: "天丼" }, fields: 3, sent: ["寿司", "天丼"] },
  { stored: ["寿司", "焼肉", "天丼", "蕎麦"], typed: {}, fields: 4, sent: ["寿司", "焼肉", "天丼", "蕎麦"] },
])("$stored opens with $fields fields and, after $typed, sends $sent", ({ stored, typed, fields, sent }) => {
  const start = listItemFieldsOf("Hobby", 3, stored);
  expect(Object.keys(start)).toHaveLength(fields);
  expect(filledTextsOf(Object.assign(start, typed))).toEqual(sent);
});
