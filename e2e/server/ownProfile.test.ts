/*
 * Checks what happens when members edit their own profile: which values apply at once, which wait
 * for a decision, and what an edit earns or costs. Edits go in through save or a named operation,
 * stage.review decides on what is waiting, and the result is read twice where it matters: with
 * stage.member as the owner has it and with seenByOthers as another member does. The gap between
 * those two views is what most of the screening tests are about.
 */
import { SearchHobbyTagsDocument } from "~/api/generated";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { phoneOf } from "./phone";

/**
 * Returns how many bonus tickets this one save added. A save that brings no data throws here, so
 * tests that ignore the number still notice it.
 */
async function save(stage: Stage, id: number, updateProfileInput: object) {
  return (await stage.act(id, "UpdateProfiles", { updateProfileInput })).data.updateProfiles.addedBonusTicketCount;
}

/**
 * The viewer is member 2 throughout, so this is not for looking at member 2 or at somebody hidden
 * from them.
 */
const seenByOthers = async (stage: Stage, userId: number) =>
  (await stage.act(2, "OtherUser", { input: { userId } })).data.otherUser.profile;

test("the form is stored as it comes, and each item earns its ticket once", async ({ stage }) => {
  const { id } = await stage.addMember({ bonusTicket: 0, receivedAmbassadorReferralComments: [{ id: 7 }] });
  // Five items, of which three earn a ticket: the height, the town and the detail of the
  // birthplace. An mbti of "None" and an empty company name count as not filled in.
  const form = { height: 170, recentVisitedTown: "鎌倉", birthPrefectureDetail: "逗子", mbti: "None", companyName: "" };
  expect(await save(stage, id, form)).toBe(3);

  // Cleared values are stored as null or as an empty text; they do not fall back to the previous
  // ones.
  await save(stage, id, { height: null, jobCategoryId: null, nickname: "" });
  expect((await stage.member(id)).profile).toMatchObject({ height: null, jobCategory: null, nickname: "" });

  const settings = {
    profileImagePublicSetting: "Private",
    referralCommentVisibility: [{ commentId: 7, isVisible: false }],
  };
  // The height is filled in a second time but paid for only once, so the single ticket is for the
  // mbti.
  expect(await save(stage, id, { ...form, ...settings, mbti: "INTJ" })).toBe(1);
  // The job detail earns the last ticket: 3 + 1 + 1 makes the total of 5 below.
  await stage.act(id, "UpdateJobInfo", { input: { jobCategoryId: 4, jobDetail: "内科" } });
  expect(await stage.member(id)).toMatchObject({
    totalTicket: 5,
    onboardingBonusTicketStatus: { profile: { height: true, jobDetail: true, companyName: false } },
    isProfileImagePrivate: true,
    visibleReceivedAmbassadorReferralComments: [],
  });
});

// The columns after the form are the status, the income shown, the income waiting for proof and
// whether the proof still holds. For a man with a proven Lt750, Lt1000 is a raise: Lt750 stays on
// show and Lt1000 waits. Lt500 is applied at once but sends him to rescreening, as does moving to
// Osaka. For a woman each income applies directly and just costs the proof.
for (const [gender, form, status, income, waiting, isIncomeConfirmed] of [
  ["Man", { income: "Lt750", residencePrefecture: "Tokyo" }, "Active", "Lt750", undefined, true],
  ["Man", { income: "Lt1000" }, "Active", "Lt750", "Lt1000", false],
  ["Man", { income: "Lt500" }, "Rescreening", "Lt500", undefined, false],
  ["Man", { income: "Lt1000", residencePrefecture: "Osaka" }, "Rescreening", "Lt750", "Lt1000", false],
  ["Woman", { income: "Lt1000" }, "Active", "Lt1000", undefined, false],
  ["Woman", { income: "Lt500", residencePrefecture: "Osaka" }, "Active", "Lt500", undefined, false],
] as const) {
  test(`${gender} from Tokyo with a proven Lt750 saves ${Object.values(form).join(" and ")}`, async ({ stage }) => {
    const { id } = await stage.addMember({ gender, isIncomeConfirmed: true });
    await save(stage, id, form);
    const member = await stage.member(id);
    expect(member).toMatchObject({ status, profile: { income }, isIncomeConfirmed });
    // Checked apart from the rest because latestIncome is null when nothing waits; the optional
    // access turns that into the undefined of the table.
    expect(member.latestIncome?.income).toBe(waiting);
  });
}

