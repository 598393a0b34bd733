/*
 * Sends texts and pictures from a room while answers are refused, lost or late, tokens have run
 * out, or the time to write is over. The page shows a text before the server has answered, so the
 * tests compare three places: the messages in the room, the composer, and what the stage has
 * stored. A text should stand in one of the first two, and be stored once. Failures are prepared
 * before the sending that meets them, and held answers are released after the page has moved on.
 */
import type { Page } from "@playwright/test";
import { pngOf } from "../profile-edit/photoSteps";
import { logInByPhone, logOut } from "../registration/login";
import { answerLate, gatewayTimeout } from "../stage/answers";
import { button, text } from "../stage/finding";
import { leaveAndReturn, openLink } from "../stage/phone";
import { answerAlert, tab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { addCouple, composer, enterList, enterRoom, listTab, minutesAgo, ownMessages, rows, send } from "./steps";

async function sendPicture(page: Page) {
  // The wait for the file chooser must begin before the click, or the event could pass unheard;
  // Promise.all starts both in that order.
  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), button(page, "画像を選択").click()]);
  await chooser.setFiles(await pngOf("red"));
  await answerAlert(page, "画像を送信してよろしいですか？");
}

test("a first message ends the countdown and moves the match to the conversations", async ({ page, stage }) => {
  // 30 minutes into the day leave 23:30, which the list shortens to 23 hours and the room shows as
  // 23:2x once some seconds have gone.
  const { me } = await addCouple(stage, { at: minutesAgo(30) });
  await enterList(page, stage, me);
  await expect(rows(page)).toContainText([/あと23時間.*メッセージを送りましょう/]);
  await rows(page).click();
  await expect(page.getByRole("timer")).toHaveText(/^あと23:2\d$/);
  await expect(text(page, /^\d+月\d+日\(.\)$/)).toBeVisible();

  // A blank and a line break are not sent and stay in the composer; the single SendMessage counted
  // below would otherwise be two.
  await send(page, " \n");
  await expect(composer(page)).toHaveValue(" \n");
  await composer(page).fill("こんにちは");
  await button(page, "送信").dblclick();
  await expect(text(page, "セーフティセンター")).toBeHidden();
  await expect(text(page, "初めまして！")).toBeHidden();
  await expect(ownMessages(page)).toContainText(["こんにちは"]);
  await expect(composer(page)).toHaveValue("");
  await expect.poll(() => stage.received("SendMessage")).toHaveLength(1);
  await expect.poll(stage.events).toEqual(expect.arrayContaining(["send_message", "send_message_by_woman"]));

  await button(page, "戻る").click();
  // With its first message the match has left this list, and the button leads over to the one with
  // conversations.
  await expect(rows(page)).toHaveCount(0);
  await button(page, "メッセージを確認する").click();
  await expect(listTab(page, "メッセージ")).toHaveAttribute("aria-selected", "true");
  await expect(rows(page).getByRole("img", { name: "返信済み" })).toBeVisible();
});

test("a refused text returns to the composer, and a picture is told as failed only when it has", async ({
  page,
  stage,
}) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  // The held refusal leaves time to see the text in the room already and to start on the next one.
  await stage.next("SendMessage", { error: { message: "いまは送信できません" }, hold: "send" });
  await send(page, "一通目");
  await expect(ownMessages(page)).toHaveCount(1);
  await composer(page).fill("続き");
  await stage.release("send");
  await answerAlert(page, "いまは送信できません");
  await expect(ownMessages(page)).toHaveCount(0);
  // The refused text goes in front of what was typed meanwhile, with a line break between them, so
  // neither is lost.
  await expect(composer(page)).toHaveValue("一通目\n続き");
  await button(page, "送信").click();
  await expect.poll(couple.storedTexts).toEqual(["一通目\n続き"]);

  await stage.next("upload", { status: 500 });
  await sendPicture(page);
  await answerAlert(page, "アップロードに失敗しました");
  // Here the upload arrives and only its answer is lost. No alert is answered this time: the
  // picture must turn up in the room and open.
  await stage.next("upload", { lost: true });
  await sendPicture(page);
  await button(page, "画像を拡大する").click();
  await expect(page.getByRole("img", { name: "メッセージの画像" })).toBeVisible();
  expect((await stage.received("upload")).at(-1)?.variables).toMatchObject({
    matchId: `${couple.matchId}`,
    width: 800,
  });
});

test("a text goes out although only the server knows that the token has run out", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  // The app is not told, so it sends with the old token first. One renewal must follow, and the
  // text is stored once.
  await stage.expireTokens(couple.me);
  await send(page, "書きかけの手紙");
  await expect.poll(couple.storedTexts).toEqual(["書きかけの手紙"]);
  expect(await stage.received("RefreshAccessToken")).toHaveLength(1);
});

test("a fault of the server in the renewal of the token costs neither the sign-in nor the letter", async ({
  page,
  stage,
}) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  await composer(page).fill("書きかけの手紙");
  await stage.expireTokens(couple.me);
  // The second answers the look whether the message has arrived.
  await stage.next("RefreshAccessToken", { status: 500, body: { message: "Internal Server Error" } });
  await stage.next("RefreshAccessToken", { error: { message: "Service Unavailable" } });
  await button(page, "送信").click();
  await answerAlert(page, "通信に失敗しました。");
  await expect(composer(page)).toHaveValue("書きかけの手紙");
  // Both prepared faults are used up by now. The sign-in has lasted, so this press can renew the
  // token and deliver the letter.
  await button(page, "送信").click();
  await expect.poll(couple.storedTexts).toEqual(["書きかけの手紙"]);
});

