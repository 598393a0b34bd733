/*
 * Exercises the profile editor as a whole form: what it shows, when it may be saved and what a
 * save sends. A member is built with taro or hana, the editor is opened by its link, and
 * savedForms gives the forms sent to the server for comparison. The form mixes the member's
 * unsaved edits with a record that can change on the server meanwhile, so several tests alter the
 * record or its answers between opening and saving.
 */
import { enterQuietly } from "../stage/entering";
import { checkbox, field } from "../stage/finding";
import { leaveAndReturn } from "../stage/phone";
import { answerAlert } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { choose, editButton, hana, openEditor, row, savedForms, saveLink, screenedItem, taro } from "./editorSteps";

/**
 * Spread into the member's record and again into the expected form, so each of these answers has
 * to come back exactly as it was given.
 */
const everyAnswer = {
  recentVisitedTown: "鎌倉",
  recentDeliciousFood: "寿司",
  recentViewedMovie: "時代劇",
  recentPurchasedItem: "万年筆",
  recentFavorite: "猫",
  communicationType: "Call",
  height: 181,
  bodyShape: "Slim",
  bloodType: "Ab",
  birthPrefecture: "Osaka",
  sibling: "Second",
  universityName: "東都大学",
  mbti: "INTJ",
  housemate: "Alone",
  holiday: "Weekend",
  drinking: "NoDrinking",
  smoking: "NoSmoking",
  marriageHistory: "Unmarried",
  marriageView: "Now",
  childrenExist: "No",
  wantChild: "Yes",
  houseWork: "Positive",
  firstDatePaymentPreference: "MalePaysAll",
} as const;

test("opened by a link while the reading is late and then fails, the form saves the profile back whole", async ({
  page,
  stage,
}) => {
  // The reading is held at first and fails once released, so the form has to live on the record
  // that the login brought.
  await stage.next("CurrentUser", { hold: "record", network: true }, { times: 9 });
  await enterQuietly(page, stage, {
    ...taro({
      userSetting: { profileImagePublicSetting: "Matched", isCelebrityBadgeVisible: false },
      receivedAmbassadorReferralComments: [{ id: 7, isVisible: false }],
      profile: {
        ...everyAnswer,
        companyNameForMe: screenedItem("CompanyName", "Passed", "青葉商事"),
        residencePrefectureDetailForMe: screenedItem("ResidencePrefectureDetail", "Screening", "目黒区"),
        birthPrefectureDetailForMe: screenedItem("BirthPrefectureDetail", "Passed", "堺市"),
      },
    }),
    to: "/my-profile-edit",
  });
  // The answer to the login has brought the record.
  await expect(field(page, "ニックネーム")).toHaveValue("たろう");
  await stage.release("record");
  await stage.next("CurrentUser", {}, { times: 0 });
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();

  // The form is flatter than the record: a screened item is sent as its bare text, whether passed
  // or still under screening, and a comment's id becomes commentId. Exact equality also catches a
  // field that is dropped or added, and the single entry means one save.
  expect(await savedForms(stage)).toEqual([
    {
      ...everyAnswer,
      nickname: "たろう",
      residencePrefecture: "Tokyo",
      graduation: "University",
      income: "Lt750",
      jobCategoryId: 52,
      companyName: "青葉商事",
      residencePrefectureDetail: "目黒区",
      birthPrefectureDetail: "堺市",
      profileImagePublicSetting: "Matched",
      isCelebrityBadgeVisible: false,
      referralCommentVisibility: [{ commentId: 7, isVisible: false }],
    },
  ]);
});

test("every section stands in its place, also while the catalogue cannot be read", async ({ page, stage }) => {
  await stage.next("Master", { network: true }, { times: 9 });
  await openEditor(
    page,
    stage,
    hana({
      profile: { communicationType: "Call" },
      featureFlags: { featureFlagReferralComment: true },
      receivedAmbassadorReferralComments: [{}],
    }),
  );
  await expect(page.getByRole("heading", { level: 2 })).toHaveText([
    "プロフィール写真",
    "自己紹介",
    "ご友人からの推薦",
    "趣味・興味",
    "近況",
    "基本情報",
    "仕事・学歴",
    "ライフスタイル",
    "恋愛・結婚",
  ]);
  await expect(page.getByText("100文字以上設定するとマッチング率が高まる傾向があります")).toBeVisible();
  // The label for "Call" has to appear without the catalogue, whose reading fails here.
  await expect(row(page, "希望のやりとり")).toContainText("通話");
});

