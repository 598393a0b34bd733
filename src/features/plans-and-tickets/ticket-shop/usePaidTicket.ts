/*
 * Feeds a ticket shop screen with the ticket count, the sales and packs derived from the current
 * offers, and two press handlers. A local hook picks the handlers by feature flag and test
 * account, and the exported one spreads them into its result. At each look the count and the user
 * are fetched again side by side, and a failure of one does not stop the other.
 */
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useTicket } from "~/member/tickets/TicketProvider";
import { useTicketEmail } from "../purchase/guidanceEmails";
import { useIsTestAccount } from "../purchase/useIsTestAccount";
import { usePurchaseNotHere } from "../purchase/usePurchaseNotHere";
import { useSharedWebPurchaseGuidanceModal } from "../purchase/useSharedWebPurchaseGuidanceModal";
import { advertisedTicketSale } from "../sales/ticketSale";
import { useFreshOffers } from "../sales/useFreshOffers";
import { offeredPacks } from "./packs/offeredPacks";

/** The e-mail names no pack, so all packs lead the same way. */
function usePackPresses() {
  const sellsOnWeb = useCurrentUser().featureFlags.featureFlagTicketPurchaseToWeb;
  const isTestAccount = useIsTestAccount();
  const email = useTicketEmail();
  // Built before the modal because it serves twice: as a direct handler, and as the modal's way on
  // to a normal purchase.
  const confirmTicketPack = usePurchaseNotHere(email, { offersEmail: sellsOnWeb });
  const { openWebPurchaseGuidanceModal } = useSharedWebPurchaseGuidanceModal({
    ...email,
    purchaseTargetText: "チケット",
    onPressNormalPurchase: confirmTicketPack,
  });

  // With the flag on, a test account skips the modal for an ordinary pack but still gets it for
  // the trial pack. With the flag off, both presses run the same confirmation.
  return {
    choosePack: sellsOnWeb && !isTestAccount ? openWebPurchaseGuidanceModal : confirmTicketPack,
    chooseTrialPack: sellsOnWeb ? openWebPurchaseGuidanceModal : confirmTicketPack,
  };
}

export function usePaidTicket() {
  const { currentUser, refetchChangedUser } = useCurrentUser();
  const { totalTicketCount, refetchTicketCount } = useTicket();
  const { offers } = useFreshOffers();
  const { trialTicketSale, secondWelcomeTicketSale } = offers;

  // Tickets are bought in the browser, so any look may follow a change.
  useOnEachLook(() => void Promise.allSettled([refetchTicketCount(), refetchChangedUser()]));

  return {
    totalTicketCount,
    trialDueDate:
      trialTicketSale.isAvailable && !secondWelcomeTicketSale.isDiscountTarget ? trialTicketSale.dueDate : undefined,
    sale: advertisedTicketSale(offers),
    packs: offeredPacks(offers),
    showsUsageByPrice: currentUser?.abTestPaidPlanScreen === "B",
    ...usePackPresses(),
  };
}
