/*
 * Checks which members, likes, cards and messages a member gets to see, and in what order. State
 * is changed through the stage and then read again through a phone, so every comparison is between
 * two answers of the server or against known ids. Counters are compared with the lists they belong
 * to. searchAll and likersOf turn the answers into plain lists for this.
 */
import * as Op from "~/api/generated";
import type { Answer } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { phoneOf } from "./phone";

type Phone = Awaited<ReturnType<typeof phoneOf>>;
type Listed = { id: number; age: number; gender: string; profile: { residencePrefecture: string } };

const firstPage = { input: { page: 1 } };
const idsOf = (records: { id: number }[]) => records.map(({ id }) => id);
const countsOf = async (phone: Phone) => (await phone.ask(Op.UnreadCountDocument)).data.getUnreadCount;

async function likersOf(phone: Phone): Promise<number[]> {
  const { data } = await phone.ask(Op.PaginatedApproachingMatchesDocument, { input: {} });
  return data.paginatedApproachingMatches.matches.map((match: { userId: number }) => match.userId);
}

/**
 * Follows the cursor from null until the server reports no further page. betweenPages runs after
 * each page, the last one included, and gets everything found so far.
 */
async function searchAll(phone: Phone, betweenPages?: (found: Listed[]) => Promise<unknown>) {
  const found: Listed[] = [];
  for (let cursor: string | null = null, hasNextPage = true; hasNextPage;) {
    // The annotation is needed: cursor feeds this call and is assigned from its answer, so the
    // type could not be inferred without going in a circle.
    const { data }: Answer = await phone.ask(Op.SearchUsersDocument, { input: { cursor } });
    const { users, pageInfo } = data.searchUsers;
    found.push(...users);
    // The parentheses make this an assignment; a statement opening with a brace would be read as a
    // block.
    ({ endCursor: cursor, hasNextPage } = pageInfo);
    await betweenPages?.(found);
  }
  return found;
}

test("the search follows the saved condition, and paging loses and repeats nobody", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  const everybody = await searchAll(yuto);
  expect(everybody.length).toBeGreaterThan(80);
  expect(everybody.filter(({ gender }) => gender !== "Woman")).toEqual([]);

  // After each page the last member found leaves, the very one the next page continues from.
  // Everybody leaves only after being listed, so the result must equal the undisturbed run.
  const whileMembersLeave = await searchAll(yuto, (found) =>
    stage.changeMember(found.at(-1)!.id, { status: "Withdrawn" }),
  );
  expect(idsOf(whileMembersLeave)).toEqual(idsOf(everybody));

  // Searched anew, because the members who left above are missing from now on.
  const remaining = await searchAll(yuto);
  const searchCondition = { ageFrom: 25, ageTo: 30, residencePrefectures: [Op.Prefecture.Tokyo] };
  // The condition is saved with the member; the search itself sends nothing but the cursor.
  await stage.changeMember(1, { userSettingPreference: { searchCondition } });
  const wanted = remaining.filter(
    ({ age, profile }) => age >= 25 && age <= 30 && profile.residencePrefecture === "Tokyo",
  );
  // Two empty lists would be equal as well, so the comparison below needs somebody in it.
  expect(wanted).not.toEqual([]);
  expect(idsOf(await searchAll(yuto))).toEqual(idsOf(wanted));
});

test("the likes received and their counter follow a block, a break and the filter", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  expect(await likersOf(yuto)).toEqual([2, 112, 110, 108, 106]);

  // Each step removes one liker: 112 blocks, 110 takes a break, and 108 turns 60 just above the
  // filter's limit of 59. That leaves 2 and 106, and the counter has to agree.
  await stage.act(112, "BlockUser", { targetUserId: 1 });
  await stage.changeMember(110, { status: "Suspend" });
  await stage.changeMember(108, { age: 60 });
  await stage.changeMember(1, { userSettingPreference: { approachFilterCondition: { ageFrom: 0, ageTo: 59 } } });
  expect(await likersOf(yuto)).toEqual([2, 106]);
  expect((await countsOf(yuto)).approachedCount).toBe(2);
});

test("the day's cards are chosen once, until midnight in Japan", async ({ stage }) => {
  const cardsAt = async (now: string) => {
    await stage.settings({ now });
    const yuto = await phoneOf(stage, 1);
    // Read before the cards are asked for, since asking is what chooses them: 0 on a new day, 10
    // once they have been chosen.
    const before = (await countsOf(yuto)).pickupCount;
    const cards = (await yuto.ask(Op.SelectPickupUsersDocument)).data.selectPickupUsers.unSwipedEnablePickupUsers;
    return { before, members: idsOf(cards.map((card: { targetUser: Listed }) => card.targetUser)) };
  };

  const morning = await cardsAt("2030-05-01T00:10:00+09:00");
  expect(await cardsAt("2030-05-01T23:50:00+09:00")).toEqual({ before: 10, members: morning.members });
  // In UTC the three moments are 30 April 15:10, 1 May 14:50 and 1 May 15:10. A day counted in UTC
  // would change the cards between the first two and keep them between the last two, the reverse
  // of what is expected.
  const nextDay = await cardsAt("2030-05-02T00:10:00+09:00");
  expect(nextDay.before).toBe(0);
  expect(nextDay.members).not.toEqual(morning.members);
});

test("only its two members read a match's messages, and a partner who left is inactive", async ({ stage }) => {
  const [yuto, mio] = [await phoneOf(stage, 1), await phoneOf(stage, 2)];
  const { data } = await yuto.ask(Op.AcceptedMatchesHavingUserMessageDocument, firstPage);
  const [{ id: matchId, opponentUserId, unreadMessageCount }] = data.acceptedMatchesHavingUserMessage.matches;

  // Newest first: the partner's message is the one still unread, and the member's own one before
  // it has been read by the partner.
  const [newest, own] = (await yuto.ask(Op.GetMessagesDocument, { matchId })).data.messages;
  expect(unreadMessageCount).toBe(1);
  expect(newest).toMatchObject({ userId: opponentUserId, userReadAt: null, targetUserReadAt: null });
  expect(own).toMatchObject({ userId: 1, targetUserReadAt: expect.any(String) });

  // Mio belongs to another pair. The messages are refused with a text, while the match itself just
  // comes back as null.
  expect(await mio.refusalOf(Op.GetMessagesDocument, { matchId })).toBe("このやりとりは表示できません");
  expect((await mio.ask(Op.MatchWithOpponentUserDocument, { matchId })).data.matchWithOpponentUser).toBeNull();

  await stage.changeMember(opponentUserId, { status: "Withdrawn" });
  const { matchWithOpponentUser } = (await yuto.ask(Op.MatchWithOpponentUserDocument, { matchId })).data;
  expect(matchWithOpponentUser).toMatchObject({ isInactive: true, timeLimitStatus: "Unlimited" });
});
