/*
 * Takes members and applicants through the celebrity certification: the name and identity paper,
 * the selfie, then the stage name and account. An identified member skips the paper step, and a
 * sign-up in progress is marked by pendingCelebrityCertification in the phone's store, which
 * changes where back and the end lead. The step helpers run in screen order, passPaperStep before
 * passLastSteps, and apply sends the form. Tests then compare the request with what was typed,
 * photographed or already on record.
 */
import type { Page } from "@playwright/test";
import { logInByPhone, logOut } from "../registration/login";
import { addQuietMember, enterQuietly } from "../stage/entering";
import { button, field, text } from "../stage/finding";
import { sent } from "../stage/log";
import { deviceStoreKeys, fillDeviceStore, openLink, pressBack } from "../stage/phone";
import { alertBox, answerAlert, screen, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  emptySlots,
  enterOverview,
  filledSlots,
  isOnPhone,
  pickPhoto,
  row,
  shownAddress,
  takePhoto,
  typeName,
  unidentified,
} from "./steps";

const apply = (page: Page) => button(page, "著名人認証を申請する").click();
const done = "著名人認証の申請が完了しました";

/**
 * Must start on the name form. It ends by moving on to the selfie step.
 */
async function passPaperStep(page: Page) {
  await typeName(page);
  await takePhoto(page);
  await button(page, "次へ進む").click();
}

/**
 * Starts on the selfie step and stops with the form filled in but not sent, so a test can set up a
 * failure before it calls apply.
 */
async function passLastSteps(page: Page) {
  await expect(text(page, "顔全体が写るように")).toBeVisible();
  await takePhoto(page);
  await button(page, "次へ進む").click();
  await field(page, "活動名").fill("タロウ");
  await field(page, "SNSアカウントのURL").fill("https://sns.example/taro");
}

test("an applicant's certification stands for the application, with the chosen photo privacy", async ({
  page,
  stage,
}) => {
  const { id } = await stage.addMember({ status: "Unscreened" });
  await stage.enter(page, { member: id });
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  await fillDeviceStore(page, {
    pendingCelebrityCertification: true,
    SIGN_UP_INPUT: { isCelebrity: true, profileImagePublicSetting: "Matched" },
  });
  // The reload makes the app start again with the values just put in the store.
  await page.reload();
  await button(page, "ステップ1へ進む").click();
  await expect(field(page, "姓")).toBeVisible();
  await expect(page.getByText("ステップ1へ進む")).toHaveCount(0);
  // In a sign-up, back leads to the photo screen and not to the overview with ステップ1へ進む.
  await button(page, "戻る").click();
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();
  await button(page, "審査に進む").click();

  await passPaperStep(page);
  await passLastSteps(page);
  // The application is accepted but the member's record cannot be read after it. The success
  // message and the move to Screening must come all the same.
  await stage.next("CurrentUser", { status: 500 });
  await apply(page);
  await answerAlert(page, done);
  await expect(screen(page, "Screening")).toBeVisible();

  // The photo privacy was not chosen on these screens; "Matched" comes from SIGN_UP_INPUT in the
  // phone's store.
  expect(await sent(stage, "ApplyForCelebrityCertification")).toMatchObject([
    {
      input: {
        profileImagePublicSetting: "Matched",
        lastRealName: "山田",
        identificationImagePath: expect.any(String),
      },
    },
  ]);
  // The mark has to go once the application is in, so that a later start does not take the sign-up
  // for unfinished.
  expect(await deviceStoreKeys(page)).not.toContain("pendingCelebrityCertification");
  await page.reload();
  await expect(screen(page, "Screening")).toBeVisible();
});

test("an identified applicant finds the way back from the selfie to the sign-up's photos", async ({ page, stage }) => {
  const { id } = await stage.addMember({ status: "Unscreened", identificationStatus: "Passed" });
  await stage.enter(page, { member: id });
  await button(page, "次へ進む").click();
  await fillDeviceStore(page, { pendingCelebrityCertification: true });
  await button(page, "審査に進む").click();
  // The identity has passed already, so the way in skips the name and paper and opens the selfie
  // directly.
  await expect(text(page, "顔全体が写るように")).toBeVisible();
  await pressBack(page);
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();
});

