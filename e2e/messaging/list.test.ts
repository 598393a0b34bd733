/*
 * Covers the two lists of matches, those still counting down and those with conversations,
 * together with what is reached from them: rematches, favourites, nicknames, the template and the
 * partner's profile. Couples and texts are made on the stage first, then the page enters and the
 * tests disturb single answers by failing, losing or holding them. Prepared answers are taken up
 * by the next fitting request, so the place of each stage.next before the click it is meant for is
 * essential.
 */
import { allAnswered, answerLate } from "../stage/answers";
import { addQuietMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { act } from "../stage/members";
import { leaveApp, returnToApp } from "../stage/phone";
import { answerAlert, chooseInMenu, overlay, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  addCouple,
  addMatch,
  composer,
  enterList,
  enterRoom,
  freeMan,
  minutesAgo,
  paidMan,
  rows,
  woman,
} from "./steps";

/**
 * A match of 25 hours ago is an hour past its day, and three tickets pay for exactly one rematch.
 * Being a function, it reckons the time anew for each test.
 */
const released = () => ({ me: { ...paidMan, bonusTicket: 3 }, at: minutesAgo(25 * 60) });

test("a rematch costs three tickets once, and gives another day", async ({ page, stage }) => {
  const { me } = await addCouple(stage, released());
  // Made an hour older than the first couple, so that it takes the last row and the first row
  // stays the one named in the question.
  await addMatch(stage, me, { partner: { gender: "Woman" }, at: minutesAgo(26 * 60) });
  await enterList(page, stage, me);
  await rows(page).first().click();
  await expect(text(page, "さくらさんと 再マッチングしますか?")).toBeVisible();
  // The second click must not cost anything: the tickets go from 3 to 0 and one ReMatch is counted
  // at the end.
  await button(page, "再マッチング").dblclick();
  await expect(rows(page).first()).toContainText(/さくら.*あと23時間/);
  expect((await stage.member(me)).totalTicket).toBe(0);

  // With no ticket left the same button leads away from the list, and no second ReMatch goes out.
  await rows(page).last().click();
  await button(page, "再マッチング").click();
  await expect(rows(page)).toHaveCount(0);
  expect(await stage.received("ReMatch")).toHaveLength(1);
});

test("a rematch whose answer is lost is not offered again", async ({ page, stage }) => {
  await enterList(page, stage, (await addCouple(stage, released())).me);
  // The server carries the rematch out and just its answer goes missing, so after the alert the
  // row must show the new day instead of the offer.
  await stage.next("ReMatch", { lost: true });
  await rows(page).click();
  await button(page, "再マッチング").click();
  await answerAlert(page, "エラーが発生しました");
  await expect(rows(page)).toContainText("あと23時間");
  await expect(overlay(page)).toHaveCount(0);
});

test("the room's favourite and nickname show in the list, and a refused pin falls back", async ({ page, stage }) => {
  const older = await addCouple(stage);
  await older.iWrite("古い話");
  await (await addMatch(stage, older.me)).iWrite("新しい話");
  await enterList(page, stage, older.me, "messaging");
  await rows(page).last().click();
  await chooseInMenu(page, "お気に入りに追加する");
  await chooseInMenu(page, "ニックネームを編集する");
  const field = page.getByRole("textbox", { name: "ニックネーム" });
  // Eleven letters are typed and the field keeps ten: abcdefghijk becomes abcdefghij.
  await field.pressSequentially("abcdefghijk");
  // The refusal must leave the typed name in the field, as the second save sends it without typing
  // it again.
  await stage.next("UpdateMatchUserNickname", { error: { message: "no" } });
  await page.getByRole("link", { name: "保存" }).click();
  await answerAlert(page, "エラーが発生しました");
  await expect(field).toHaveValue("abcdefghij");
  await page.getByRole("link", { name: "保存" }).click();
  await expect(title(page, "abcdefghij")).toBeVisible();
  await button(page, "戻る").click();
  await expect(rows(page)).toContainText([/abcdefghij.*古い話/, "新しい話"]);

  // This unpinning is going to be refused, but its answer waits. The older row moves down at once,
  // is pinned again meanwhile, and has to be on top when the refusal has come in.
  await stage.next("ToggleFavoriteMatch", { error: { message: "no" }, hold: "pin" });
  await button(page, "ピン留めを外す").click();
  await expect(rows(page)).toContainText(["新しい話", "古い話"]);
  await button(page, "ピン留めする").last().click();
  await stage.release("pin");
  await expect(rows(page)).toContainText(["古い話", "新しい話"]);
  await expect.poll(() => stage.received("ToggleFavoriteMatch")).toHaveLength(2);
});

test("a late answer of the list undoes neither the favourite nor the nickname of the room", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await couple.iWrite("古い話");
  await enterList(page, stage, couple.me, "messaging");
  await rows(page).click();
  // Holds the reading that going back sets off. It was asked for before the favourite and the
  // nickname were changed, and its answer comes after both.
  await stage.next("AcceptedMatchesHavingUserMessage", { hold: "list" });
  await button(page, "戻る").click();
  await rows(page).click();
  await chooseInMenu(page, "お気に入りに追加する");
  await chooseInMenu(page, "ニックネームを編集する");
  await page.getByRole("textbox", { name: "ニックネーム" }).fill("あだ名");
  await page.getByRole("link", { name: "保存" }).click();
  await expect(title(page, "あだ名")).toBeVisible();

  await answerLate(page, stage, "list", "AcceptedMatchesHavingUserMessage");
  // The menu offers removal only if the favourite has survived the late answer.
  await chooseInMenu(page, "お気に入りから削除する");
  await expect(title(page, "あだ名")).toBeVisible();
});

