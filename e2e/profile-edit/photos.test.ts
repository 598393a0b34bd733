/*
 * Puts photos into the slots of the profile editor and removes them, with plain colours as
 * pictures so that a screenshot tells which photo a slot shows. The editor is entered from the
 * member's preview, which is also where closing it leads. Sub photos are counted by the names of
 * their slots, and the result is often compared with the member kept by the server. Between the
 * two, uploads, removals and readings are held, refused or lost, always staged before the action
 * that causes them. `putPhoto` and `removePhoto` return before the server has answered, so a test
 * has to wait for the outcome itself.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { enterQuietly } from "../stage/entering";
import { leaveAndReturn, pressBack } from "../stage/phone";
import { alertBox, answerAlert, screen, settled, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { editButton, taro } from "./editorSteps";
import { colorOf, openChooser, pngOf, putPhoto, slot } from "./photoSteps";

/**
 * A sub photo whose `imageUrlMediumNonBlur` is null. Its slot still counts as filled: the tests
 * that start from `mainAndTwoSubs` expect two filled sub slots.
 */
const withoutClearAddress = { isMain: false, imageUrlMediumNonBlur: null };
const mainAndTwoSubs = { resizedProfileImages: [{ isMain: true }, { isMain: false }, withoutClearAddress] };

/** By way of the preview. Gives the member's id. */
async function openPhotos(page: Page, stage: Stage, fields?: MemberChange) {
  // `to` stands after the spread and so decides the entry page, whatever `fields` holds.
  const id = await enterQuietly(page, stage, { ...taro(fields), to: "/my-profile-detail" });
  await editButton(page).click();
  await expect(slot(page, "メイン写真を変更")).toBeVisible();
  return id;
}

/**
 * A slot's name ends in を削除 while it holds a photo and in を追加 while it is empty. The dot stands
 * for the one digit of its place.
 */
const filledSubSlots = (page: Page) => slot(page, /^サブ写真.を削除/);
const removalQuestion = "写真を削除してよろしいですか？";

/**
 * Returns once the question is answered, while the removal may still be running.
 */
async function removePhoto(page: Page, place: number) {
  await slot(page, `サブ写真${place}を削除`).click();
  await answerAlert(page, removalQuestion);
}

test("a photo put into the last place shows once, and a new main photo leads the preview", async ({ page, stage }) => {
  await openPhotos(page, stage, { featureFlags: { featureFlagAIScreeningProfileImage: true } });
  // A verdict that denies the photo, for a member with the screening flag on. The checks below
  // expect no warning for a sub photo even so.
  const verdict = { aiApproval: false, aiDeniedReason: "WearingMask", isValidFace: false };
  await stage.next("upload", { hold: "upload", answer: verdict });

  await slot(page, "サブ写真5を追加").click();
  await expect(page.getByRole("img", { name: "サブ写真の良い例" })).toBeVisible();
  await (await openChooser(page)).setFiles(await pngOf("red"));
  await expect(page.getByText("アップロード中")).toBeVisible();
  await expect(page.getByRole("button", { name: "キャンセル" })).toBeHidden();

  await stage.release("upload");
  // The photo was put into place 5 but ends in place 1, since the slots fill from the front. A
  // count of one rules out that it also stayed in the fifth.
  await expect.poll(() => colorOf(slot(page, "サブ写真1を削除"))).toBe("red");
  await expect(filledSubSlots(page)).toHaveCount(1);
  await expect(page.getByText("可能性があります。")).toBeHidden();
  await expect(page.getByText("あなたの顔以外の写真")).toBeHidden();

  await slot(page, "メイン写真を変更").click();
  // This picture is 1200 by 1500 and the red one 400 by 500. Both have to go out as 800 by 1000,
  // so one is scaled down by a third and the other doubled.
  await (await openChooser(page, "写真を撮る")).setFiles(await pngOf("blue", 1200));
  await expect.poll(() => colorOf(slot(page, "メイン写真を変更"))).toBe("blue");
  await expect(filledSubSlots(page)).toHaveCount(1);

  const sent = { format: "jpeg", width: 800, height: 1000, isAIScreening: "false" };
  // The upload's fields travel as text, so the flags are compared as "true" and "false", not as
  // booleans.
  expect(await stage.received("upload")).toMatchObject([
    { variables: { ...sent, isMain: "false" } },
    { variables: { ...sent, isMain: "true" } },
  ]);

  await page.getByRole("button", { name: "閉じる" }).click();
  await expect(title(page, "たろう")).toBeVisible();
  // The middle of the page, a quarter of the way down, lies within the leading photo of the
  // preview.
  await expect.poll(() => colorOf(page.locator("body"), 0.25)).toBe("blue");
});

