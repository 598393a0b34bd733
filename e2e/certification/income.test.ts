/*
 * Checks the income form, where pictures are stored one by one as they are chosen and then
 * submitted together by their paths. addDocument opens a slot, passes the guide and picks a file,
 * while removePhoto empties a slot again. The tests compare the slots on screen with the documents
 * on the stage, and hold or fail uploads to see that submitting waits for storage. The last ones
 * cover members whose status leaves them nothing to submit.
 */
import type { Page } from "@playwright/test";
import { openChooser } from "../profile-edit/photoSteps";
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { alertBox, answerAlert, overlay, tab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  chooseFromLibrary,
  emptySlots,
  enterOverview,
  filledSlots,
  isOnPhone,
  removePhoto,
  row,
  shownAddress,
  submit,
  unidentified,
} from "./steps";

const label = "年収証明書類を提出する";

async function passGuide(page: Page) {
  await button(page, "源泉徴収票").click();
  await expect(text(page, "支払金額 (年収)")).toBeVisible();
  await button(page, "撮影に進む").click();
}

/**
 * The form starts with one empty slot, and the add button is hidden as long as that is all there
 * is. The first document therefore needs the empty slot as its opener, later ones the default.
 */
async function addDocument(page: Page, opener = button(page, "証明書を追加")) {
  await opener.click();
  await passGuide(page);
  await chooseFromLibrary(page);
}

test("of three documents one is deleted, and exactly the other two are submitted", async ({ page, stage }) => {
  const id = await enterOverview(page, stage);
  await row(page, "年収証明").click();
  await button(page, "年収証明をする").click();
  await expect(button(page, label)).toBeDisabled();
  await expect(button(page, "証明書を追加")).toBeHidden();
  for (const count of [1, 2, 3]) {
    await addDocument(page, count === 1 ? emptySlots(page) : undefined);
    // Waiting for each document before choosing the next keeps the stored order equal to the order
    // of choice, on which first, second and third below rely.
    await expect.poll(() => stage.documents(id)).toHaveLength(count);
  }
  const [first, second, third] = (await stage.documents(id)).map(({ path }) => path);
  const shown = await shownAddress(page);

  // Positions count from zero, so this removes the second document. The first stays in its slot,
  // and with it the address kept in shown.
  await removePhoto(page, 1);
  await submit(page, label);
  await expect(row(page, "年収証明")).toContainText("審査が終わるまでお待ちください");

  await expect
    .poll(() => sent(stage, "RemoveIncomeScreeningImageForStorage"))
    .toEqual([{ removeIncomeScreeningImageForStorageInput: { path: second } }]);
  expect(await sent(stage, "SubmitIncomeScreeningImages")).toEqual([
    { submitIncomeScreeningImagesInput: { paths: [first, third] } },
  ]);
  expect(await stage.documents(id)).toMatchObject([
    { path: first, width: 1000, isSubmitted: true },
    { path: third, width: 1000, isSubmitted: true },
  ]);
  await expect.poll(() => isOnPhone(page, shown)).toBe(false);
  await expect.poll(stage.events).toContain("submit_income_confirmation_by_man");
});

test("nothing is submitted until every picture on screen is stored", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { to: "/income-confirmation" });
  // One failure meets the upload made on choosing the file, the other the new attempt made by the
  // click on submit. That is why the alert comes at once, without the question.
  await stage.next("upload", { status: 500 }, { times: 2 });
  await addDocument(page, emptySlots(page));
  await expect.poll(() => stage.received("upload")).toHaveLength(1);
  await button(page, label).click();
  await answerAlert(page, "アップロードに失敗しました");

  await stage.next("upload", { hold: "slow" });
  await addDocument(page);
  // The third upload is the second document's: the first document has used two already without
  // being stored.
  await expect.poll(() => stage.received("upload")).toHaveLength(3);
  await button(page, label).click();
  // While a picture is still on its way, submitting waits under the overlay. The question may
  // appear only after the release.
  await expect(overlay(page).filter({ visible: true })).toBeVisible();
  await stage.next("SubmitIncomeScreeningImages", { error: { message: "だめでした" } });
  await stage.release("slow");
  await answerAlert(page, "こちらの書類で提出をしますか", "提出する");
  await answerAlert(page, "提出に失敗しました");
  // A refused submission keeps both pictures in place, so the next attempt needs no new choice of
  // files.
  await expect(filledSlots(page)).toHaveCount(2);

  await submit(page, label);
  await expect(tab(page, "マイページ", true)).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  expect(await stage.documents(id)).toMatchObject([{ isSubmitted: true }, { isSubmitted: true }]);
});

test("an unreadable file is told, and an area that stayed empty can be dropped", async ({ page, stage }) => {
  await enterQuietly(page, stage, { to: "/income-confirmation" });
  await addDocument(page, emptySlots(page));
  await button(page, "証明書を追加").click();
  await passGuide(page);
  // Name and type claim a PNG but the content is plain text, so only reading the picture itself
  // can reveal the problem.
  await (
    await openChooser(page)
  ).setFiles({ name: "slip.png", mimeType: "image/png", buffer: Buffer.from("no picture") });
  await answerAlert(page, "画像が読み取れません");
  await button(page, "キャンセル").click();

  // The cancelled choice leaves the added area empty. It can be dropped because another document
  // exists, whereas removing the last picture below leaves one empty slot behind.
  await button(page, "証明書の欄を削除").click();
  await expect(emptySlots(page)).toBeHidden();
  await removePhoto(page);
  await expect(emptySlots(page)).toHaveCount(1);
  await expect(button(page, "証明書を追加")).toBeHidden();
});

for (const [who, fields] of [
  ["without a proven identity", unidentified],
  ["whose documents are under review", { incomeConfirmationStatus: "Screening" }],
] as const) {
  test(`the form's link leads a man ${who} to the my page`, async ({ page, stage }) => {
    await enterQuietly(page, stage, { ...fields, to: "/income-confirmation" });
    // Waiting for the tab first gives the hidden button meaning; on a page still loading it would
    // be hidden anyway.
    await expect(tab(page, "マイページ", true)).toBeVisible();
    await expect(button(page, label)).toBeHidden();
  });
}

test("documents that were accepted meanwhile are not sent again", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { to: "/income-confirmation" });
  await addDocument(page, emptySlots(page));
  await expect.poll(() => stage.documents(id)).toHaveLength(1);
  // Accepted between storing and submitting. A submission would put the proof under review, as in
  // the first test, so a status that is still "Passed" shows that none was taken.
  await stage.changeMember(id, { incomeConfirmationStatus: "Passed" });
  await submit(page, label);
  await expect(tab(page, "マイページ", true)).toBeVisible();
  expect((await stage.member(id)).incomeConfirmationStatus).toBe("Passed");
});
