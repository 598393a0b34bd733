// Two members who have matched, and how a walk finds its way about their list and room.
import type { Page } from "@playwright/test";
import type { StagedMatch } from "../../server/control/matches";
import type { MemberChange } from "../../server/control/memberRecord";
import { addQuietMember } from "../stage/entering";
import { button, field } from "../stage/finding";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

/**
 * `satisfies` checks these records against MemberChange but keeps their literal types. The objects
 * are shared by the walks, so spread them into a new one, as `paidMan` does, rather than change
 * them.
 */
export const woman = { gender: "Woman", profile: { nickname: "さくら" } } satisfies MemberChange;
export const freeMan = { gender: "Man", profile: { nickname: "たける" } } satisfies MemberChange;
export const paidMan = { ...freeMan, memberStatus: "Gold" } satisfies MemberChange;

/**
 * Counts back from the clock of the test process, not that of the page: 90 at 12:00Z gives 10:30Z
 * the same day.
 */
export const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

type Match = Pick<StagedMatch, "at" | "approachType"> & { partner?: MemberChange };

/** `me` has liked first. */
export async function addMatch(stage: Stage, me: number, { partner = paidMan, ...match }: Match = {}) {
  // The partner has to exist first, because the match is made with the id that comes back.
  const partnerId = await addQuietMember(stage, partner);
  const { id: matchId } = await stage.match({ userId: me, targetUserId: partnerId, ...match });
  // Takes the sender first and the text later, so that one function serves as both `iWrite` and
  // `partnerWrites`.
  const write = (as: number) => (body: string) =>
    stage.act(as, "SendMessage", { sendMessageInput: { matchId, type: "Text", body } });

  // Marks just the messages that GetMessages returns to this reader, so write them before calling
  // it.
  async function readBy(reader: number) {
    const { messages } = (await stage.act(reader, "GetMessages", { matchId })).data;
    const messageIds = messages.map(({ id }: { id: number }) => id);
    await stage.act(reader, "MarkMessagesAsRead", { input: { matchId, messageIds } });
  }

  // What the server holds of `me`'s own texts, in the reverse of the order it answers in. The
  // empty array makes flatMap drop the partner's messages.
  async function storedTexts(): Promise<string[]> {
    const { messages } = (await stage.act(me, "GetMessages", { matchId })).data;
    return messages
      .flatMap(({ userId, body }: { userId: number; body: string }) => (userId === me ? body : []))
      .reverse();
  }

  return { me, partnerId, matchId, iWrite: write(me), partnerWrites: write(partnerId), readBy, storedTexts };
}

export async function addCouple(stage: Stage, { me = woman, ...match }: Match & { me?: MemberChange } = {}) {
  // A man gets a woman and any other `me` gets the paid man. A `partner` given by the caller still
  // wins, since `match` is spread after this one.
  const partner = me.gender === "Man" ? woman : paidMan;
  return addMatch(stage, await addQuietMember(stage, me), { partner, ...match });
}

export async function enterRoom(page: Page, stage: Stage, { me, matchId }: { me: number; matchId: number }) {
  await stage.enter(page, { member: me, to: `/message-room/${matchId}` });
  // Waits for a message of either side, so the match needs at least one: an empty room would time
  // out here.
  await expect(page.getByTestId(/^(Own|Received)Message$/).first()).toBeVisible();
}

export const enterList = (page: Page, stage: Stage, member: number, tab: "matching" | "messaging" = "matching") =>
  stage.enter(page, { member, to: `/message-list/${tab}` });

export const listTab = (page: Page, name: "マッチング" | "メッセージ") => page.getByRole("tab", { name });

export const composer = (page: Page) => field(page, "メッセージ");

/** Newest first, as they stand in the page. */
export const ownMessages = (page: Page) => page.getByTestId("OwnMessage").filter({ visible: true });
export const receivedMessages = (page: Page) => page.getByTestId("ReceivedMessage").filter({ visible: true });

/** Of the top tab in view. The other one stands in the page too, hidden from roles. */
export const rows = (page: Page) => page.getByRole("button", { name: /\d+歳/ });

export async function send(page: Page, text: string) {
  // `fill` replaces whatever draft stood in the field. The function returns after the press,
  // without waiting for the message to appear.
  await composer(page).fill(text);
  await button(page, "送信").click();
}
