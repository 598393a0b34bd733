/*
 * Checks what a room shows, what it reports as read, and what it does when it cannot be read. The
 * partner's side is played through the stage while the page lies open, and the app takes up the
 * change when it is reopened, brought back or linked to again. Reports are compared as whole lists
 * or counts, so reading the same message twice would show.
 */
import { allAnswered } from "../stage/answers";
import { button, text } from "../stage/finding";
import { leaveAndReturn, openLink } from "../stage/phone";
import { answerAlert, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  addCouple,
  addMatch,
  composer,
  enterList,
  enterRoom,
  freeMan,
  ownMessages,
  receivedMessages,
  rows,
  woman,
} from "./steps";

test("new messages are reported as read once, and only by the room in front", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  // Turns each report into its number of message ids: [3, 1] means a first request with three ids
  // and a second with one.
  const reports = async () =>
    (await stage.received("MarkMessagesAsRead")).map(({ variables }) => Object(variables).input.messageIds.length);
  await couple.iWrite("こんにちは");
  await couple.readBy(couple.me);
  // These three unread texts make the 3 on the tab and in the row, and later the first report of
  // three ids.
  for (const text of ["一", "二", "三"]) await couple.partnerWrites(text);
  await enterList(page, stage, couple.me, "messaging");
  await expect(tab(page, "やりとり")).toContainText("3");
  await expect(rows(page)).toHaveText(/未返信三・.*3$/);

  await rows(page).click();
  await expect(receivedMessages(page)).toContainText(["三", "二", "一"]);
  await button(page, "戻る").click();
  await expect(tab(page, "やりとり")).toHaveText("やりとり");
  await expect(rows(page)).toHaveText(/・\d\d:\d\d$/);
  await rows(page).click();

  await couple.partnerWrites("四");
  // The link leads to the room that is already open. It must fetch 四 and report that one id, not
  // the earlier three again.
  await openLink(page, `velmoria://message-room/${couple.matchId}`);
  await expect(receivedMessages(page).first()).toContainText("四");
  await expect.poll(reports).toEqual([3, 1]);

  await allAnswered(page);
  await couple.partnerWrites("五");
  // Held back so that the profile can be opened over the room before 五 arrives in it.
  await stage.next("GetMessages", { hold: "messages" });
  await leaveAndReturn(page);
  await title(page, "たける").click();
  await stage.release("messages");
  // The room is covered by the profile, so the message is asked to be attached, not visible.
  await expect(page.getByTestId("ReceivedMessage").filter({ hasText: "五" })).toBeAttached();
  await expect(text(page, "基本情報")).toBeVisible();
  // Read after 五 has reached the room: a covered room must not have reported it. Going back adds
  // the third report, [3, 1, 1].
  expect(await reports()).toEqual([3, 1]);
  await button(page, "戻る").click();
  await expect.poll(reports).toEqual([3, 1, 1]);
});

test("a man without a plan neither sees nor reports the partner's messages, until he has one", async ({
  page,
  stage,
}) => {
  const { me, matchId, partnerId, partnerWrites } = await addCouple(stage, { me: freeMan });
  for (let count = 0; count < 3; count++) await addMatch(stage, me, { partner: woman });
  await partnerWrites("ひみつの話");
  // Text and picture together account for the two buttons counted in the room.
  await stage.pictureMessage({ matchId, userId: partnerId });
  await enterList(page, stage, me);
  await expect(text(page, "メッセージを待っているお相手が3名以上います！")).toBeVisible();
  await page.getByTestId("CloseButton").click();

  const row = rows(page).filter({ hasText: "メッセージが来ています" });
  await row.click();
  await expect(button(page, "メッセージをみる")).toHaveCount(2);
  // The text must be absent from the page's whole markup; hiding it by style would not do.
  expect(await page.content()).not.toContain("ひみつの話");
  await button(page, "メッセージを入力").click();
  await answerAlert(page, "お相手とのやりとりには、有料会員への変更が必要です", "今はやめる");
  await button(page, "ビデオ通話").click();
  await answerAlert(page, "通話を利用するには、有料会員への変更が必要です", "今はやめる");
  await button(page, "戻る").click();
  await expect(row).toHaveText(/3$/);

  await row.click();
  await button(page, "メッセージをみる").first().click();
  await answerAlert(page, "メッセージを開封するには、有料会員への変更が必要です", "変更する");
  await expect(button(page, "メッセージをみる")).toHaveCount(0);
  // The room has been opened twice by now, but with the messages still closed nothing counts as
  // read.
  expect(await stage.received("MarkMessagesAsRead")).toEqual([]);

  await openLink(page, `velmoria://message-room/${matchId}`);
  await expect(button(page, "メッセージをみる")).toHaveCount(2);
  // The plan changes on the server alone. The app learns of it on coming back, then shows the text
  // and reports it once.
  await stage.changeMember(me, { memberStatus: "Gold" });
  await leaveAndReturn(page);
  await expect(receivedMessages(page).filter({ hasText: "ひみつの話" })).toBeVisible();
  await expect.poll(() => stage.received("MarkMessagesAsRead")).toHaveLength(1);
});

