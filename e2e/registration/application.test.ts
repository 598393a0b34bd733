/*
 * Takes a member who has an account but has not been screened through the optional profile and the
 * photo step to the application. enterAsApplicant adds such a member and waits for the form, and
 * openPhotoStep builds on it by going one screen further. Both return the member's id, so that a
 * test can compare the stage's record with the screen. Failures and delays are set on the stage
 * just before the action that meets them. Several tests count the requests received, because a
 * double press must not send anything twice.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { choose, hana, row, saveLink, taro } from "../profile-edit/editorSteps";
import { putPhoto, slot } from "../profile-edit/photoSteps";
import { button, field, radio } from "../stage/finding";
import { eventsLike, inputsOf } from "../stage/log";
import { pressBack } from "../stage/phone";
import { alertBox, answerAlert, screen } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { nextButton } from "./wizard";

const applyButton = (page: Page) => button(page, "審査に進む");

async function enterAsApplicant(page: Page, stage: Stage, fields: MemberChange) {
  // The given fields come last, so a test can override the status or the empty photo list.
  const { id } = await stage.addMember({ status: "Unscreened", resizedProfileImages: [], ...fields });
  await stage.enter(page, { member: id });
  await expect(field(page, "学校名")).toBeVisible();
  return id;
}

async function openPhotoStep(page: Page, stage: Stage, fields: MemberChange) {
  const id = await enterAsApplicant(page, stage, fields);
  await nextButton(page).click();
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();
  return id;
}

test("the optional profile keeps its input over a failure, and goes out once", async ({ page, stage }) => {
  const id = await enterAsApplicant(page, stage, taro());
  // These were answered during the sign-up, so the optional profile does not ask for them again.
  for (const answered of ["居住地", "年収", "最終学歴"]) await expect(row(page, answered)).toBeHidden();
  await choose(page, "血液型", "A型");
  await field(page, "推し").fill("落語");

  // The first try fails on the way and the second is refused by the server, whose words are then
  // part of the alert. The input has to outlive both.
  await stage.next("RegisterOptionalProfile", { network: true });
  await nextButton(page).click();
  await answerAlert(page, "通信に失敗しました。");
  await stage.next("RegisterOptionalProfile", { error: { message: "サーバーの言い分" } });
  await nextButton(page).click();
  await answerAlert(page, /通信に失敗しました。.*サーバーの言い分/);
  await expect(field(page, "推し")).toHaveValue("落語");

  await nextButton(page).dblclick();
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();
  // Two failed tries and one from the double click. A double click that sent twice would make it
  // four.
  expect(await stage.received("RegisterOptionalProfile")).toHaveLength(3);
  expect((await stage.member(id)).profile).toMatchObject({
    nickname: "たろう",
    bloodType: "A",
    recentFavorite: "落語",
  });
});

test("what was saved on another screen, or before a restart, is not wiped", async ({ page, stage }) => {
  const id = await enterAsApplicant(page, stage, taro({ profile: { height: 172, universityName: "東西大学" } }));
  // This text is typed but not yet sent when the other screens save their own parts, so it shows
  // whether their saving wipes the open form.
  await field(page, "推し").fill("落語");
  await row(page, "職業").click();
  await row(page, "職業分類").click();
  await radio(page, "弁護士").click();
  await saveLink(page).click();
  await row(page, "資格").click();
  await field(page, "資格 1").fill("簿記2級");
  await saveLink(page).click();
  await row(page, "会社名").click();
  await page.getByRole("textbox", { name: "会社名（所属先）" }).fill("山田商事");
  await saveLink(page).click();
  await expect(row(page, "会社名")).toContainText("山田商事");
  await nextButton(page).click();
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();

  // After the restart the form is filled from what was stored, and sending it again must not
  // replace those values with empty ones.
  await page.reload();
  await expect(row(page, "職業")).toContainText("弁護士");
  await expect(row(page, "資格")).toContainText("簿記2級");
  await nextButton(page).click();
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();
  const kept = { height: 172, universityName: "東西大学", recentFavorite: "落語" };
  const sent = { ...kept, companyName: "山田商事" };
  // The list has to hold exactly two inputs, and both carry the typed text, the values from before
  // and the company saved on its own screen.
  expect(await inputsOf(stage, "RegisterOptionalProfile")).toMatchObject([sent, sent]);
  expect((await stage.member(id)).profile).toMatchObject(kept);
});

test("an applicant may go on writing a self introduction that is under review", async ({ page, stage }) => {
  await enterAsApplicant(page, stage, taro());
  const block = button(page, /^自己紹介/);
  const text = page.getByPlaceholder("【記載する項目例】");
  const introduction = "はじめまして。休日は山を歩いたり、近所の喫茶店で本を読んだりして過ごしています。";
  await block.click();
  await text.fill(introduction);
  await saveLink(page).click();
  await expect(block).toHaveText(introduction);

  // Opening the block again has to bring back the text just saved, not an empty field.
  await block.click();
  await expect(text).toHaveValue(introduction);
});

test("a photo that the check refuses is warned of, and still lets her apply", async ({ page, stage }) => {
  const faceWarning = page.getByText("あなたの顔以外の写真が含まれている可能性があります");
  const maskWarning = page.getByText("マスクで顔が隠れている可能性があります。");
  await openPhotoStep(page, stage, hana());

  // The three uploads end differently: the first fails, the second is stored but refused by the
  // check, and the third gets the stage's ordinary answer.
  await stage.next("upload", { status: 500 });
  await putPhoto(page, /^メイン写真/);
  await answerAlert(page, "アップロードに失敗しました");
  await expect(slot(page, "メイン写真を追加")).toBeVisible();
  await expect(applyButton(page)).toBeDisabled();

  await stage.next("upload", { answer: { aiApproval: false, aiDeniedReason: "WearingMask", isValidFace: false } });
  await putPhoto(page, /^メイン写真/);
  await expect(faceWarning).toBeVisible();
  // A button may be called 閉じる by its label alone. The text filter picks the one that shows the
  // word.
  await page.getByRole("button", { name: "閉じる" }).filter({ hasText: "閉じる" }).click();
  await expect(maskWarning).toBeVisible();
  // The refused photo still counts as a main photo. Only the failed upload above left the button
  // disabled.
  await expect(applyButton(page)).toBeEnabled();

  await putPhoto(page, /^メイン写真/);
  await expect(maskWarning).toBeHidden();
  await expect(faceWarning).toBeHidden();
  await expect(applyButton(page)).toBeEnabled();
  const sent = { variables: { isMain: "true", isAIScreening: "true" } };
  expect(await stage.received("upload")).toMatchObject([sent, sent, sent]);
});

test("an upload that outlives the photo step stands in its slot on return", async ({ page, stage }) => {
  await openPhotoStep(page, stage, hana());
  await stage.next("upload", { hold: "photo" });
  await putPhoto(page, /^メイン写真/);
  // Leaving before the request is on its way would test a cancelled upload and not one that
  // outlives the screen.
  await expect.poll(() => stage.received("upload")).toHaveLength(1);
  await button(page, "戻る").press("Enter"); // the keyboard reaches it under the overlay
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  await stage.release("photo");

  await nextButton(page).click();
  // The slot now offers to change the photo and not to add one, so the finished upload found its
  // place although the step was closed at the time.
  await expect(slot(page, "メイン写真を変更")).toBeVisible();
  await expect(applyButton(page)).toBeEnabled();
});

test("an application needs a main photo, tells its failure, and goes out once", async ({ page, stage }) => {
  // Age 30 lies between 25 and 40, which brings the event with that range in its name at the end.
  const id = await openPhotoStep(page, stage, taro({ age: 30 }));
  await putPhoto(page, "サブ写真1を追加");
  await expect(slot(page, "サブ写真1を削除")).toBeVisible();
  // A second photo alone is not enough to apply.
  await expect(applyButton(page)).toBeDisabled();
  await putPhoto(page, /^メイン写真/);

  // The choice outlives the screen.
  const hidePhotos = page.getByRole("checkbox", { name: "マッチングするまで写真を秘密にする" });
  await hidePhotos.click();
  await button(page, "戻る").click();
  await nextButton(page).click();
  await expect(hidePhotos).toBeChecked();

  await stage.next("ApplyForScreeningV2", { error: { message: "サーバーの言い分" } });
  await applyButton(page).click();
  await answerAlert(page, "プロフィール登録に失敗しました。");

  await stage.next("ApplyForScreeningV2", { hold: "application" });
  // Pressed by keyboard, as is the next one, since a click would wait for any overlay to go away.
  await applyButton(page).press("Enter");
  // One request is the failure above and the other is now on hold. The press and the back step
  // that follow must neither add a third nor leave the screen.
  await expect.poll(() => stage.received("ApplyForScreeningV2")).toHaveLength(2);
  await applyButton(page).press("Enter");
  await pressBack(page);
  await expect(screen(page, "RegistrationPhoto")).toBeVisible();
  await stage.release("application");

  await expect(screen(page, "Screening")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  expect(await stage.received("ApplyForScreeningV2")).toHaveLength(2);
  // The record shows that the privacy choice, made before the photo step was left and opened
  // again, went out with the application.
  expect(await stage.member(id)).toMatchObject({
    status: "Screening",
    userSetting: { profileImagePublicSetting: "Matched" },
  });
  // Events may arrive late and in any order, so the sorted list is read again until it equals the
  // expected one. An extra or repeated event would keep it from matching.
  const events = async () => (await eventsLike(stage, /screening/)).sort();
  await expect
    .poll(events)
    .toEqual([
      "apply_for_screening",
      "apply_for_screening_by_25_40y_man",
      "apply_for_screening_by_man",
      "passed_screening_by_income_gte_500_man",
    ]);
});
