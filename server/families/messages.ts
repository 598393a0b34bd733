/*
 * Reads, sends and marks messages within one match. Reading and marking first resolve the match
 * through requireOwnMatch, while sending leaves the match id to writeMessage.
 */
import type * as Op from "~/api/generated";
import { messageView, requireOwnMatch } from "../world/meeting/matches";
import { markAsRead, writeMessage } from "../world/meeting/messages";
import { checkInput } from "../world/refusal";
import type { Family } from "./family";

export const messages: Family = {
  forMembers: {
    messages({ matchId }: Op.GetMessagesQueryVariables, visit) {
      const match = requireOwnMatch(visit, matchId, "Messages");
      // Reverses the stored order for the answer. Since map has already made a new array,
      // match.messages keeps its own order.
      return match.messages.map((message) => messageView(visit, match, message)).reverse();
    },
    sendMessage({ sendMessageInput: { matchId, type, body } }: Op.SendMessageMutationVariables, visit) {
      checkInput(type === "Text", "SendMessage");
      writeMessage(visit, matchId, { body });
      return true;
    },
    markMessagesAsRead({ input }: Op.MarkMessagesAsReadMutationVariables, visit) {
      const ids = new Set(input.messageIds);
      // Only messages of this match are looked through, so ids belonging to another match are
      // silently ignored.
      const seen = requireOwnMatch(visit, input.matchId, "MarkMessagesAsRead").messages.filter(({ id }) => ids.has(id));
      markAsRead(visit.world, visit.me, seen);
      return true;
    },
  },
};
