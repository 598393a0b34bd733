/*
 * Takes members through their income, job, celebrity and identity checks and asserts what the
 * server makes of each step. For the documents, the path is upload, submission, decision: store
 * uploads a picture through a phone, the path it returns goes into a submit operation, and
 * stage.review then plays the operator's part. Results are read back with stage.member or with a
 * query sent by the phone. The last test uses none of this and covers the job categories of the
 * trust mode and the cards that follow from them.
 */
import { LatestScreeningImageDocument, SubmitIncomeScreeningImagesDocument } from "~/api/generated";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { phoneOf, picture } from "./phone";

/**
 * The kind picks the upload address, so a path made for "job" is a real stored file that merely
 * belongs to another check. toEqual compares the whole answer, so anything next to the path makes
 * the upload count as failed.
 */
async function store(stage: Stage, id: number, kind: "income" | "job" | "celebrity"): Promise<string> {
  const address = `/upload_files/${kind}_certification_image_for_storage`;
  const answer = await (await (await phoneOf(stage, id)).upload(address, await picture("jpeg"))).json();
  expect(answer).toEqual({ path: expect.any(String) });
  return answer.path;
}

test("an income proof needs the member's own stored documents, and a refusal carries its reason", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  // Gives the refusal text, or undefined when the submission was accepted. The rest parameter lets
  // submit() send an empty list.
  const submit = (...paths: string[]) =>
    yuto.refusalOf(SubmitIncomeScreeningImagesDocument, { submitIncomeScreeningImagesInput: { paths } });
  const remove = (path: string) =>
    stage.act(1, "RemoveIncomeScreeningImageForStorage", { removeIncomeScreeningImageForStorageInput: { path } });

  // Two uploads, because one is removed again: a path that did exist once must be refused just
  // like one that never did.
  const [path, removed] = [await store(stage, 1, "income"), await store(stage, 1, "income")];
  await remove(removed);
  // Never stored, stored but removed, another member's, and the member's own but for another
  // check. Each goes along with a valid path, so a single wrong one has to sink the whole
  // submission.
  for (const wrong of ["never/stored.jpg", removed, await store(stage, 2, "income"), await store(stage, 1, "job")]) {
    expect(await submit(path, wrong)).toBe("画像が見つかりません");
  }
  expect(await submit()).toBeDefined();
  // Still "None" after five refusals: a refused submission must not keep the valid path it came
  // with.
  expect((await stage.member(1)).incomeConfirmationStatus).toBe("None");

  expect(await submit(path)).toBeUndefined();
  expect((await stage.member(1)).incomeConfirmationStatus).toBe("Screening");
  // A document under screening can no longer be taken back by the member.
  expect((await remove(path)).errors).toHaveLength(1);

  await stage.review({ userId: 1, what: "income", passed: false, reason: "Unclear" });
  expect((await stage.member(1)).incomeConfirmationStatus).toBe("Failed");
  expect((await yuto.ask(LatestScreeningImageDocument)).data.latestIncomeConfirmationImage.failedReason).toBe(
    "Unclear",
  );

  // The new submission becomes the latest one and has no reason yet, so the earlier "Unclear" must
  // not shine through.
  await submit(await store(stage, 1, "income"));
  expect((await yuto.ask(LatestScreeningImageDocument)).data.latestIncomeConfirmationImage.failedReason).toBeNull();
});

test("a passed identity makes the member active, with five tickets and one news", async ({ stage }) => {
  // The same decision is given twice. Five tickets and a single news afterwards show that the
  // second one grants nothing more.
  for (let press = 0; press < 2; press++) await stage.review({ userId: 3, what: "identification", passed: true });
  // A return from the quick check that arrives after the pass must not put the member back into
  // screening; the status below is still "Active".
  await stage.act(3, "MarkQuickTrustIdentificationReturned");

  expect(await stage.member(3)).toMatchObject({
    status: "Active",
    isIdentified: true,
    totalTicket: 5,
    unreadCount: { actionNewsCount: 1 },
  });
  expect((await stage.act(3, "GetUnreadActionNews")).data.getUnreadActionNews).toMatchObject([
    { kind: "IdentifyPassed" },
  ]);
});