test("a new reading keeps the edits, and brings whatever else was saved elsewhere", async ({ page, stage }) => {
  const id = await openEditor(
    page,
    stage,
    taro({ profile: { height: 170 }, onboardingBonusTicketStatus: { profile: { height: true } } }),
  );
  // Neither edit is saved yet; the changes below reach the record by other ways while the form
  // stays open.
  await choose(page, "身長", "未設定");
  await field(page, "学校名").fill("東都大学");

  await stage.act(id, "UpdateJobInfo", { input: { jobCategoryId: 1, jobDetail: "PR" } });
  await stage.act(id, "UpdateCompanyInfo", { input: { companyName: "青葉商事", companyNamePublicSetting: "Public" } });
  await stage.changeMember(id, { userSetting: { profileImagePublicSetting: "Matched" }, profile: { bloodType: "A" } });
  await leaveAndReturn(page);
  await expect(row(page, "職業")).toContainText(/確認中.+ \(PR\)/);
  await expect(row(page, "会社名")).toHaveText("会社名確認中青葉商事");
  // The record still says 170, but the member's own edit wins over the new reading.
  await expect(row(page, "身長")).toHaveText("身長未設定");
  await expect(row(page, "血液型")).toHaveText(/A型/);
  await expect(checkbox(page, "マッチングするまで写真を秘密にする")).toBeChecked();

  // Nothing tells this phone of the next change.
  await stage.changeMember(id, { userSetting: { profileImagePublicSetting: "Private" } });
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  // A cleared answer is sent as null, not left out. The photo setting is "Private" although the
  // form last showed "Matched": for a field the member has not touched, the save must carry what
  // the server holds by then, or it would undo the later change.
  expect(await savedForms(stage)).toMatchObject([
    {
      height: null,
      universityName: "東都大学",
      jobCategoryId: 1,
      companyName: "青葉商事",
      bloodType: "A",
      profileImagePublicSetting: "Private",
    },
  ]);
});

test("the form cannot be saved while a required answer is missing", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ profile: { income: "None" } }));
  await expect(saveLink(page)).toBeDisabled();
  await choose(page, "年収", "300万以下");
  await expect(saveLink(page)).toBeEnabled();

  // An ordinary space and a full-width one: a name of blanks alone counts as missing.
  await field(page, "ニックネーム").fill(" 　");
  await expect(saveLink(page)).toBeDisabled();
  await field(page, "ニックネーム").fill("たろ");
  await expect(saveLink(page)).toBeEnabled();

  for (const [name, label] of [
    ["居住地", "東京都"],
    ["最終学歴", "大学卒"],
  ] as const) {
    await choose(page, name, "未設定");
    await expect(saveLink(page)).toBeDisabled();
    // Putting the answer back makes the form complete again, so the next round tests its own field
    // alone.
    await choose(page, name, label);
    await expect(saveLink(page)).toBeEnabled();
  }
});

test("a text under screening cannot be changed, and a refused one is marked until it is", async ({ page, stage }) => {
  const profile = {
    residencePrefectureDetailForMe: screenedItem("ResidencePrefectureDetail", "Screening", "目黒区"),
    birthPrefectureDetailForMe: screenedItem("BirthPrefectureDetail", "Failed", "ないしょ"),
    qualificationForMe: screenedItem("Qualification", "Screening", "簿記", "英検"),
  };
  await openEditor(page, stage, hana({ profile }));
  await expect(row(page, "居住地(詳細)")).toHaveText("居住地(詳細)確認中目黒区+1");
  await expect(row(page, "資格")).toContainText("確認中簿記,英検");
  // Tapping such a row brings an alert instead of an editor, and the alert is answered before the
  // next row is tapped.
  for (const name of ["居住地(詳細)", "資格"]) {
    await row(page, name).click();
    await answerAlert(page, "ただいま確認中です");
  }

  await expect(page.getByText("否認")).toBeVisible();
  // Unlike a text under screening, a refused one can be typed over, and its mark goes with the
  // edit itself, before any save.
  await field(page, "出身地(詳細)").fill("堺市");
  await expect(page.getByText("否認")).toBeHidden();
});
