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
import { doubtAbout, endDoubt, noteDoubt, takeOff } from "./ultraLikesInDoubt";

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

const certainPrices: { [Kind in LikeKind]?: number } = { HyperLike: costs.HYPER_LIKE, UltraLike: costs.ULTRA_LIKE };

/** Rejects unless the server has the like. Tells whether it was an earlier attempt that had arrived. */
export async function sendLikeOnce(client: Client, { targetUserId, kind, send }: Like) {
  const read = () => readStanding(client, targetUserId, kind);
  const isRepeatable = kind === "UltraLike";
  const startedAt = Date.now();

  const outcome = await sendOnce({
    name: `${kind} to ${targetUserId}`,
    isInDoubt: isRepeatable && !!(await doubtAbout(targetUserId)),
    async send() {
      if (isRepeatable) await noteDoubt(targetUserId, await read());
      return send();
    },
    async hasArrived() {
      if (!isRepeatable) return (await read()).hasLike;
      const before = await doubtAbout(targetUserId);
      if (!before) return false; // It has not even gone out.
      const now = await read();
      return before.hasLike ? before.tickets - now.tickets >= costs.ULTRA_LIKE : now.hasLike;
    },
  });
  if (isRepeatable && outcome.kind !== "unclear") await endDoubt(targetUserId);
  if (outcome.kind !== "done") throw outcome.error;

  const price = certainPrices[kind];
  if (price && !outcome.wasEarlier) await takeOff(price, startedAt);
  return !!outcome.wasEarlier;
}