test("what a sign-up has left on the phone does not lead a member back into it", async ({ page, stage }) => {
  await enterQuietly(page, stage, { ...unidentified, to: "/celebrity-certification" });
  // The same mark as in a sign-up, but on a member who has finished one. Back must then lead to
  // the overview and on to the my page, not to the sign-up's photos.
  await fillDeviceStore(page, { pendingCelebrityCertification: true });
  await button(page, "ステップ1へ進む").click();
  await expect(field(page, "姓")).toBeVisible();
  await pressBack(page);
  await expect(button(page, "ステップ1へ進む")).toBeVisible();
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("the failures of one who applies again are told in Japanese and keep the answers", async ({ page, stage }) => {
  const id = await enterOverview(page, stage, {
    realName: { lastName: "佐藤", firstName: "一郎" },
    celebrityCertificationStatus: "Passed",
  });
  await row(page, "著名人認証").click();
  await button(page, "ステップ1へ進む").click();
  await passLastSteps(page);

  // Each round fails one request and applies again without refilling the form, which works only if
  // the answers are kept. The server's own message is passed on as it is, while a bare 502 gets
  // the general one.
  for (const [operation, then, told] of [
    ["UserInfoForIdentify", { status: 502 }, "申請中にエラーが発生しました"],
    ["upload", { status: 500 }, "自撮り写真のアップロードに失敗しました"],
    ["upload", { answer: { path: null } }, "自撮り写真のアップロードが完了しませんでした"],
    ["ApplyForCelebrityCertification", { error: { message: "招待コードが違います" } }, "招待コードが違います"],
    ["ApplyForCelebrityCertification", { status: 502 }, "申請中にエラーが発生しました"],
  ] as const) {
    await stage.next(operation, then);
    await apply(page);
    await answerAlert(page, told);
  }

  await pickPhoto(page);
  await pressBack(page);
  await button(page, "次へ進む").click();
  // The photo added on the last screen must still be there after a step back and forward.
  await expect(filledSlots(page)).toHaveCount(1);
  await apply(page);
  await answerAlert(page, done);
  await expect(row(page, "著名人認証")).toContainText("審査中");

  const submitted = (await stage.documents(id)).filter(({ isSubmitted }) => isSubmitted);
  // The stored photos are told apart by their height: the one of 750 has to arrive as the selfie
  // and the one of 1250 as the official document.
  const pathOf = (height: number) => submitted.find((document) => document.height === height)!.path;
  // Takes the last request, as failed attempts were sent before it. The identity image is null and
  // the name is 佐藤 一郎 from the record, since the paper step was skipped.
  expect((await sent(stage, "ApplyForCelebrityCertification")).at(-1)!.input).toEqual({
    paths: [],
    identificationImagePath: null,
    idSelfieImagePath: pathOf(750),
    officialDocumentImagePath: pathOf(1250),
    profileVisibility: "PUBLIC",
    lastRealName: "佐藤",
    firstRealName: "一郎",
    stageName: "タロウ",
    snsAccountUrl: "https://sns.example/taro",
    invitationCode: "",
    remarks: "",
  });
});

test("an identity withdrawn on the way opens the first step; a failed reading undoes nothing", async ({
  page,
  stage,
}) => {
  const id = await enterQuietly(page, stage, { to: "/celebrity-certification" });
  await button(page, "ステップ1へ進む").click();
  await passLastSteps(page);
  // Only the server knows of this at first. The visit to the certificates below makes the app read
  // it, and the two steps back return to the filled form.
  await stage.changeMember(id, { identificationStatus: "None" });
  await openLink(page, "velmoria://trust-mode");
  await button(page, "証明をする").click();
  await expect(row(page, "本人確認")).toContainText("未");
  await pressBack(page);
  await expect(title(page, "トラストモード")).toBeVisible();
  await pressBack(page);

  // This press sends no application: it leads to the paper step that the member now needs.
  await apply(page);
  await passPaperStep(page);
  await expect(text(page, "顔全体が写るように")).toBeVisible();
  // No new selfie is taken here, so the step can only be passed with the one kept from before.
  await button(page, "次へ進む").click();
  // Nine failures cover repeated reads of the record, so the 審査中 shown below cannot come from a
  // fresh one.
  await stage.next("CurrentUser", { status: 500 }, { times: 9 });
  await apply(page);
  await answerAlert(page, done);
  await expect(row(page, "著名人認証")).toContainText("審査中");
  await expect(alertBox(page)).toBeHidden();
  // Of the two presses on apply, only the second has reached the server.
  expect(await stage.received("ApplyForCelebrityCertification")).toHaveLength(1);
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("a member's answers outlive the step, but the next member on the phone finds none", async ({ page, stage }) => {
  // The next member is made beforehand, as the phone number is needed to log in on the same phone.
  const next = await stage.member(await addQuietMember(stage, unidentified));
  await enterQuietly(page, stage, { ...unidentified, to: "/celebrity-certification" });
  await button(page, "ステップ1へ進む").click();
  await typeName(page);
  await takePhoto(page);
  await button(page, "戻る").click();
  await button(page, "ステップ1へ進む").click();
  await expect(field(page, "姓")).toHaveValue("山田");
  // Remembers where the first member's photo is shown from, because it can no longer be looked up
  // once that member has logged out.
  const shown = await shownAddress(page);

  await logOut(page);
  await logInByPhone(page, next.phoneNumber!);
  await expect(tab(page, "マイページ")).toBeVisible();
  await openLink(page, "velmoria://celebrity-certification");
  await button(page, "ステップ1へ進む").click();
  await expect(field(page, "姓")).toBeEmpty();
  await expect(emptySlots(page)).toBeVisible();
  // An empty form is not enough: the photo itself must also be gone from the phone.
  expect(await isOnPhone(page, shown)).toBe(false);
});