test("a list that cannot be read is not called empty, and a long one comes in pages", async ({ page, stage }) => {
  const me = await addQuietMember(stage, woman);
  // The newest conversation comes first, so 第0話 ends up last of 22 and lies on the second page.
  for (let count = 0; count < 22; count++) await (await addMatch(stage, me)).iWrite(`第${count}話`);
  // Failing 99 times covers the app's own repeats as well; the entry with times: 0 further down
  // lifts this again.
  await stage.next("AcceptedMatchesHavingUserMessage", { status: 500 }, { times: 99 });
  await enterList(page, stage, me, "messaging");
  await expect(button(page, "再試行")).toBeVisible();
  await expect(text(page, "やりとりしているメッセージはありません")).toBeHidden();
  await stage.next("AcceptedMatchesHavingUserMessage", {}, { times: 0 });
  // Only the request for page 2 fails, so the first retry brings the first page and the second one
  // the rest.
  await stage.next("AcceptedMatchesHavingUserMessage", { network: true }, { variables: { input: { page: 2 } } });
  await button(page, "再試行").click();
  // Counted from zero, row 19 is the twentieth; reaching it asks for the next page.
  await rows(page).nth(19).scrollIntoViewIfNeeded();
  await button(page, "再試行").click();
  await expect(rows(page).last()).toContainText("第0話");
});

test("who has blocked a member is gone from the end of a long list after an hour away", async ({ page, stage }) => {
  // Written to before the other 21, this match stands at the very end, beyond the first page.
  // Renewing the first page alone would leave it there.
  const gone = await addCouple(stage);
  await gone.iWrite("最初の話");
  for (let count = 0; count < 21; count++) await (await addMatch(stage, gone.me)).iWrite("次の話");
  await enterList(page, stage, gone.me, "messaging");
  await rows(page).nth(19).scrollIntoViewIfNeeded();
  await expect(rows(page).last()).toContainText("最初の話");
  await allAnswered(page);

  await leaveApp(page);
  await act(stage, gone.partnerId, "BlockUser", { targetUserId: gone.me });
  // 3,600,000 ms is one hour, set while the app is away so that it finds its list old on
  // returning.
  await page.clock.setSystemTime(Date.now() + 3_600_000);
  await returnToApp(page);
  await expect(text(page, "最初の話")).toHaveCount(0);
  await expect(rows(page).first()).toContainText("次の話");
});

test("the template is explained once, edited behind a question, and fills the composer", async ({ page, stage }) => {
  await enterRoom(page, stage, await addCouple(stage, { me: paidMan }));
  await expect(text(page, "テンプレートをタップして")).toBeVisible();
  await button(page, "テンプレートを編集").click();
  const save = page.getByRole("link", { name: "保存" });
  await expect(save).toBeDisabled();
  await page.getByRole("textbox", { name: "メッセージテンプレート" }).fill("はじめまして");
  await button(page, "閉じる").click();
  // Cancelling keeps the editor open with its text, which is saved below without being typed
  // again.
  await answerAlert(page, "メッセージテンプレートの編集を終了しますか？", "キャンセル");
  // A CurrentUser still on its way would take the first of the three answers queued below and
  // shift the others.
  await allAnswered(page);
  await stage.next("UpdateUserSetting", { lost: true });
  // The setting is stored but its answer is lost, and the readings then fail, succeed and fail.
  // The first save may end in an alert; the second must be enough.
  for (const then of [{ status: 500 }, {}, { status: 500 }]) await stage.next("CurrentUser", then);
  await save.click();
  await answerAlert(page, "エラーが発生しました");
  await save.click();

  // Even a blank in the composer brings up the question, and the template replaces it: the value
  // is はじめまして without a space before it.
  await composer(page).fill(" ");
  await button(page, "はじめまして").click();
  await answerAlert(page, "メッセージテンプレートを適用しますか？", "適用");
  await expect(composer(page)).toHaveValue("はじめまして");
  await expect.poll(() => stage.received("UpdateUserHistory")).toHaveLength(1);
});

test("a partner's profile offers the plan to a man who has none", async ({ page, stage }) => {
  const couple = await addCouple(stage, { me: freeMan });
  await couple.partnerWrites("こんにちは");
  await enterList(page, stage, couple.me);
  // These messages are not released in this test, so what the profile says about the waiting
  // partner cannot depend on them.
  await stage.next("GetMessages", { hold: "messages" });
  await button(page, "プロフィールを見る").click();
  await expect(text(page, "さくらさんがあなたの返信を待っています！")).toBeVisible();
  await button(page, "プランを確認する").click();
  await expect(text(page, "基本情報")).toBeHidden();
});
