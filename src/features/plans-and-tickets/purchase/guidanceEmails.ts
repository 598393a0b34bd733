// The e-mails that lead to the web, which is where plans and tickets are sold.
import {
  useSendAppSubscriptionToWebEmailMutation,
  useSendAppSubscriptionUpgradeToWebEmailMutation,
  useSendTicketPurchaseToWebEmailMutation,
} from "~/api/generated";
import { getPlanTypeByProductId, type Plan } from "../prices/catalogue";

/** How one is sent, and the modal that says so afterwards. */
export type GuidanceEmail = { mutation(): Promise<unknown>; modalId: string; modalTitle: string };

/** "gold-6" */
const planParamOf = ({ PRODUCT_ID, MONTH }: Plan) => `${getPlanTypeByProductId(PRODUCT_ID).toLowerCase()}-${MONTH}`;

export function usePlanEmail(plan: Plan): GuidanceEmail {
  const [send] = useSendAppSubscriptionToWebEmailMutation();
  return {
    mutation: () => send({ variables: { plan: planParamOf(plan) } }),
    modalId: "CompleteAppSubscriptionToWebEmailModal",
    modalTitle: "登録中のメールアドレスに\n有料プラン購入の\nご案内メールを送りました",
  };
}

export function useUpgradeEmail(): GuidanceEmail {
  const [send] = useSendAppSubscriptionUpgradeToWebEmailMutation();
  return {
    mutation: () => send(),
    modalId: "CompleteAppSubscriptionUpgradeToWebEmailModal",
    modalTitle: "ご案内を送りました",
  };
}

export function useTicketEmail(): GuidanceEmail {
  const [send] = useSendTicketPurchaseToWebEmailMutation();
  return {
    mutation: () => send(),
    modalId: "CompleteSendTicketPurchaseEmailModal",
    modalTitle: "登録中のメールアドレスに\nチケット購入の\nご案内メールを送りました",
  };
}
