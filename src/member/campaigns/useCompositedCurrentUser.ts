/*
 * Combines the member and their campaigns into one remembered object, so screens with the same
 * inputs share one reference.
 */
import type { CurrentUser } from "~/api/records";
import { oncePer } from "~/core/oncePer";
import { useCurrentUser } from "../current/CurrentUserProvider";
import type { Campaigns } from "./campaigns";
import { useCampaigns } from "./useCurrentUserOffers";

type CompositedCurrentUser = CurrentUser & Campaigns;

/**
 * Remembered per member, then per set of campaigns; a change of either gives a new object.
 */
const merge = oncePer((member: CurrentUser) =>
  oncePer((campaigns: Campaigns): CompositedCurrentUser => ({ ...member, ...campaigns })),
);

/** `useCurrentUser` and `useCurrentUserOffers` in one, with the offers also inside `currentUser`. */
export function useCompositedCurrentUser() {
  const member = useCurrentUser();
  const { campaigns, ...read } = useCampaigns();
  // `currentUser` comes last to replace the plain one spread from `member`.
  return { ...member, ...read, ...campaigns, currentUser: member.currentUser && merge(member.currentUser)(campaigns) };
}
