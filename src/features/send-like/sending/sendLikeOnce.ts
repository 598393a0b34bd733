import {
  CurrentTicketDocument,
  type CurrentTicketQuery,
  OtherUserDocument,
  type OtherUserQuery,
} from "~/api/generated";
import { sendOnce } from "~/core/requests/sendOnce";
import { type Client, readAfterChange } from "~/member/current/serverReads";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { combineApproaches, type LikeKind } from "../model/approachTypes";

export type Like = { targetUserId: number; kind: LikeKind; send(): Promise<unknown> };

async function readStanding(client: Client, userId: number, kind: LikeKind) {
  const [{ otherUser }, { currentTicket }] = await Promise.all([
    readAfterChange<OtherUserQuery>(client, OtherUserDocument, { input: { userId } }),
    readAfterChange<CurrentTicketQuery>(client, CurrentTicketDocument),
  ]);
  const { isMatched, approachStatus } = otherUser;
  return {
    hasLike: isMatched || combineApproaches(approachStatus, kind) === approachStatus,
    tickets: currentTicket?.totalTicket ?? 0,
  };
}

/** Rejects unless the server has the like. Tells whether it was an earlier attempt that had arrived. */
export async function sendLikeOnce(client: Client, { targetUserId, kind, send }: Like) {
  const read = () => readStanding(client, targetUserId, kind);
  // The server refuses to repeat any grade but this one, whose second like only the balance shows.
  const before = kind === "UltraLike" ? await read() : undefined;
  const outcome = await sendOnce({
    name: `${kind} to ${targetUserId}`,
    send,
    async hasArrived() {
      const now = await read();
      return before?.hasLike ? before.tickets - now.tickets >= costs.ULTRA_LIKE : now.hasLike;
    },
  });
  if (outcome.kind !== "done") throw outcome.error;
  return !!outcome.wasEarlier;
}
