import {
  GetIsInitialSubscriptionFreeMessageLikeAvailableDocument,
  useExecuteInitialSubscriptionFreeMessageLikeFromPickupMutation,
  useMessageLikeMutation,
} from "~/api/generated";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketCosts";
import { closeBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { startMessageLike } from "../message/startMessageLike";
import { useCanPay } from "../sending/useCanPay";
import { useSendLike } from "../sending/useSendLike";
import { useFreeLike } from "./useFreeLike";

export function usePickupMessageLike() {
  const { isMan, isIdentified, extraGuerrillaCampaignSale } = useCompositedCurrentUser();
  const canPay = useCanPay();
  const sendLike = useSendLike();
  const firstPlan = useFreeLike(
    GetIsInitialSubscriptionFreeMessageLikeAvailableDocument,
    "getIsInitialSubscriptionFreeMessageLikeAvailable",
  );
  const [sendPaid] = useMessageLikeMutation();
  const [sendFirstPlan] = useExecuteInitialSubscriptionFreeMessageLikeFromPickupMutation();

  const isFree = firstPlan.isOpen;
  const ticketCount = isMan && !isFree && !extraGuerrillaCampaignSale?.isAvailable ? costs.MESSAGE_LIKE : 0;

  /** The sheet stays up until the answer: the card is thrown only for a message that has arrived. */
  function messageLike(targetUserId: number, onSuccess: () => void) {
    startMessageLike({
      targetUserId,
      isIdentified,
      isAvailable: canPay(ticketCount),
      async onSend(approachMessage, onAccepted) {
        const request = { variables: { input: { targetUserId, approachMessage } } };
        const operation = (): Promise<unknown> =>
          isFree ? firstPlan.spend(() => sendFirstPlan(request)) : sendPaid(request);
        const send = () => withLoadingAndBackIgnored(operation).then(onAccepted);
        await sendLike({ targetUserId, kind: "MessageLike", send, isFree }, { onSuccess });
        closeBottomSheet();
      },
    });
  }

  return { isFree, ticketCount, messageLike };
}
