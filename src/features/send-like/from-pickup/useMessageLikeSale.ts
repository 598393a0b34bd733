import { useApolloClient } from "@apollo/client";
import { useEffect, useEffectEvent } from "react";
import { CurrentUserOffersDocument, type CurrentUserOffersQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUserOffers } from "~/member/campaigns/useCurrentUserOffers";
import { readAfterChange } from "~/member/current/serverReads";

/**
 * The sale during which the pickup's message like costs nothing. It has no operation of its own: once it has ended,
 * the same request is charged. And the member's offers may have been read days ago.
 */
export function useMessageLikeSale() {
  const client = useApolloClient();
  const isRunning = !!useCurrentUserOffers().extraGuerrillaCampaignSale?.isAvailable;
  const readOffers = () => readAfterChange<CurrentUserOffersQuery>(client, CurrentUserOffersDocument);

  const checkAtOpening = useEffectEvent(() => void (isRunning && readOffers().catch(reportError)));
  useEffect(() => checkAtOpening(), []);

  /** Rejects, with nothing sent, when the sale is over. */
  async function sendWhileRunning(send: () => Promise<unknown>) {
    const { currentUserOffers } = await readOffers();
    if (!currentUserOffers?.extraGuerrillaCampaignSale?.isAvailable) throw new Error("The sale has ended");
    return send();
  }

  return { isRunning, sendWhileRunning };
}