// A server that answers with an error and a connection that breaks lead to different messages, but
// to the same end for the slot.
for (const { failure, then, told } of [
  { failure: "refused", then: { status: 500 }, told: "アップロードに失敗しました" },
  { failure: "cut off", then: { network: true }, told: "画像が読み取れません" },
]) {
  test(`an upload that is ${failure} is told, and the slot keeps its photo`, async ({ page, stage }) => {
    await openPhotos(page, stage);
    await putPhoto(page, "メイン写真を変更", "red");
    await expect.poll(() => colorOf(slot(page, "メイン写真を変更"))).toBe("red");

    // A browser sends once more by itself when a connection that it had kept open breaks.
    await stage.next("upload", then, { times: 9 });
    await putPhoto(page, "メイン写真を変更", "blue");
    await answerAlert(page, told);
    // Red was saved first and blue refused, so the slot has to show red again and not the picture
    // that was just chosen.
    await expect.poll(() => colorOf(slot(page, "メイン写真を変更"))).toBe("red");
    await expect(alertBox(page)).toBeHidden();
    await expect(page.getByRole("progressbar")).toHaveCount(0);
  });
}

test("a picture with transparency is shown on black, as others will see it", async ({ page, stage }) => {
  await openPhotos(page, stage);
  // Half-transparent red on black gives about (128, 0, 0), which `colorOf` takes for plain red. On
  // white it would be about (255, 127, 127), which is no plain colour, and the poll would fail.
  await putPhoto(page, "メイン写真を変更", "rgba(255, 0, 0, 0.5)");
  await expect.poll(() => colorOf(slot(page, "メイン写真を変更"))).toBe("red");
});

test("after a lost answer the slots show what the server holds", async ({ page, stage }) => {
  const id = await openPhotos(page, stage, mainAndTwoSubs);
  // The server removes the photo but its answer is lost. The slots must follow the server and not
  // the apparent failure.
  await stage.next("RemoveProfileImage", { lost: true }, { times: 9 });
  await removePhoto(page, 1);
  await expect(filledSubSlots(page)).toHaveCount(1);
  // The remaining sub photo has moved to place 1, which is why place 2 can be filled now.
  await putPhoto(page, "サブ写真2を追加");
  await expect(filledSubSlots(page)).toHaveCount(2);
  await removePhoto(page, 2);
  await expect(filledSubSlots(page)).toHaveCount(1);
  await expect(alertBox(page)).toBeHidden();

  await stage.next("upload", { lost: true }, { times: 9 });
  await putPhoto(page, "サブ写真4を追加");
  await answerAlert(page, "画像が読み取れません");
  // A lost upload may have been sent more than once, so the number of photos is read from the
  // server instead of being fixed. One is taken off for the main photo, which has no sub slot.
  const { resizedProfileImages } = await stage.member(id);
  expect(resizedProfileImages.length).toBeGreaterThan(2);
  await expect(filledSubSlots(page)).toHaveCount(resizedProfileImages.length - 1);
});

test("a cancelled choice and a file that is no picture send nothing", async ({ page, stage }) => {
  await openPhotos(page, stage);
  await slot(page, "サブ写真1を追加").click();
  // An empty list of files stands for a chooser closed without a choice.
  await (await openChooser(page)).setFiles([]);
  await expect(page.getByRole("button", { name: "キャンセル" })).toBeHidden();
  await expect(alertBox(page)).toBeHidden();

  await slot(page, "サブ写真1を追加").click();
  // Name and type say PNG but the content is text, so the failure comes from reading the picture,
  // before anything is sent.
  await (await openChooser(page)).setFiles({ name: "a.png", mimeType: "image/png", buffer: Buffer.from("text") });
  await expect(alertBox(page)).toContainText("画像が読み取れません");
  expect(await stage.received("upload")).toEqual([]);
});