test("a picture goes out although only the server knows that the token has run out", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  await stage.expireTokens(couple.me);
  await sendPicture(page);
  // The last upload is what counts, since an earlier try may have been turned away for its token.
  await expect.poll(async () => (await stage.received("upload")).at(-1)?.outcome).toBe("ok");
  expect(await stage.received("RefreshAccessToken")).toHaveLength(1);
});

test("a text whose answer is lost stands in the room once", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  // The answer fails though the text is stored. As the messages can still be read, the app finds
  // it there and raises no alert.
  await stage.next("SendMessage", gatewayTimeout);
  await send(page, "届いた");
  await expect(text(page, "セーフティセンター")).toBeHidden();

  await stage.next("SendMessage", { lost: true });
  // Now the messages cannot be read either, so the app has no way to tell that the text arrived.
  // It says so and puts the text back into the composer.
  await stage.next("GetMessages", { network: true }, { times: 99 });
  await send(page, "これも届いた");
  await answerAlert(page, "通信に失敗しました。");
  await expect(composer(page)).toHaveValue("これも届いた");

  await stage.next("GetMessages", {}, { times: 0 });
  await leaveAndReturn(page);
  // Once the messages can be read again, the text is found among them and must leave the composer,
  // or it would be sent a second time.
  await expect(composer(page)).toHaveValue("");
  await expect(ownMessages(page)).toContainText(["これも届いた", "届いた"]);
  // The store lists the oldest first, the room the newest first, hence the reversed order.
  await expect.poll(() => couple.storedTexts()).toEqual(["届いた", "これも届いた"]);
});

test("a text outlasts a late reading and its room, but not its member", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await couple.iWrite("前の話");
  await enterRoom(page, stage, couple);
  await button(page, "戻る").click();
  await listTab(page, "メッセージ").click();

  // The two holds are taken in turn: old by the opening of the room, new by the reading that
  // follows the sending. With the one from entering the room that makes the three counted below.
  await stage.next("GetMessages", { hold: "old" });
  await stage.next("GetMessages", { hold: "new" });
  await rows(page).click();
  await send(page, "すぐ送る");
  await expect.poll(() => stage.received("GetMessages")).toHaveLength(3);
  // This reading was asked for before the text was sent, and its answer must not wipe the text
  // from the room.
  await answerLate(page, stage, "old", "GetMessages");
  await expect(ownMessages(page)).toContainText(["すぐ送る", "前の話"]);
  await couple.partnerWrites("返事");
  await stage.release("new");
  await leaveAndReturn(page);
  await expect(text(page, "返事")).toBeVisible();
  // すぐ送る and 前の話 make two; a third would mean that the text shown early was kept beside the stored
  // one.
  await expect(ownMessages(page)).toHaveCount(2);

  await stage.next("SendMessage", { error: { message: "いまは送信できません" }, hold: "send" });
  await send(page, "書きかけ");
  // The room is left before the refusal arrives. The alert must still appear, and the text must
  // wait in the composer for the member's return.
  await button(page, "戻る").click();
  await stage.release("send");
  await answerAlert(page, "いまは送信できません");
  await rows(page).click();
  await expect(composer(page)).toHaveValue("書きかけ");

  await logOut(page);
  // The partner signs in on the same phone and opens the same room, where the other member's
  // unsent text must not appear.
  await logInByPhone(page, (await stage.member(couple.partnerId)).phoneNumber!);
  await expect(tab(page, "やりとり")).toBeAttached();
  await openLink(page, `velmoria://message-room/${couple.matchId}`);
  await expect(composer(page)).toHaveValue("");
});

test("a first message after the limit is refused, and the countdown goes", async ({ page, stage }) => {
  // 23 hours 50 minutes have gone, so ten minutes are left and the timer starts just below 00:10.
  await enterRoom(page, stage, await addCouple(stage, { at: minutesAgo(23 * 60 + 50) }));
  await expect(page.getByRole("timer")).toHaveText(/^あと00:0\d$/);
  // A negative value lies ahead: the stage's time moves on by 15 minutes, five past the limit. The
  // page still counts down, so the refusal has to come from the server.
  await stage.settings({ now: minutesAgo(-15) });
  await send(page, "間に合う？");
  await answerAlert(page, "マッチングが解除されているため、送信できません");
  // Nothing has been written in this match after all, so the hint for a first message is back.
  await expect(text(page, "初めまして！")).toBeVisible();
  await expect(page.getByRole("timer")).toBeHidden();
});

test("a reply asks for a rating once the partner has written five times", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  // A first match of the last days would be an occasion of its own.
  const userHistory = { firstMatchedAt: minutesAgo(10 * 24 * 60) };
  await stage.changeMember(couple.me, { needsRequestAppReview: true, userHistory });
  for (const text of ["一", "二", "三", "四", "五"]) await couple.partnerWrites(text);
  await enterRoom(page, stage, couple);
  await send(page, "はい");
  await page.getByRole("radio", { name: "星2つ" }).click();
  await button(page, "あとで").click();
  // The trigger tells this occasion from the one after a first match, which would send FirstMatch.
  await expect
    .poll(() => stage.received("CreateAppReview"))
    .toMatchObject([{ variables: { appReviewCreateInput: { triggerEvent: "SeveralMessageExchange" } } }]);
});
