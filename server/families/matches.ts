/*
 * Serves the accepted matches of a member as filtered lists, single lookups and the changes a
 * member can make to one match. The lists share one path: a predicate selects among the accepted
 * matches, then the result is paged and turned into views. Lookups pass on an empty result when
 * the match is not found, while mutations go through requireOwnMatch under their operation's name
 * before they touch anything. Favourites and nicknames are kept in the member's own notes on the
 * match, whereas a rematch changes the match itself.
 */
import type * as Op from "~/api/generated";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import {
  acceptedMatchesOf,
  hasWrittenIn,
  matchPage,
  matchView,
  notesOf,
  opponentView,
  ownMatch,
  partnerOf,
  requireOwnMatch,
  timeLimitStatusOf,
} from "../world/meeting/matches";
import { isReachable } from "../world/meeting/relations";
import type { Member } from "../world/members/member";
import { viewOf } from "../world/members/views";
import { pageOf } from "../world/paging";
import type { Match } from "../world/records";
import { checkInput, refusal } from "../world/refusal";
import { chargeTickets } from "../world/tickets";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

/**
 * Compared with the string's length, which counts UTF-16 units, so many emoji use up two or more
 * of the ten.
 */
const longestNickname = 10;

/**
 * Receives the member as well, because whether somebody has written depends on whose side of the
 * match is asked about.
 */
type Belongs = (match: Match, me: Member) => boolean;

const matchesWhere = ({ world, me }: MemberVisit, belongs: Belongs) =>
  acceptedMatchesOf(world, me).filter((match) => belongs(match, me));

/**
 * Builds a resolver from a predicate. Filtering happens before paging, so page sizes and pageInfo
 * refer to the filtered list.
 */
const listOf =
  (belongs: Belongs) =>
  ({ input }: Op.AcceptedMatchesQueryVariables, visit: MemberVisit) =>
    matchPage(visit, matchesWhere(visit, belongs), input.page, opponentView);

export const matches: Family = {
  forMembers: {
    acceptedMatches: listOf(() => true),
    // The list from which a partner is reported: a block must not hide anybody from it.
    allAcceptedMatches: ({ input }: Op.AllAcceptedMatchesQueryVariables, visit) =>
      matchPage(visit, acceptedMatchesOf(visit.world, visit.me, { withBlocked: true }), input.page, opponentView),
    acceptedMatchesHavingUserMessage: listOf(hasWrittenIn),
    acceptedTimeLimitedMatchesNotHavingUserMessage: listOf((match, me) => !hasWrittenIn(match, me)),
    getMatchedUsersHavingMessage({ input }: Op.GetMatchedUsersHavingMessageQueryVariables, visit) {
      const { world, me } = visit;
      // Pages over matches and only then looks up the partners, so views are built just for the
      // page being returned and pageInfo still describes the matches.
      const { items, pageInfo } = pageOf(matchesWhere(visit, hasWrittenIn), input.page);
      return { users: items.map((match) => viewOf(visit, partnerOf(world, match, me))), pageInfo };
    },

    matchWithOpponentUser({ matchId }: Op.MatchWithOpponentUserQueryVariables, visit) {
      const match = ownMatch(visit, matchId);
      // When ownMatch finds nothing, its empty result becomes the answer and no view is built.
      return match && opponentView(visit, match);
    },
    getMatch({ matchId }: Op.GetMatchQueryVariables, visit) {
      const match = ownMatch(visit, matchId);
      return match && matchView(visit, match);
    },

    toggleFavoriteMatch({ matchId }: Op.ToggleFavoriteMatchMutationVariables, visit) {
      // The flag is flipped on the object notesOf returns, so that object has to be the stored one
      // and not a copy.
      const notes = notesOf(requireOwnMatch(visit, matchId, "ToggleFavoriteMatch"), visit.me);
      notes.isFavorited = !notes.isFavorited;
      return true;
    },
    updateMatchUserNickname({ input }: Op.UpdateMatchUserNicknameMutationVariables, visit) {
      const match = requireOwnMatch(visit, input.matchId, "UpdateMatchUserNickname");
      // The userId must be the caller's own, since the nickname goes into the caller's notes. Ten
      // units pass, eleven are refused.
      checkInput(input.userId === visit.me.id && input.nickname.length <= longestNickname, "UpdateMatchUserNickname");
      // An empty nickname is stored as null, which removes the one assigned before.
      notesOf(match, visit.me).assignedNickname = input.nickname || null;
      return true;
    },
    reMatch({ matchId }: Op.ReMatchMutationVariables, visit) {
      const { world, me } = visit;
      const match = requireOwnMatch(visit, matchId, "ReMatch");
      // Both refusals come before the charge, so a rematch that is turned down for its time limit
      // or its partner costs no tickets.
      if (timeLimitStatusOf(world, match) !== "OverTimeLimit") {
        throw refusal("ReMatchUsecaseError:NotOverTimeLimit", "このお相手とはすでにマッチングしています");
      }
      if (!isReachable(world, me, partnerOf(world, match, me))) {
        throw refusal("ReMatchUsecaseError:Inactive", "このお相手とは再マッチングできません");
      }
      // The charge precedes the time stamp: if chargeTickets throws, reMatchedAt stays as it was.
      chargeTickets(world, me, costs.RE_MATCH, "再マッチング", "ReMatch");
      match.reMatchedAt = world.clock.text();
      return true;
    },
  },
};
