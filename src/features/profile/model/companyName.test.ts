/*
 * Checks which company name a viewer reads under each setting, and how the older flag and the
 * newer setting complete each other. The name that is a single full-width space must count as not
 * set.
 */
import { getCompanyNamePublicSetting, getCompanyNameValue } from "./companyName";

test.each([
  ["青葉商事", "Public", false, "青葉商事"],
  ["青葉商事", null, false, "青葉商事"],
  ["青葉商事", "Matched", false, "マッチングしたら公開"],
  ["青葉商事", "Matched", true, "青葉商事"],
  ["青葉商事", "Private", true, "非公開"],
  ["", "Private", false, "未設定"],
  ["　", "Public", false, "未設定"],
] as const)("'%s' under %s (matched: %s) reads %s", (companyName, companyNamePublicSetting, isMatched, shown) => {
  expect(getCompanyNameValue({ companyName, companyNamePublicSetting, isMatched })).toBe(shown);
});

// The rows cover the older half alone, the newer half alone, and both present, where nothing
// changes.
test.each([
  { given: [true, null], filled: [true, "Matched"] },
  { given: [false, undefined], filled: [false, "Public"] },
  { given: [null, "Matched"], filled: [true, "Matched"] },
  { given: [false, "Private"], filled: [false, "Private"] },
] as const)("the old and the new setting $given become $filled", ({ given: [older, setting], filled }) => {
  const pair = getCompanyNamePublicSetting(older, setting);
  expect([pair.isCompanyNamePrivate, pair.companyNamePublicSetting]).toEqual(filled);
});
