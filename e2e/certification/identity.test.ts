/*
 * Drives the identity form in a browser and checks both what the man sees and what the staged
 * server received and stored. Every test goes through fillForm, which puts a member in a chosen
 * state, opens the form from the overview, takes a photograph and types a name. The tests then
 * queue special server answers with stage.next, submit, and compare the screen with the requests
 * and documents on the stage. An answer has to be queued before the step that triggers its
 * request, so the order of lines matters.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { button, field, text } from "../stage/finding";
import { eventsLike, sent } from "../stage/log";
import { leaveAndReturn, pressBack } from "../stage/phone";
import { alertBox, answerAlert, overlay, tab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import {
  enterOverview,
  filledSlots,
  isOnPhone,
  removePhoto,
  row,
  shownAddress,
  submit,
  takePhoto,
  typeName,
  unidentified,
} from "./steps";

const label = "本人確認書類を提出する";
/**
 * Only the inner variables are used: they are spread into the expected last upload of the
 * re-screening test, which must carry this path beside selfieImagePath.
 */
const toOperator = { variables: { path: "/upload_files/identification_image" } };

/**
 * The given fields win over the unidentified defaults, so a test can ask for an "Active" member in
 * "Rescreening" and still take the same route. The birthday is not typed here, because the tests
 * check what the form fills in by itself.
 */
async function fillForm(page: Page, stage: Stage, fields: MemberChange = {}) {
  const id = await enterOverview(page, stage, { ...unidentified, ...fields });
  await row(page, "本人確認").click();
  await takePhoto(page);
  await typeName(page);
  return id;
}

const isUnderReview = (page: Page) => expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");

test("a man photographs his licence, sends it once, and it leaves the phone", async ({ page, stage }) => {
  // 20:00 UTC on 30 November is 05:00 on 1 December in Japan, so a date cut straight from this
  // string would be one day early.
  const id = await fillForm(page, stage, { birthday: "1990-11-30T20:00:00Z" });
  await expect(field(page, "生年月日")).toHaveValue("1990/12/01");
  const box = (await filledSlots(page).boundingBox())!;
  // 54 / 85.6 is about 0.631, and a precision of one digit accepts a difference below 0.05.
  expect(box.height / box.width).toBeCloseTo(54 / 85.6, 1);
  const shown = await shownAddress(page);
  expect(await isOnPhone(page, shown)).toBe(true);

  // Both buttons get a double click to provoke a second sending. The comparison of uploads below
  // would notice it, since toMatchObject demands arrays of equal length.
  await button(page, label).dblclick();
  await button(page, "提出する").dblclick();
  await isUnderReview(page);
  // The address was read before submitting, because the slot is gone by now. It may stop answering
  // a little after the row changes, hence the poll.
  await expect.poll(() => isOnPhone(page, shown)).toBe(false);
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();

  const uploads = await sent(stage, "upload");
  expect(uploads).toMatchObject([
    { lastName: "山田", firstName: "太郎", birthday: "1990/12/01", width: 1000, height: 750 },
  ]);
  // toMatchObject ignores the order of keys, so the order of the first four is checked separately:
  // the text fields come before the path.
  expect(Object.keys(uploads[0]!).slice(0, 4)).toEqual(["lastName", "firstName", "birthday", "path"]);
  expect(await stage.documents(id)).toMatchObject([{ kind: "identification", isSubmitted: true }]);
  await expect
    .poll(() => eventsLike(stage, /^submit_/))
    .toEqual(["submit_identification", "submit_identification_by_man"]);
});

test.describe("abroad", () => {
  test.use({ timezoneId: "America/Los_Angeles" });

  test("the birthday on the form is the date in Japan", async ({ page, stage }) => {
    // Midnight UTC is 09:00 on 1 December in Japan but still 16:00 on 30 November in Los Angeles.
    // A form that used the phone's own zone would show 1990/11/30.
    await fillForm(page, stage, { birthday: "1990-12-01T00:00:00.000Z" });
    await expect(field(page, "生年月日")).toHaveValue("1990/12/01");
  });
});

test("the first submission brings one request for a rating", async ({ page, stage }) => {
  await fillForm(page, stage, { needsRequestAppReview: true });
  await submit(page, label);
  await expect(text(page, "ヴェルモリア評価のお願い")).toBeVisible();
  await expect.poll(() => stage.received("completeRequestAppReview")).toHaveLength(1);
});

