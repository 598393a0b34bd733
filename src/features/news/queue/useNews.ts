import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUserOffers } from "~/member/campaigns/useCurrentUserOffers";
import { clearTargetNews, wishForUnreadNews } from "./newsQueue";

/** For the focus of a screen that shows news. */
export function useNews() {
  const { isOffersLoaded, offersLoading, refetchOffers } = useCurrentUserOffers();

  function fetchAndQueueUnreadActionNews() {
    // No news is shown without the sales, so one failed read of them must not be the last.
    if (!isOffersLoaded && !offersLoading) refetchOffers().catch(reportError);
    wishForUnreadNews();
  }

  return { fetchAndQueueUnreadActionNews, clearTargetNews };
}