test("a raise waits through further saves and a refused proof, until it is proven or taken back", async ({ stage }) => {
  await save(stage, 1, { income: "Lt2000" });
  // Takes the raise back: nothing waits any more, and the proven income was never replaced.
  await stage.act(1, "RestoreIncome");
  expect(await stage.member(1)).toMatchObject({ latestIncome: null, profile: { income: "Lt750" } });

  await save(stage, 1, { income: "Lt1000" });
  await stage.review({ userId: 1, what: "income", passed: false });
  // Saving the same raise again must neither drop it nor wipe out the refusal. The income itself
  // still waits while the proof has failed; the two statuses are separate.
  await save(stage, 1, { income: "Lt1000" });
  expect(await stage.member(1)).toMatchObject({
    latestIncome: { status: "Screening" },
    incomeConfirmationStatus: "Failed",
  });

  await stage.review({ userId: 1, what: "income", passed: true });
  // Now equal to the proven income, so this save changes nothing and the proof holds.
  await save(stage, 1, { income: "Lt1000" });
  expect(await stage.member(1)).toMatchObject({ profile: { income: "Lt1000" }, isIncomeConfirmed: true });
});

test("others read a new text only once it has passed", async ({ stage }) => {
  const { id } = await stage.addMember({ profile: { companyName: "青葉商事", hobby: ["釣り"] } });
  const introduction = "はじめまして。休みの日は海辺を散歩しています。";
  await save(stage, id, { companyName: "北斗" });
  await stage.act(id, "CreateProfileItemWithScreening", { input: { type: "Hobby", values: ["登山", "陶芸"] } });
  await stage.act(id, "UpdateSelfIntroduction", { selfIntroduction: introduction });
  // Others keep reading the last version that passed. There was no introduction before, so they
  // get null for it and not the one that is waiting.
  expect(await seenByOthers(stage, id)).toMatchObject({
    companyName: "青葉商事",
    hobby: ["釣り"],
    selfIntroduction: null,
  });

  // Two items are waiting, so this one has to be picked by name. After that only the hobbies are
  // left, and the next review needs no name.
  await stage.review({ userId: id, what: "item", which: "CompanyName", passed: false });
  await stage.review({ userId: id, what: "item", passed: true });
  await stage.review({ userId: id, what: "selfIntroduction", passed: true });
  await stage.act(id, "UpdateSelfIntroduction", { selfIntroduction: `${introduction}続きは別のサイトで。` });
  await stage.review({ userId: id, what: "selfIntroduction", passed: false, reason: "LedOtherSite" });
  // The very text that was refused is saved again. It stays "Failed" below and does not go back
  // into the queue.
  await save(stage, id, { companyName: "北斗" });

  // The second introduction contained the first one and failed; the version that had passed
  // remains on show.
  expect(await seenByOthers(stage, id)).toMatchObject({
    companyName: "青葉商事",
    hobby: ["登山", "陶芸"],
    selfIntroduction: introduction,
  });
  expect(await stage.member(id)).toMatchObject({
    profile: { companyNameForMe: { status: "Failed", values: ["北斗"] }, hobbyForMe: { status: "Passed" } },
    latestSelfIntroduction: { status: "Failed", failedReason: "LedOtherSite" },
  });

  // An empty list has nothing to screen, so it takes effect at once.
  await stage.act(id, "CreateProfileItemWithScreening", { input: { type: "Hobby", values: [] } });
  expect((await seenByOthers(stage, id)).hobby).toEqual([]);
});