test("the button waits for a picture, real names and a well-formed birthday", async ({ page, stage }) => {
  // Makes the form open without the stored birthday, so the field starts empty and has to be
  // filled by hand. It must be queued before fillForm, which opens the form.
  await stage.next("UserInfoForIdentify", { network: true });
  await fillForm(page, stage, { userComputed: { identificationImageSubmitCount: 2 } });
  await expect(field(page, "生年月日")).toBeEmpty();
  // A date without leading zeros is refused, while 1990/01/01 further down is accepted.
  await field(page, "生年月日").fill("1990/1/1");
  await expect(text(page, "生年月日は正しい形式で入力してください")).toBeVisible();
  await expect(button(page, label)).toBeDisabled();

  await field(page, "生年月日").fill("1990/01/01");
  await button(page, label).click();
  // The number follows from the member's count of earlier submissions: 2 + 1 = 3.
  await expect(alertBox(page)).toContainText("こちらの書類で3回目の提出をしますか");
  await answerAlert(page, "強制退会となります", "キャンセル");

  // A full-width space followed by an ordinary one: blanks of either kind do not make a name.
  await field(page, "名").fill("　 ");
  await expect(button(page, label)).toBeDisabled();
  await field(page, "名").fill("太郎");
  await expect(button(page, label)).toBeEnabled();
  await removePhoto(page);
  await expect(button(page, label)).toBeDisabled();
  expect(await stage.received("upload")).toEqual([]);
});

test("a re-screening never sends the document without its selfie", async ({ page, stage }) => {
  const id = await fillForm(page, stage, { status: "Active", identificationStatus: "Rescreening" });
  await expect(button(page, label)).toBeDisabled();
  // fillForm took the picture of the document. This second shot goes into the slot that is still
  // empty, the one for the selfie.
  await takePhoto(page);

  // The selfie goes up first. An answer without a path counts as a failure, and the single upload
  // counted below shows that the document was not sent after it.
  await stage.next("upload", { answer: { path: null } });
  await submit(page, label);
  await answerAlert(page, "セルフィー画像のアップロードに失敗しました");
  expect(await stage.received("upload")).toHaveLength(1);

  await submit(page, label);
  await isUnderReview(page);
  // The stored selfie has the kind "celebrity". Its path must appear in the last upload, the
  // document's, which ties the two pictures together.
  const selfie = (await stage.documents(id)).find(({ kind, isSubmitted }) => kind === "celebrity" && isSubmitted);
  expect((await sent(stage, "upload")).at(-1)).toMatchObject({
    ...toOperator.variables,
    selfieImagePath: selfie!.path,
  });
});

test("a broken line is told; a lost answer is looked into and counts as arrived", async ({ page, stage }) => {
  const id = await fillForm(page, stage);
  await stage.next("upload", { network: true });
  await submit(page, label);
  await answerAlert(page, "アップロードに失敗しました");
  // The filter leaves only overlays that are visible, and toBeHidden also passes when nothing
  // matches.
  await expect(overlay(page).filter({ visible: true })).toBeHidden();

  // Here the server stores the document but its answer does not reach the app, unlike the failure
  // above, where nothing was stored. The final count of one document covers both attempts.
  await stage.next("upload", { lost: true });
  await submit(page, label);
  await isUnderReview(page);
  await expect(alertBox(page)).toBeHidden();
  expect(await stage.documents(id)).toHaveLength(1);
});

test("a document that may have arrived is not sent again, not even by a new form", async ({ page, stage }) => {
  const id = await fillForm(page, stage);
  await stage.next("upload", { hold: "upload", lost: true });
  await submit(page, label);
  await expect.poll(() => stage.received("upload")).toHaveLength(1);
  // Queued only after the upload has reached the server, so the readings before it still work and
  // those after it fail. The app then cannot find out whether the document arrived and reports a
  // failure.
  await stage.next("CurrentUser", { status: 500 }, { times: 99 });
  await stage.release("upload");
  await answerAlert(page, "アップロードに失敗しました");

  await pressBack(page);
  await row(page, "本人確認").click();
  await takePhoto(page);
  await typeName(page);
  // Zero times ends the queued failures, so the new form can read the record and discover the
  // document that arrived earlier.
  await stage.next("CurrentUser", {}, { times: 0 });
  await submit(page, label);
  await isUnderReview(page);
  expect(await stage.documents(id)).toHaveLength(1);
});

test("a form that has become needless sends nothing, and leaves when the record says so", async ({ page, stage }) => {
  const id = await fillForm(page, stage);
  // The record changes without the app being told. The form on screen is out of date until
  // submitting makes it look again.
  await stage.changeMember(id, { identificationStatus: "Passed" });
  await submit(page, label);
  await expect(row(page, "本人確認")).toContainText("済");

  await stage.changeMember(id, { identificationStatus: "Failed" });
  // Coming back to the app is what makes it read the record again: first to open the row after
  // "Failed", later to close the form after "Screening".
  await leaveAndReturn(page);
  await row(page, "本人確認").click();
  await expect(button(page, label)).toBeVisible();
  await stage.changeMember(id, { identificationStatus: "Screening" });
  await leaveAndReturn(page);
  await isUnderReview(page);
  expect(await stage.received("upload")).toEqual([]);
});
