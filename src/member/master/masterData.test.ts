/*
 * Checks the job category lookups that masterDataOf builds from a small answer: which sections a
 * picker shows for a given choice, and that a retired name is still found.
 */
import { masterDataOf } from "./masterData";

const retired = "2024-04-01T00:00:00.000Z";
const { jobCategory } = masterDataOf({
  jobCategories: [
    { id: 94, name: "宇宙飛行士" }, // newer than the app's groups
    { id: 3, name: "フリーター", deprecatedAt: retired },
    { id: 27, name: "Web業界" },
    { id: 28, name: "ITエンジニア" },
    { id: 47, name: "学生", deprecatedAt: retired },
    { id: 48, name: "その他" },
  ],
});

// Ids 94 and 3 are in no group, so they land in the last section in list order. While 47 is
// retired and not chosen, its section is empty and vanishes.
test.each([
  [undefined, ["IT・テクノロジー 28,27", "その他 48,94"]],
  [47, ["IT・テクノロジー 28,27", "学生 47", "その他 48,94"]],
  [3, ["IT・テクノロジー 28,27", "その他 48,94,3"]],
])("the job picker of a member whose category is %s", (currentId, shown) => {
  const sections = jobCategory.getJobCategorySections(currentId);
  expect(sections.map(({ label, options }) => `${label} ${options.map(({ value }) => value).join()}`)).toEqual(shown);
});

test("a profile keeps the name of a retired category", () => {
  expect(jobCategory.getJobCategoryName(3)).toBe("フリーター");
});