test("a job certificate ends with another category or company, and with nothing else", async ({ stage }) => {
  // The first and third rows change only the detail or the visibility and keep the certificate.
  // The second changes the category and the fourth the company, and each loses it.
  for (const [operation, input, isJobCertified] of [
    ["UpdateJobInfo", { jobCategoryId: 52, jobDetail: "企画" }, true],
    ["UpdateJobInfo", { jobCategoryId: 4, jobDetail: "" }, false],
    ["UpdateCompanyInfo", { companyName: "青葉商事", companyNamePublicSetting: "Private" }, true],
    ["UpdateCompanyInfo", { companyName: "北斗", companyNamePublicSetting: "Public" }, false],
  ] as const) {
    // A new member for every row, since a certificate lost in one would stay lost in the next.
    const { id } = await stage.addMember({ isJobCertified: true, profile: { companyName: "青葉商事" } });
    expect((await stage.act(id, operation, { input })).errors).toBeUndefined();
    expect((await stage.member(id)).isJobCertified, JSON.stringify(input)).toBe(isJobCertified);
  }
});

test("only a sub photo of one's own is removed", async ({ stage }) => {
  const [main, sub] = (await stage.member(1)).resizedProfileImages;
  const remove = async (as: number, profileImageId?: number) =>
    (await stage.act(as, "RemoveProfileImage", { removeProfileImageInput: { profileImageId } })).errors?.[0]?.message;

  // Member 2 tries to remove member 1's photo and is told that it was not found, the same text as
  // for a picture that does not exist.
  expect(await remove(2, sub?.id)).toBe("画像が見つかりません");
  expect(await remove(1, main?.id)).toBe("メイン写真は削除できません");
  expect(await remove(1, sub?.id)).toBeUndefined();
  expect((await stage.member(1)).resizedProfileImages).toMatchObject([{ id: main?.id }]);
});

test("a member holds ten tags at most, and none twice", async ({ stage }) => {
  const attach = async (hobbyTagId: number) => (await stage.act(16, "CreateUserHobbyTag", { hobbyTagId })).errors;
  // Attaching the same tag again is accepted without an error but must not take up a second place.
  for (let press = 0; press < 2; press++) expect(await attach(1)).toBeUndefined();
  // Ten tags are held by now, so another one is refused until tag 1 is given up.
  expect(await attach(3)).toHaveLength(1);

  await stage.act(16, "DeleteUserHobbyTag", { hobbyTagId: 1 });
  expect(await attach(3)).toBeUndefined();
  expect((await stage.member(16)).userHobbyTags).toHaveLength(10);
});

test("a proposed tag is found only once it has passed, and is not attached", async ({ stage }) => {
  // Sends the same name whoever asks, so the answers differ only by the state the proposal is in:
  // accepted, then under screening, then registered.
  const propose = async (as: number) =>
    (await stage.act(as, "CreateHobbyTag", { input: { name: "ネコ写真", hobbyTagCategoryId: 13 } })).errors?.[0]
      ?.message;
  // The keyword is in hiragana while the proposal is written in katakana; the search has to find
  // one by the other.
  const found = async () =>
    (await stage.act(2, "SearchHobbyTags", { input: { keyword: "ねこ" } })).data.searchHobbyTags.map(
      ({ name }: { name: string }) => name,
    );

  expect(await propose(3)).toBeUndefined();
  expect(await propose(2)).toBe("該当のタグは現在審査中です");
  expect(await found()).toEqual(["ねこ", "ねこカフェ"]);

  await stage.review({ userId: 3, what: "hobbyTag", passed: true });
  expect(await propose(2)).toBe("すでに登録されています");
  expect(await found()).toEqual(["ねこ", "ねこカフェ", "ネコ写真"]);
  // The member who proposed the tag does not hold it either; attaching it is a separate step.
  expect((await stage.member(3)).userHobbyTags).toEqual([]);
});

test("a walk can single a search out by its word", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  // The failure is tied to the exact variables. "ねこ" begins with "ね" but is another keyword, so it
  // passes and leaves the failure in place for the search it is meant for.
  await stage.next("SearchHobbyTags", { error: { message: "混雑中" } }, { variables: { input: { keyword: "ね" } } });
  expect(await yuto.refusalOf(SearchHobbyTagsDocument, { input: { keyword: "ねこ" } })).toBeUndefined();
  expect(await yuto.refusalOf(SearchHobbyTagsDocument, { input: { keyword: "ね" } })).toBe("混雑中");
});
