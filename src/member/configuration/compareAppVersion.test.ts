import { compareAppVersion } from "./compareAppVersion";

test.each([
  ["1.10", "1.9"], // numbers, not texts
  ["2.0.0", "1.7.10"], // the first difference decides
  ["1.8", "1.7.5"],
  ["1.7.0", "1.7"], // more parts are newer
  ["1.x.3", "1.9.2"], // letters decide nothing, the next part does
])("%s is newer than %s", (newer, older) => {
  expect([compareAppVersion(newer, older), compareAppVersion(older, newer)]).toEqual([1, -1]);
});

test.each([
  ["1.7.5", "1.7.5"],
  ["01.7.5", "1.7.5"],
  ["1.7.5b", "1.7.5"],
  ["1.x", "1.0"],
])("%s counts as %s", (one, other) => {
  expect([compareAppVersion(one, other), compareAppVersion(other, one)]).toEqual([0, 0]);
});

test("a missing version is refused", () => {
  expect(() => compareAppVersion("", "1.0")).toThrow("バージョンが指定されていません");
  expect(() => compareAppVersion("1.0", undefined)).toThrow("バージョンが指定されていません");
});
