/*
 * Checks a match from both of its sides and over its time limit. addCouple sets up the pair, and
 * each operation is then sent under the id of one member, so what one side does can be read from
 * the other.
 */
import { addCouple, minutesAgo } from "../messaging/steps";
import { expect, test } from "../stage/walk";

const firstPage = { input: { page: 1 } };

test("each side of a match has its own list, pin and nickname, and either's message ends the limit", async ({
  stage,
}) => {
  const { me, partnerId, matchId, iWrite } = await addCouple(stage);
  await iWrite("こんにちは");
  await stage.act(me, "ToggleFavoriteMatch", { matchId });
  await stage.act(me, "UpdateMatchUserNickname", { input: { matchId, userId: me, nickname: "たっくん" } });

  const mine = (await stage.act(me, "AcceptedMatchesHavingUserMessage", firstPage)).data;
  // The partner has written nothing, so the match is in the other list here, without the pin and
  // nickname set above but with the limit lifted.
  const his = (await stage.act(partnerId, "AcceptedTimeLimitedMatchesNotHavingUserMessage", firstPage)).data;
  expect(mine.acceptedMatchesHavingUserMessage.matches).toMatchObject([
    { isFavorited: true, assignedNickname: "たっくん" },
  ]);
  expect(his.acceptedTimeLimitedMatchesNotHavingUserMessage.matches).toMatchObject([
    { isFavorited: false, assignedNickname: null, timeLimitStatus: "Unlimited", unreadMessageCount: 2 },
  ]);
});

test("a match whose time is over counts nothing until it is renewed, a live one is not renewed, and only its members with paid content may call", async ({
  stage,
}) => {
  // 25 hours ago, which puts the match past its time limit from the start.
  const { me, partnerId, matchId } = await addCouple(stage, { partner: { gender: "Man" }, at: minutesAgo(25 * 60) });
  const isRefused = async (as: number, operation: string) => !!(await stage.act(as, operation, { matchId })).errors;
  const unreadMessages = async () => (await stage.member(me)).unreadCount.messageCount;
  expect(await unreadMessages()).toBe(0);
  // The awaits run one after the other: the first renewal revives the match, and the second is
  // refused because it is now live. The message that did not count before counts again.
  expect([await isRefused(me, "ReMatch"), await isRefused(me, "ReMatch")]).toEqual([false, true]);
  expect(await unreadMessages()).toBe(1);
  expect((await stage.member(me)).totalTicket).toBe(17);

  // The three are the member, the partner and an outsider; only the first gets a token.
  const callers = [me, partnerId, 2].map((as) => isRefused(as, "GenerateVideoCallToken"));
  expect(await Promise.all(callers)).toEqual([false, true, true]);
});