test("read marks are offered to a member who lacks them, and shown to one who has them", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await couple.iWrite("読まれた");
  // Read between the two texts, so the first has a mark and the second has none.
  await couple.readBy(couple.partnerId);
  await couple.iWrite("まだ");
  await enterRoom(page, stage, couple);
  await button(page, /既読の確認について$/).click();
  await expect(text(page, "レディースプラン加入で")).toBeVisible();
  await page.getByTestId("CloseButton").click();
  await expect(ownMessages(page).filter({ hasText: "既読" })).toHaveCount(0);

  await stage.changeMember(couple.me, { memberStatus: "Ladies", featureFlags: { featureFlagLadiesPlan: true } });
  await leaveAndReturn(page);
  await expect(ownMessages(page).filter({ hasText: "既読" })).toContainText(["読まれた"]);
  await expect(button(page, /既読の確認について$/)).toBeHidden();
});

test("a room or a profile that cannot be read says so, and a partner who has left cannot be written to", async ({
  page,
  stage,
}) => {
  const couple = await addCouple(stage);
  // The failure must outlast the app's own repeats. Until a reading succeeds there is no composer,
  // and the entry with times: 0 makes the retry work.
  await stage.next("GetMessages", { status: 500 }, { times: 99 });
  await stage.enter(page, { member: couple.me, to: `/message-room/${couple.matchId}` });
  await expect(button(page, "再試行")).toBeVisible();
  await expect(composer(page)).toBeHidden();
  await stage.next("GetMessages", {}, { times: 0 });
  await button(page, "再試行").click();
  await expect(composer(page)).toBeEditable();

  await stage.next("OtherUser", { status: 500 });
  await title(page, "たける").click();
  await button(page, "再試行").click();
  await expect(text(page, "基本情報")).toBeVisible();

  // He leaves while his profile is in front, so the room has to find out when it is shown again.
  await stage.changeMember(couple.partnerId, { status: "Withdrawn" });
  await button(page, "戻る").click();
  await expect(text(page, "削除されたユーザーです")).toBeVisible();
  await expect(composer(page)).not.toBeEditable();
  await expect(button(page, "ビデオ通話")).toBeDisabled();

  await openLink(page, "velmoria://message-room/999999");
  await expect(text(page, "このやりとりは表示できません")).toBeVisible();
});

test("a long conversation draws only what is near, and leads back to its newest end", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  // Ids fall as the number in the text rises: 第0話 gets 900,000 and 第1999話 gets 898,001. The answer
  // therefore runs from the newest to the oldest, and 第0話 is the end the button returns to.
  const message = (id: number) => ({
    __typename: "Message",
    id: 900_000 - id,
    userId: couple.me,
    type: "Text",
    body: `第${id}話`,
    createdAt: new Date().toISOString(),
    toOnlyUserId: null,
    params: null,
    userReadAt: null,
    targetUserReadAt: null,
    resizedImage: null,
  });
  await stage.next("GetMessages", { answer: Array.from({ length: 2000 }, (_, id) => message(id)) }, { times: 99 });
  await enterRoom(page, stage, couple);
  // Goes up in two steps, since the thirty-first message need not be in the page before the
  // scrolling has drawn more.
  await ownMessages(page).nth(14).scrollIntoViewIfNeeded();
  await ownMessages(page).nth(30).scrollIntoViewIfNeeded();
  await button(page, "最新のメッセージへ").click();
  await expect(text(page, "第0話")).toBeInViewport();
  // Of 2000 messages fewer than 150 may be in the page, even after going up and back down.
  expect(await ownMessages(page).count()).toBeLessThan(150);

  // Holding the button for 900 ms makes this a long press, which opens the menu for copying.
  await text(page, "第0話").click({ delay: 900 });
  await expect(button(page, "テキストをコピー")).toBeVisible();
});
