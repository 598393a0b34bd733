import { ValidateRewardCodeDocument } from "~/api/generated";
import { expect, test } from "../stage/walk";
import { phone, phoneOf, picture } from "./phone";

const application = { input: { profileImagePublicSetting: "Matched" } };

test("an applicant fills the profile in, applies with a photo, is admitted and starts", async ({ stage }) => {
  await stage.act(4, "RegisterOptionalProfile", {
    input: { height: 158, mbti: "INFP", birthPrefectureDetail: "鎌倉" },
  });
  await stage.act(4, "RegisterOptionalProfile", {
    input: { height: 158, mbti: "None", birthPrefectureDetail: "鎌倉" },
  });
  expect(await stage.act(4, "ApplyForScreeningV2", application)).toMatchObject({
    errors: [{ message: "メイン写真を登録してください" }],
  });

  await (await phoneOf(stage, 4)).upload("/upload_files/profile_image", await picture(), { isMain: "true" });
  for (let press = 0; press < 2; press++) {
    expect((await stage.act(4, "ApplyForScreeningV2", application)).errors).toBeUndefined();
  }
  expect(await stage.member(4)).toMatchObject({
    status: "Screening",
    userSetting: { profileImagePublicSetting: "Matched" },
    profile: { height: 158, mbti: "None", birthPrefectureDetailForMe: { status: "Screening", values: ["鎌倉"] } },
  });

  await stage.review({ userId: 4, what: "screening", passed: true });
  await stage.act(4, "GetStart");
  expect(await stage.member(4)).toMatchObject({
    status: "Unidentified",
    totalTicket: 10,
    resizedProfileImages: [{ status: "Passed" }],
    onboardingBonusTicketStatus: { profile: { height: true, birthPrefectureDetail: true, mbti: false } },
  });
});

test("whoever is turned down learns why, and cannot apply the refusal away", async ({ stage }) => {
  const refuse = (userId: number, reason: string) => stage.review({ userId, what: "screening", passed: false, reason });
  await expect(refuse(5, "Unclear")).rejects.toThrow("FaceIsHidden");
  await expect(refuse(1, "FaceIsHidden")).rejects.toThrow("no screening that waits");
  await refuse(5, "FaceIsHidden");

  expect((await stage.act(5, "ApplyForScreeningV2", application)).errors).toHaveLength(1);
  expect(await stage.member(5)).toMatchObject({ status: "Failed", screeningFailedReason: "FaceIsHidden" });
});

test("a reward code is checked without an account", async ({ stage }) => {
  await stage.settings({
    campaigns: ["HARU", "FUYU", "NATSU"].map((code) => ({ code, name: "春の応援" })),
    endedCampaigns: ["FUYU"],
    usedUpCodes: ["NATSU"],
  });
  for (const [code, expected] of [
    ["HARU", { isValid: true, type: "CampaignCode", campaignCode: { name: "春の応援", description: "" } }],
    ["A1TEST", { isValid: true, type: "ReferralCode", campaignCode: null }],
    ["haru", { isValid: false, type: null, campaignCode: null }],
    ["FUYU", "期間内のキャンペーンコードではありません"],
    ["NATSU", "このコードは使用できません"],
    ["A1WRONG", "推薦コードが正しくありません。お確かめの上、再度入力ください"],
  ] as const) {
    const { data, errors } = await phone(stage).ask(ValidateRewardCodeDocument, { code });
    expect(errors?.[0]?.message ?? data.validateRewardCode, code).toEqual(expected);
  }
});

test("a member's code is used up by applying it, not by checking it", async ({ stage }) => {
  for (const code of ["HARU", "A1TEST"]) {
    await stage.act(1, "ValidateRewardCode", { code });
    expect((await stage.act(1, "applyRewardCode", { code })).errors).toBeUndefined();
    expect((await stage.act(1, "applyRewardCode", { code })).errors?.[0]?.message).toBe("このコードは使用できません");
  }
  expect((await stage.act(1, "getRewardCode")).data.getRewardCode).toMatchObject({
    isReferred: true,
    campaignCodes: [{ name: "春の応援", isActive: true }],
  });
});