test("an upload answered without a record still ends in a photo that can be removed", async ({ page, stage }) => {
  const id = await openPhotos(page, stage);
  // The upload succeeds but its answer describes no photo. The removal below needs the photo's id,
  // so the page has to get it in another way.
  await stage.next("upload", { answer: "OK" });
  await putPhoto(page, "サブ写真3を追加");
  await expect(slot(page, "サブ写真1を削除")).toBeVisible();
  await expect(filledSubSlots(page)).toHaveCount(1);
  await expect(alertBox(page)).toBeHidden();

  await removePhoto(page, 1);
  await expect(filledSubSlots(page)).toHaveCount(0);
  await expect.poll(async () => (await stage.member(id)).resizedProfileImages).toMatchObject([{ isMain: true }]);
});

for (const { how, then } of [
  { how: "with its record", then: {} },
  { how: "without a record", then: { answer: "OK" } },
]) {
  test(`the late reading on return from the chooser keeps a photo answered ${how}`, async ({ page, stage }) => {
    const id = await openPhotos(page, stage);
    await stage.next("upload", then);
    // This reading starts before the upload and is answered after it. Taken over as it stands, it
    // would wipe the new photo from the slots.
    await stage.next("UpdateUserInfoWhenForeground", { hold: "return" });
    await leaveAndReturn(page);
    await expect.poll(() => stage.received("UpdateUserInfoWhenForeground")).toHaveLength(1);

    await putPhoto(page, "サブ写真4を追加");
    await expect(slot(page, "サブ写真1を削除")).toBeVisible();
    // The count is taken before the release, so that a higher one can only come from after it.
    const counts = (await stage.received("UnreadCount")).length;
    await stage.release("return");
    // The counters are read once that answer has been taken in.
    await expect.poll(async () => (await stage.received("UnreadCount")).length).toBeGreaterThan(counts);

    await expect(filledSubSlots(page)).toHaveCount(1);
    // The locator is a pattern, and the click works because exactly one slot matches at this
    // point.
    await filledSubSlots(page).click();
    await answerAlert(page, removalQuestion);
    await expect(filledSubSlots(page)).toHaveCount(0);
    await expect.poll(async () => (await stage.member(id)).resizedProfileImages).toHaveLength(1);
  });
}

test("uploads and removals show without an alert while the member cannot be read", async ({ page, stage }) => {
  const id = await openPhotos(page, stage, mainAndTwoSubs);
  await stage.next("CurrentUser", { status: 500 }, { times: 99 });

  await putPhoto(page, "サブ写真5を追加");
  // Without a reading the photo stays in the slot it was put into, place 5, instead of moving to
  // the front.
  await expect.poll(() => colorOf(slot(page, "サブ写真5を削除"))).toBe("red");
  await removePhoto(page, 1);
  // The later photo has moved up at once, and not under the next press.
  await expect(slot(page, "サブ写真2を追加")).toBeVisible();
  await expect(slot(page, "サブ写真1を削除")).toBeVisible();
  // Place 5 is still the right name: the removal in front moved the photo from place 2 to 1 and
  // left this one where it was.
  await removePhoto(page, 5);
  await expect(slot(page, "サブ写真5を追加")).toBeVisible();

  await expect(alertBox(page)).toBeHidden();
  // Three photos, plus one upload, less two removals, leave the main photo and one sub photo.
  expect((await stage.member(id)).resizedProfileImages).toHaveLength(2);
});

test("a photo stays until the server has removed it", async ({ page, stage }) => {
  const id = await openPhotos(page, stage, mainAndTwoSubs);
  // Sorting by id gives the photos a fixed order, so `first` is the one in sub slot 1. `toSorted`
  // returns a new array and leaves the member's own untouched.
  const [main, first, second] = (await stage.member(id)).resizedProfileImages.toSorted((a, b) => a.id - b.id);

  // Two clicks in one go may raise the question only once, and cancelling it must send nothing.
  await slot(page, "サブ写真1を削除").evaluate((photo: HTMLElement) => [photo.click(), photo.click()]);
  await answerAlert(page, removalQuestion, "キャンセル");
  await stage.next("RemoveProfileImage", { status: 500 });
  await removePhoto(page, 1);
  await answerAlert(page, "写真の削除に失敗しました");
  await expect(filledSubSlots(page)).toHaveCount(2);

  await removePhoto(page, 1);
  await expect(slot(page, "サブ写真2を追加")).toBeVisible();
  await expect(filledSubSlots(page)).toHaveCount(1);
  const removal = { variables: { removeProfileImageInput: { profileImageId: first?.id } } };
  // The refused removal and the repeated one name the same photo. The cancelled one is missing
  // from the list.
  expect(await stage.received("RemoveProfileImage")).toMatchObject([removal, removal]);
  expect((await stage.member(id)).resizedProfileImages.map((photo) => photo.id).sort()).toEqual([main?.id, second?.id]);
});

