/*
 * Sends one like or skip to the server and then acts on the answer: first the bonus tickets, then
 * a match, and last the analytics events. The screen name given to the hook goes into the request
 * and the swipe count, and also decides whether a swipe counts as an answer to a like received. A
 * failed request ends the run before any of these steps.
 */
import { useApolloClient } from "@apollo/client";
import { SwipeDocument, type SwipeMutation, type SwipeMutationVariables, type SwipeType } from "~/api/generated";
import type { Match } from "~/api/records";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { countSwipe } from "~/member/current/unreadCounters";
import { getOtherUserFromMatch } from "~/member/model/matchPartner";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { openGiveVelmoriaTicketForNewUserModal } from "./newMemberTickets";
import { recentAcceptMatchVar } from "./recentAcceptMatch";

/**
 * Keyed by the swipe type, so a Like on the "Approach" screen is also reported as Accept and a
 * Skip as Reject.
 */
const answerEvents = { Like: "Accept", Skip: "Reject" } as const;

function noteRecentMatch(match: Match, myId: number) {
  const partner = getOtherUserFromMatch(match, myId);
  const opponentUserName = partner?.profile.nickname;
  // The popup's value needs a name. Without a partner or a nickname the variable keeps what it
  // held.
  if (!opponentUserName) return;
  const profileImage = getMainProfileImageForDisplay(partner.resizedProfileImages);
  recentAcceptMatchVar({ matchId: match.id, profileImage, opponentUserName });
}

/** Sends a deck's plain like or skip. `swipe` fails only when the operation does, and the caller tells that. */
export function useSwipeUsecase({ fromScreenName }: { fromScreenName: "Pickup" | "Approach" }) {
  const client = useApolloClient();
  const { currentUser, isMan } = useCurrentUser();
  const refreshBalance = useRefreshBalance();
  const { sendEventByGender } = useUserEvent();
  const answersALike = fromScreenName === "Approach";

  function sendEvents(swipeType: SwipeType) {
    // Each name stands for three events, the plain one and one for each gender, and all three are
    // handed over together with `isMan`.
    const send = (name: "Swipe" | "Like" | "Skip" | "Accept" | "Reject", params?: { swipe: SwipeType }) =>
      sendEventByGender({
        isMan,
        params,
        event: UserEvent[name],
        eventByMan: UserEvent[`${name}ByMan`],
        eventByWoman: UserEvent[`${name}ByWoman`],
      });
    send("Swipe", { swipe: swipeType });
    send(swipeType);
    // After the general events, so a skip on "Approach" sends Swipe, Skip and Reject, and on
    // "Pickup" only the first two.
    if (answersALike) send(answerEvents[swipeType]);
  }

  async function swipe({ userId, swipeType }: { userId: number; swipeType: SwipeType }) {
    // Through the client: the state of a mutation hook would draw the screen twice for each card.
    const { data } = await countSwipe(fromScreenName, () =>
      client.mutate<SwipeMutation, SwipeMutationVariables>({
        mutation: SwipeDocument,
        variables: { swipeInput: { targetUserId: userId, swipedType: swipeType, fromScreenName } },
        fetchPolicy: "no-cache",
      }),
    );
    // An answer without data leaves all three undefined: no modal opens, but the events below are
    // still sent.
    const { match, isMatched, hasGivenBonusTicket } = data?.swipe ?? {};

    if (hasGivenBonusTicket) {
      // This only starts a timer, so the navigation to a match below still happens first. The new
      // balance is not waited for either.
      openGiveVelmoriaTicketForNewUserModal();
      refreshBalance();
    }
    if (match && isMatched) {
      // The deck's screen may be gone by now.
      if (rootNavigationRef.isReady()) rootNavigationRef.navigate("MatchedModal", { match });
      if (answersALike && currentUser) noteRecentMatch(match, currentUser.id);
    }
    // Reached only once the request has succeeded, so a failed swipe is not reported as made.
    sendEvents(swipeType);
  }

  return { swipe };
}
