import { useReactiveVar } from "@apollo/client";
import { CurrentUserOffersDocument, useCurrentUserOffersQuery } from "~/api/generated";
import { authVar } from "~/core/signIn/signInRecord";
import { readAfterChange } from "../current/serverReads";
import { useLatestClient } from "../current/useLatestClient";
import { campaignsOf, noCampaigns } from "./campaigns";

/** Keeps the records apart from the state of their read, for whoever needs them as one. */
export function useCampaigns() {
  const auth = useReactiveVar(authVar);
  const { data, loading } = useCurrentUserOffersQuery({ skip: !auth });
  const client = useLatestClient();
  const offers = data?.currentUserOffers;

  /** A failure reaches the caller, and the records stay as they were. */
  async function refetchOffers() {
    await readAfterChange(client(), CurrentUserOffersDocument);
  }

  return {
    campaigns: offers ? campaignsOf(offers) : noCampaigns,
    isOffersLoaded: !!offers,
    offersLoading: loading,
    refetchOffers,
  };
}

/** The member's sales and campaigns, each switched off until the server says otherwise. Read once, at the first use. */
export function useCurrentUserOffers() {
  const { campaigns, ...read } = useCampaigns();
  return { ...read, ...campaigns };
}
