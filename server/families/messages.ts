import type * as Op from "~/api/generated";
import { messageView, ownMatch } from "../world/meeting/matches";
import { refusal } from "../world/refusal";
import type { Family } from "./family";

export const messages: Family = {
  forMembers: {
    messages({ matchId }: Op.GetMessagesQueryVariables, visit) {
      const match = ownMatch(visit, matchId);
      if (!match) throw refusal("MessagesUsecaseError:NotFound", "このやりとりは表示できません");
      return match.messages.map((message) => messageView(visit, match, message)).reverse();
    },
  },
};
