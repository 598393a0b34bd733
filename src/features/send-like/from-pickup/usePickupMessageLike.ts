/*
 * Sends the pickup's message like, either free with the first plan, free during a sale, or for
 * tickets. `messageLike` starts the message flow, which gets the price check and an `onSend`; from
 * there the request passes through `sendLike` to `sendAsShown`. The conditions that set the
 * displayed price also pick the request, so the two must be changed together.
 */
import {
  GetIsInitialSubscriptionFreeMessageLikeAvailableDocument,
  useExecuteInitialSubscriptionFreeMessageLikeFromPickupMutation,
  useMessageLikeMutation,
} from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { useCanPay } from "~/member/tickets/useCanPay";
import { closeBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { startMessageLike } from "../message/startMessageLike";
import { useSendLike } from "../sending/useSendLike";
import { useFreeLike } from "./useFreeLike";
import { useMessageLikeSale } from "./useMessageLikeSale";

export function usePickupMessageLike() {
  const { isMan, isIdentified } = useCurrentUser();
  const sale = useMessageLikeSale();
  const canPay = useCanPay();
  const sendLike = useSendLike();
  const firstPlan = useFreeLike(
    GetIsInitialSubscriptionFreeMessageLikeAvailableDocument,
    "getIsInitialSubscriptionFreeMessageLikeAvailable",
  );
  const [sendPaid] = useMessageLikeMutation();
  const [sendFirstPlan] = useExecuteInitialSubscriptionFreeMessageLikeFromPickupMutation();

  const isFree = firstPlan.isOpen;
  // Only a man without a free like and outside the sale pays `costs.MESSAGE_LIKE`; for everybody
  // else the price is 0.
  const ticketCount = isMan && !isFree && !sale.isRunning ? costs.MESSAGE_LIKE : 0;

  function sendAsShown(input: { targetUserId: number; approachMessage: string }): Promise<unknown> {
    const request = { variables: { input } };
    // When the free like and the sale coincide, the free like is used and the sale is not
    // consulted.
    if (isFree) return firstPlan.spend(() => sendFirstPlan(request));
    // During the sale the ordinary paid operation is used, so the offers are read again first and
    // nothing is sent if the sale is over. Women skip that reading, as their price is 0 either
    // way.
    return isMan && sale.isRunning ? sale.sendWhileRunning(() => sendPaid(request)) : sendPaid(request);
  }

  /** The sheet stays up until the answer: the card is thrown only for a message that has arrived. */
  function messageLike(targetUserId: number, onSuccess: () => void) {
    void startMessageLike({
      targetUserId,
      isIdentified,
      // This price and the choice in `sendAsShown` belong to the same render, so a change of
      // offers while the member is typing does not split them.
      canPay: () => canPay(ticketCount),
      async onSend(approachMessage, onAccepted) {
        const send = () => sendAsShown({ targetUserId, approachMessage });
        const steps = {
          onSuccess() {
            onAccepted();
            onSuccess();
          },
        };
        await withLoadingAndBackIgnored(() => sendLike({ targetUserId, kind: "MessageLike", send, isFree }, steps));
        closeBottomSheet();
      },
    });
  }

  return { isFree, ticketCount, messageLike };
}
