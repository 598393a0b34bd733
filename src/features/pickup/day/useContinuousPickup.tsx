import { useApolloClient } from "@apollo/client";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { ContinuousPickupUsersDocument, type ContinuousPickupUsersMutation } from "~/api/generated";
import { goBackIfInFront } from "~/core/navigation/go";
import { isRefusal, serverErrors } from "~/core/serverErrors";
import { closeModalAndOpen } from "~/features/send-like/sheet/closeModalAndOpen";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { pickupSelectFailedVar } from "~/member/pickup/pickupStore";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { useCanPay } from "~/member/tickets/useCanPay";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { openNotice } from "../notices/openNotice";
import { ContinuousPickupModalContent } from "./ContinuousPickupModalContent";
import { isPreloadOnTop } from "./model/day";
import { usePaidStep } from "./usePaidStep";
import type { Selection } from "./useSelection";

/** Tells the failure, and says whether the server itself has refused. */
function tellFailure(error: unknown) {
  const [told] = serverErrors(error);
  const detail = told?.extensions?.messageDetail;
  if (told) showFailureAlert(error, told.message, typeof detail === "string" ? detail : undefined);
  else showFailureAlert(error, "エラー", "通信環境の良い場所で再度お試しください");
  return isRefusal(error);
}

/** More cards for tickets, offered when the first preload card is on top. */
export function useContinuousPickup({ day, swipeLog, takeSet, reselect }: Selection, isUndoing: boolean) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { featureFlags } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const refreshBalance = useRefreshBalance();
  const canPay = useCanPay();
  const isOn = !!featureFlags.featureFlagContinuousPickup && day.listId > 0;
  const isPreloadUser = isPreloadOnTop(day);

  const extension = usePaidStep(async () => {
    const askedAt = swipeLog.now();
    const { bought, isRefused } = await client
      .mutate<ContinuousPickupUsersMutation>({ mutation: ContinuousPickupUsersDocument, fetchPolicy: "no-cache" })
      .then(
        ({ data }) => ({ bought: data?.continuousPickupUsers, isRefused: false }),
        (error) => ({ bought: undefined, isRefused: tellFailure(error) }),
      );
    // After a failed selection, the reason for a refusal may be an extension that the deck has not heard of.
    if (isRefused && !pickupSelectFailedVar()) return;

    refreshBalance();
    // One change only: two sets in a row would tear a card out of the member's hand.
    if (!(await reselect()) && bought) takeSet(bought, askedAt);
  });

  // The event counts each look at the top card, whether or not the offer follows.
  const isChecking = useIsFocused() && isOn;
  const countCheck = useEffectEvent(() => {
    if (!isUndoing) sendEvent(UserEvent.OnOpenContinuousPickupModal);
  });
  useEffect(() => {
    if (isChecking) countCheck();
  }, [isChecking, isPreloadUser]);

  // An offer left standing overnight would sell more cards over a new day's free ones.
  const isOfferUp = useRef(false);
  useEffect(() => {
    if (!isPreloadUser && isOfferUp.current) closeModal();
  }, [isPreloadUser]);

  function execute() {
    extension.choose();
    closeModal({
      onClosed() {
        sendEvent(UserEvent.OnPressContinueContinuousPickup);
        void extension.run();
      },
    });
  }

  function goToTickets() {
    closeModalAndOpen("PaidTicket");
    sendEvent(UserEvent.OnPressGoTicketContinuousPickup);
  }

  async function openOffer() {
    // The offer leads to the shop where the tickets lack.
    await canPay(costs.CONTINUOUS_PICKUP);
    if (!navigation.isFocused()) return;
    openNotice("ContinuousPickupModal", {
      onShown() {
        isOfferUp.current = true;
        refreshBalance();
      },
      modalProps: { onFinalize: () => void (isOfferUp.current = false) },
      content: (
        <>
          <ContinuousPickupModalContent
            isAvailableContinuousPickup={day.isAvailableContinuousPickup}
            onPressExecute={execute}
            onPressGoTicketPage={goToTickets}
            onPressFinish={() => closeModal({ onClosed: () => goBackIfInFront(navigation) })}
          />
          {/* It comes up by itself under a finger that throws cards, whose next flick on a button would be a press. */}
          <ArrivalCover durationMs={1500} />
        </>
      ),
    });
  }

  return {
    isOffered: isOn && isPreloadUser && !isUndoing && !extension.isUnderWay,
    isSending: extension.isSending,
    openOffer,
  };
}
