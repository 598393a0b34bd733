/*
 * Holds the state of the new-match screen and the ways out of it. A successful send sets `isSent`,
 * on which the screen leaves; the other ways go back, or open a tab and continue from there
 * through the root navigation.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { goBackIfInFront, openTab } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { useGetVelmoriaJumboTicketModal } from "~/features/campaigns/lottery/useGetVelmoriaJumboTicketModal";
import { recentAcceptMatchVar } from "~/features/swipe-deck/send/recentAcceptMatch";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { identityCheckRoute } from "~/member/model/identityCheckRoute";
import { getOtherUserFromMatch } from "~/member/model/matchPartner";
import { returnToDraft } from "../sending/drafts";
import { useSendMessageUsecase } from "../sending/useSendMessageUsecase";

export function useMatched() {
  const navigation = useNavigation();
  const { key, params } = useRoute<RootRouteProp<"MatchedModal">>();
  const matchId = params.match.id;
  const { currentUser, featureFlags } = useCurrentUser();
  const { sendMessage, sending } = useSendMessageUsecase();
  // Never set back to false. It also counts as `sending`, so the buttons stay disabled between the
  // success and the moment the screen is gone.
  const [isSent, setSent] = useState(false);
  useLeaveWhen(isSent);
  useGetVelmoriaJumboTicketModal();

  // The likes tab would go on asking the member to write.
  function forgetRecentMatch() {
    // The ids are compared because the variable may hold another match by now, and that one has to
    // stay.
    if (recentAcceptMatchVar()?.matchId === matchId) recentAcceptMatchVar(undefined);
  }

  function submitMessage(body: string) {
    sendMessage({
      matchId,
      body,
      onSent() {
        forgetRecentMatch();
        setSent(true);
      },
      onFailed(unsent) {
        // The card keeps its text for as long as it is there.
        const isStillOpen = navigation.getState()?.routes.some((route) => route.key === key);
        // `key` stands for this one opening of the screen, so another match screen in the stack
        // does not count. Without a navigation state the answer is undefined, and the text goes to
        // the draft too.
        if (!isStillOpen) returnToDraft(matchId, unsent);
      },
    });
  }

  // Opening a tab closes this screen, whose own `navigation` then leads nowhere.
  return {
    currentUser,
    otherUser: currentUser && getOtherUserFromMatch(params.match, currentUser.id),
    sending: sending || isSent,
    submitMessage,
    close: () => goBackIfInFront(navigation),
    // The status screen is opened first so that it lies beneath the identity check.
    toIdentificationScreen() {
      openTab("MyPage");
      rootNavigationRef.navigate("MemberStatus");
      rootNavigationRef.navigate(identityCheckRoute(featureFlags));
    },
    toPaidPlanScreen() {
      openTab("MyPage");
      rootNavigationRef.navigate("PaidPlan");
    },
    // Going to the room counts as taking up the match, just as sending does, so the recent match
    // is forgotten here; the other ways out leave it in place.
    toMessageRoomScreen() {
      forgetRecentMatch();
      openTab("MessageList");
      rootNavigationRef.navigate("MessageRoom", { matchId });
    },
  };
}
