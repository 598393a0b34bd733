/*
 * Checks how a member's record becomes the texts of a profile and of a deck card. Partial records
 * go in with a small set of master data, and the rows come out flattened into one string per
 * section, so that a missing row or a changed order shows as a plain difference. The table at the
 * end covers the name box, where the member's gender decides between income and school.
 */
import { masterDataOf } from "~/member/master/masterData";
import { detailInfoOf, nameInfoOf, type ProfileOptions, type ShownMember } from "./profileContent";

/**
 * One entry of each kind is enough: category 4 is the known job, and theme 1 is the counterpart of
 * the unknown 99 below.
 */
const master = masterDataOf({
  jobCategories: [{ id: 4, name: "医師" }],
  ambassadorReferralThemes: [{ id: 1, name: "どんな人？", order: 1 }],
});
const circumstances = { master, canHideCelebrityBadge: true };

const rowsOf = (user: ShownMember, options?: ProfileOptions) =>
  detailInfoOf(user, { ...circumstances, ...options }).rowSections.map(
    ({ title, rows }) => `${title}: ${rows.map(({ label, value }) => `${label}=${value}`).join(" | ")}`,
  );

test("a member who has given something gets just those rows", () => {
  const profile: ShownMember["profile"] = {
    recentFavorite: " 落語",
    height: 172,
    residencePrefecture: "Kyoto",
    residencePrefectureDetail: "左京区",
    birthPrefecture: "Nigata",
    jobCategoryId: 4,
    jobDetail: "小児科",
    companyName: "青葉病院",
    companyNamePublicSetting: "Private",
    qualification: ["医師免許", "産業医"],
    drinking: "Sometimes",
    smoking: "Often",
  };
  // The match does not reveal a `Private` company: it reads 非公開, which still counts as set. The
  // space before 落語 survives, so the blank check must not trim what it passes on.
  expect(rowsOf({ profile }, { isMatched: true })).toEqual([
    "近況: 推し= 落語",
    "基本情報: 身長=172cm | 居住地=京都府 左京区 | 出身地=新潟県",
    "仕事・学歴: 職業=医師 (小児科) | 会社名=非公開 | 資格=医師免許,産業医",
    "ライフスタイル: お酒=飲む | タバコ=時々吸う",
  ]);
});

test("blanks, zeros, details of nothing and values newer than the app count as not set", () => {
  // The introduction is a full-width space and a line break, and the details lack the prefecture
  // or category they belong to. The cast lets in a holiday that the type does not have.
  const profile: ShownMember["profile"] = {
    selfIntroduction: "　\n",
    communicationType: "None",
    recentVisitedTown: " ",
    height: 0,
    residencePrefecture: "None",
    residencePrefectureDetail: "左京区",
    birthPrefectureDetail: "長岡市",
    jobDetail: "小児科",
    holiday: "FourDayWeek" as "Other",
  };
  expect(detailInfoOf({ profile }, circumstances)).toMatchObject({
    selfIntroduction: undefined,
    communicationType: undefined,
    rowSections: [],
  });
});

test("a certified job has its row even without a category, except on the deck card", () => {
  const user: ShownMember = { jobCertificationStatus: "Passed" };
  // With no category the value is 未設定, which would normally drop the row; the certified mark alone
  // keeps it. Without the mark the section is empty and goes too.
  expect(rowsOf(user)).toEqual(["仕事・学歴: 職業=未設定"]);
  expect(rowsOf(user, { markCertifiedJob: false })).toEqual([]);
});

test("a recommendation of an unknown theme keeps its comment", () => {
  const visibleReceivedAmbassadorReferralComments = [1, 99].map((id) => {
    return { id, ambassadorReferralThemeId: id, nickname: "友人", comment: "誠実です", isVisible: true };
  });
  expect(detailInfoOf({ visibleReceivedAmbassadorReferralComments }, circumstances).recommendations).toEqual([
    { id: 1, themeName: "どんな人？", comment: "誠実です" },
    { id: 99, themeName: "", comment: "誠実です" },
  ]);
});

// An `undefined` on the right demands that the field be undefined, whereas fields not listed are
// not compared. The company set to `Matched` is held back because these circumstances carry no
// match.
test.each<[ShownMember["gender"], ShownMember["profile"], object]>([
  ["Man", { income: "Lt750", universityName: "東雲大学" }, { income: "500~750万", school: undefined }],
  ["Man", { income: "None" }, { income: undefined, residence: "未設定" }],
  [
    "Woman",
    { income: "Lt750", universityName: "東雲大学", graduation: "University" },
    { income: undefined, school: "東雲大学" },
  ],
  ["Woman", { graduation: "University" }, { school: "大学卒" }],
  ["Woman", { graduation: "None" }, { school: undefined }],
  ["Man", { jobCategoryId: 4, companyName: "青葉病院" }, { jobLine: "医師 / 青葉病院" }],
  ["Man", { jobCategoryId: 4, companyName: "青葉病院", companyNamePublicSetting: "Matched" }, { jobLine: "医師" }],
  ["Man", { jobDetail: "小児科", companyName: "青葉病院" }, { jobLine: "" }],
])("under the name of a %s with %j", (gender, profile, shown) => {
  expect(nameInfoOf({ gender, profile }, circumstances)).toMatchObject(shown);
});
