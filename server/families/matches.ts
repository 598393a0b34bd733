import type * as Op from "~/api/generated";
import {
  acceptedMatchesOf,
  hasUserMessage,
  matchPage,
  matchView,
  opponentView,
  ownMatch,
  partnerOf,
} from "../world/meeting/matches";
import { viewOf } from "../world/members/views";
import { pageOf } from "../world/paging";
import type { Match } from "../world/records";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

const listOf =
  (belongs: (match: Match) => boolean) =>
  ({ input }: Op.AcceptedMatchesQueryVariables, visit: MemberVisit) =>
    matchPage(visit, acceptedMatchesOf(visit.world, visit.me).filter(belongs), input.page, opponentView);

export const matches: Family = {
  forMembers: {
    acceptedMatches: listOf(() => true),
    allAcceptedMatches: listOf(() => true),
    acceptedMatchesHavingUserMessage: listOf(hasUserMessage),
    acceptedTimeLimitedMatchesNotHavingUserMessage: listOf((match) => !hasUserMessage(match)),
    getMatchedUsersHavingMessage({ input }: Op.GetMatchedUsersHavingMessageQueryVariables, visit) {
      const { world, me } = visit;
      const { items, pageInfo } = pageOf(acceptedMatchesOf(world, me).filter(hasUserMessage), input.page);
      return { users: items.map((match) => viewOf(visit, partnerOf(world, match, me))), pageInfo };
    },

    matchWithOpponentUser({ matchId }: Op.MatchWithOpponentUserQueryVariables, visit) {
      const match = ownMatch(visit, matchId);
      return match && opponentView(visit, match);
    },
    getMatch({ matchId }: Op.GetMatchQueryVariables, visit) {
      const match = ownMatch(visit, matchId);
      return match && matchView(visit, match);
    },
  },
};
