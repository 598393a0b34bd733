import { useIsFlashReferralCampaignActiveQuery } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

export const REFERRAL_POLL_MS = 300_000;

/** Whether the flash campaign runs and is open to this member. It is off until the server has said so. */
export function useFlashReferralCampaign() {
  const { currentUser } = useCurrentUser();
  const { data, error } = useIsFlashReferralCampaignActiveQuery({ pollInterval: REFERRAL_POLL_MS });
  return !error && !!data?.isFlashReferralCampaignActive && !!currentUser?.isAvailableFlashReferralCampaign;
}
