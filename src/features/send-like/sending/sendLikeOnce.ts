/*
 * Sends one like through `sendOnce` and supplies the means to find out whether it arrived when the
 * answer does not tell. For most kinds the member's status is proof enough. An ultra like can be
 * repeated, so its state beforehand is stored on the device and compared with the ticket history.
 */
import {
  OtherUserDocument,
  type OtherUserQuery,
  TicketHistoryDocument,
  type TicketHistoryQuery,
} from "~/api/generated";
import { sendOnce } from "~/core/requests/sendOnce";
import { type Client, readAfterChange } from "~/member/current/serverReads";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { combineApproaches, type LikeKind } from "../model/approachTypes";
import { doubtAbout, endDoubt, hasArrivedSince, noteDoubt } from "./ultraLikesInDoubt";

export type Like = { targetUserId: number; kind: LikeKind; send(): Promise<unknown> };

async function readHasLike(client: Client, userId: number, kind: LikeKind) {
  const { otherUser } = await readAfterChange<OtherUserQuery>(client, OtherUserDocument, { input: { userId } });
  const { isMatched, approachStatus } = otherUser;
  // The like is there if adding it changes nothing: `SuperLike` plus `NormalLike` stays
  // `SuperLike`, but plus `HyperLike` it becomes `HyperLike`.
  return isMatched || combineApproaches(approachStatus, kind) === approachStatus;
}

/** The ids of the latest charges for an ultra like. */
async function readCharges(client: Client) {
  const input = { page: 1 };
  const { ticketHistories } = await readAfterChange<TicketHistoryQuery>(client, TicketHistoryDocument, { input });
  // One charge may draw on bonus and purchased tickets, so their sum is compared, whatever its
  // sign.
  const charges = ticketHistories.histories.filter(
    ({ type, changeValueOfBonus, changeValueOfPurchase }) =>
      type === "GetTicketItem" && Math.abs(changeValueOfBonus + changeValueOfPurchase) === costs.ULTRA_LIKE,
  );
  return charges.map(({ id }) => id);
}

/** Rejects unless the server has the like. Tells whether it was an earlier attempt that had arrived. */
export async function sendLikeOnce(client: Client, { targetUserId, kind, send }: Like) {
  const isRepeatable = kind === "UltraLike";
  const readLike = () => readHasLike(client, targetUserId, kind);
  async function readStanding() {
    const [hasLike, charges] = await Promise.all([readLike(), readCharges(client)]);
    return { hasLike, charges };
  }

  const outcome = await sendOnce({
    name: `${kind} to ${targetUserId}`,
    isInDoubt: isRepeatable && !!(await doubtAbout(targetUserId)),
    async send() {
      // Must be stored before the request leaves, or a lost answer would leave nothing to compare
      // with.
      if (isRepeatable) await noteDoubt(targetUserId, await readStanding());
      return send();
    },
    async hasArrived() {
      if (!isRepeatable) return readLike();
      const before = await doubtAbout(targetUserId);
      // Without one, it has not even gone out.
      return !!before && hasArrivedSince(before, await readStanding());
    },
  });
  const wasEarlier = outcome.kind === "done" && !!outcome.wasEarlier;
  // An unclear outcome keeps its doubt for the next attempt. A fresh charge raises
  // `chargesOfOthers` in the other doubts, say from 0 to 1, so that its row is not taken for
  // theirs.
  if (isRepeatable && outcome.kind !== "unclear") await endDoubt(targetUserId, outcome.kind === "done" && !wasEarlier);
  if (outcome.kind !== "done") throw outcome.error;
  return wasEarlier;
}
