/*
 * Checks the option builders against generated enumerations and small lists: where the empty entry
 * appears, the sort order, the height range and the rule of a required picker.
 */
import { Graduation, InquiryCategoryEnum } from "~/api/generated";
import { enumMasterToOptions, enumToOptions, heightOptions, notNoneRegexp } from "./options";

test("an enumeration's own None is an option, and one without gets an empty first option on request", () => {
  expect(enumToOptions(Graduation, "Graduation")[0]).toEqual({ label: "未設定", value: "None" });
  expect(enumToOptions(InquiryCategoryEnum, "InquiryCategoryEnum", { includeNone: true })).toEqual([
    { label: "未設定", value: null },
    { label: "各種お問い合わせ", value: "All" },
    { label: "退会する", value: "Withdraw" },
  ]);
});

test("the server's choices are put in their order without touching the cache's list", () => {
  // A sort in place would throw on the frozen array, so this fails if the copy is ever dropped.
  const fromCache = Object.freeze([3, 1, 2].map((order) => ({ order, value: order, label: "" })));
  expect(enumMasterToOptions(fromCache).map(({ value }) => value)).toEqual([1, 2, 3]);
});

test("heights run from 130 to 220, both included", () => {
  // The empty entry with null comes first, so the lowest height is the second.
  const [notSet, lowest, ...rest] = heightOptions();
  expect([notSet?.value, lowest?.label, rest.at(-1)?.label]).toEqual([null, "130cm", "220cm"]);
});

// An empty string fails because the pattern needs at least one character; "NotThinking" passes
// because only a leading `None` is ruled out.
test.each([
  ["None", false],
  ["", false],
  ["NotThinking", true],
])("'%s' answers a required picker: %s", (value, passes) => {
  expect(notNoneRegexp.test(value)).toBe(passes);
});