test("the back button closes the sheet, and does nothing during an upload or a removal", async ({ page, stage }) => {
  await openPhotos(page, stage);
  await slot(page, "サブ写真1を追加").click();
  await expect(page.getByRole("button", { name: "キャンセル" })).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole("button", { name: "キャンセル" })).toBeHidden();

  await stage.next("upload", { hold: "upload" });
  await putPhoto(page, "サブ写真1を追加");
  // The key is pressed only after the page has settled, so that it meets the upload's own state
  // and not the closing sheet.
  await settled(page);
  await page.keyboard.press("Escape");
  await expect(page.getByText("アップロード中")).toBeVisible();
  await stage.release("upload");

  await stage.next("RemoveProfileImage", { hold: "removal" });
  await removePhoto(page, 1);
  // The removal has to be under way at the server before the key is pressed, otherwise the press
  // would test nothing.
  await expect.poll(() => stage.received("RemoveProfileImage")).toHaveLength(1);
  await settled(page);
  await page.keyboard.press("Escape");
  await stage.release("removal");
  await expect(slot(page, "サブ写真1を追加")).toBeVisible();

  // With nothing running any more, the same key that had no effect before now leaves the editor
  // for the preview.
  await settled(page);
  await page.keyboard.press("Escape");
  await expect(title(page, "たろう")).toBeVisible();
});

test("after a long pause the token is renewed before the photo goes out", async ({ page, stage }) => {
  await openPhotos(page, stage);
  await slot(page, "サブ写真1を追加").click();
  const chooser = await openChooser(page);
  // 2 * 3600_000 milliseconds are two hours. The server's clock and the page's are both moved, so
  // that they agree on the age of the token.
  const later = new Date(Date.now() + 2 * 3600_000);
  await stage.settings({ now: later.toISOString() });
  await page.clock.setSystemTime(later);

  await chooser.setFiles(await pngOf("red"));
  await expect(slot(page, "サブ写真1を削除")).toBeVisible();
  expect(await stage.received("RefreshAccessToken")).toHaveLength(1);
  // A single upload with a good outcome shows that the token was renewed beforehand and not after
  // a refusal.
  expect(await stage.received("upload")).toMatchObject([{ outcome: "ok" }]);
});

test("an upload whose sign-in is refused only asks for a new login", async ({ page, stage }) => {
  await openPhotos(page, stage);
  // Also with the token that the first refusal brings.
  await stage.next("upload", { status: 401 }, { times: 2 });
  await putPhoto(page, "サブ写真1を追加");
  await answerAlert(page, "再ログインが必要です");
  await expect(screen(page, "Welcome")).toBeVisible();
  // The refusal must not also be reported as a failed upload once the login question has been
  // answered.
  await expect(alertBox(page)).toBeHidden();
});

test("an upload that fails after its member has left tells the next person nothing", async ({ page, stage }) => {
  const id = await openPhotos(page, stage);
  await stage.next("upload", { hold: "upload", status: 500 });
  await putPhoto(page, "サブ写真1を追加");
  // The upload has to reach the server while the tokens are still good; only then are they
  // revoked.
  await expect.poll(() => stage.received("upload")).toHaveLength(1);

  await stage.revokeTokens(id);
  await leaveAndReturn(page);
  await answerAlert(page, "再ログインが必要です");
  await expect(screen(page, "Welcome")).toBeVisible();

  // Set up before the release, so that the answer cannot slip by. The last checks then look at a
  // page that has already received the failure.
  const answered = page.waitForResponse(/profile_image/);
  await stage.release("upload");
  await answered;
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(alertBox(page)).toBeHidden();
});