test("the quick check takes the birthday in Japan, and its page leads back into the app", async ({ stage, page }) => {
  // 15:00 UTC is midnight in Japan (UTC+9), so this instant is 1 December there. "1990/11/30", the
  // UTC date, has to be refused and "1990/12/01" accepted.
  await stage.changeMember(3, { birthday: "1990-11-30T15:00:00.000Z" });
  const start = (birthday: string) => stage.act(3, "CreateQuickTrustVerificationSession", { input: { birthday } });
  expect((await start("1990/11/30")).errors).toHaveLength(1);

  await page.goto((await start("1990/12/01")).data.createQuickTrustVerificationSession.verificationUrl);
  await expect(page.getByRole("link")).toHaveAttribute("href", "velmoria://member-status?from=quicktrust");

  expect((await stage.act(3, "MarkQuickTrustIdentificationReturned")).errors).toBeUndefined();
  // One session can be returned from once. The repeated call is an error, and the submit count
  // below stays at 1.
  expect((await stage.act(3, "MarkQuickTrustIdentificationReturned")).errors).toHaveLength(1);
  expect(await stage.member(3)).toMatchObject({
    identificationStatus: "Screening",
    userComputed: { identificationImageSubmitCount: 1 },
  });
});

test("a new company is proven with its documents", async ({ stage }) => {
  // Starts out certified, so the "Screening" below shows that the submission opens a new check
  // even for somebody who had passed one.
  await stage.changeMember(1, { isJobCertified: true });
  const paths = [await store(stage, 1, "job")];
  const input = { methodType: "Company", paths, companyName: "青葉商事", companyNamePublicSetting: "Matched" };
  await stage.act(1, "SubmitJobScreeningImages", { submitJobScreeningImagesInput: input });
  expect(await stage.member(1)).toMatchObject({
    jobCertificationStatus: "Screening",
    profile: { companyNameForMe: { values: ["青葉商事"] }, companyNamePublicSetting: "Matched" },
  });

  await stage.review({ userId: 1, what: "job", passed: true });
  expect(await stage.member(1)).toMatchObject({ isJobCertified: true, isTrustMode: true });
});

test("a celebrity's application at sign-up is the one for membership too", async ({ stage }) => {
  const texts = { firstRealName: "灯", lastRealName: "山田", stageName: "", invitationCode: "", remarks: "" };
  const input = { ...texts, paths: [], snsAccountUrl: "", profileVisibility: "PUBLIC" };
  // The extra fields are spread last, so they win over the base input.
  const apply = (more: object) => stage.act(4, "ApplyForCelebrityCertification", { input: { ...input, ...more } });
  const idSelfieImagePath = await store(stage, 4, "celebrity");
  // The selfie alone is not enough at sign-up; the second call adds the identification picture and
  // goes through.
  expect((await apply({ idSelfieImagePath })).errors).toHaveLength(1);

  const identificationImagePath = await store(stage, 4, "celebrity");
  await apply({ idSelfieImagePath, identificationImagePath, profileImagePublicSetting: "Private" });
  await stage.review({ userId: 4, what: "celebrity", passed: false, reason: "書類が読めません" });
  // toMatchObject also compares array lengths, so exactly one application is on record and the
  // refused call left none. The status remains "Screening": turning down the celebrity part does
  // not decide the membership.
  expect(await stage.member(4)).toMatchObject({
    status: "Screening",
    isProfileImagePrivate: true,
    celebrityCertificationStatus: "Failed",
    celebrityCertifications: [{ status: "Failed" }],
    lastCelebrityCertificationFailedMessage: "書類が読めません",
  });
});

test("the trust mode keeps up to three job categories, and adds two of their members to the next set", async ({
  stage,
}) => {
  // The second list is one too long. Its answer is not looked at here; the query below shows that
  // the first three ids are still in place, in the order given.
  for (const jobCategoryIds of [
    [4, 15, 1],
    [4, 15, 1, 2],
  ]) {
    await stage.act(1, "UpdateTrustModeSelectedJobCategories", { input: { jobCategoryIds } });
  }
  const { data } = await stage.act(1, "SelectedJobCategoryIdsForTrustMode");
  expect(data.selectedJobCategoryIdsForTrustMode).toEqual([4, 15, 1]);

  // Thirteen are more than the twelve cards of a set, so category 4 cannot run short of women to
  // pick.
  for (let count = 0; count < 13; count++) await stage.addMember({ gender: "Woman", profile: { jobCategoryId: 4 } });
  const cards = (await stage.act(1, "SelectPickupUsers")).data.selectPickupUsers.unSwipedEnablePickupUsers;
  expect(cards).toHaveLength(12);
  // The two extra cards come last: 12 cards less the first 10 leaves 2. They may come from any of
  // the three chosen categories, not just from the one filled above.
  for (const { isTrustModePickup, targetUser } of cards.slice(10)) {
    expect(isTrustModePickup).toBe(true);
    expect([4, 15, 1]).toContain(targetUser.profile.jobCategoryId);
  }
});
