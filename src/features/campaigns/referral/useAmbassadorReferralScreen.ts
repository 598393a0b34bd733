/*
 * Gathers what the referral screen needs: campaign flags, the member's code, the reward, the list
 * of referred friends and the one still waiting for a comment. Each part comes from its own query
 * or hook, so they arrive independently and each has a value for the time before its answer.
 */
import { useNavigation } from "@react-navigation/native";
import {
  type AmbassadorReferralsQuery,
  useAmbassadorReferralsQuery,
  useGetAmbassadorReferralRewardTicketInfoQuery,
  useLatestUncommentedAmbassadorReferralLazyQuery,
} from "~/api/generated";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { afterChange } from "~/core/requests/afterChange";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { REFERRAL_POLL_MS, useFlashReferralCampaign } from "./useFlashReferralCampaign";
import { useReferralCode } from "./useReferralCode";

type Referral = NonNullable<
  NonNullable<AmbassadorReferralsQuery["ambassadorReferrals"]>["ambassadorReferrals"]
>[number];

/** The other member of a referral. */
export type Friend = { userId: number; nickname: string; isReferralFromMe: boolean };

/**
 * Flattens a referral into the few fields the screen uses. A friend without a profile gets an
 * empty nickname.
 */
const friendOf = ({ opponentUser, isReferralFromMe }: Referral): Friend => ({
  userId: opponentUser.id,
  nickname: opponentUser.profile?.nickname ?? "",
  isReferralFromMe,
});

/**
 * The query is lazy so that `useOnEachLook` decides when it runs. The result is undefined before
 * the first answer, after an error, and when no referral lacks a comment.
 */
function useUncommentedFriend() {
  const [read, { data, error }] = useLatestUncommentedAmbassadorReferralLazyQuery({
    fetchPolicy: "network-only",
    context: afterChange,
  });
  useOnEachLook(() => void read());
  const referral = data?.latestUncommentedAmbassadorReferral?.ambassadorReferral;
  return referral && !error ? friendOf(referral) : undefined;
}

export function useAmbassadorReferralScreen() {
  const navigation = useNavigation();
  const { currentUser, isMan } = useCurrentUser();
  // The first request goes to the server; later ones may use the cache, so re-renders and cache
  // updates do not ask again.
  const referrals = useAmbassadorReferralsQuery({ fetchPolicy: "network-only", nextFetchPolicy: "cache-first" });
  const reward = useGetAmbassadorReferralRewardTicketInfoQuery({ pollInterval: REFERRAL_POLL_MS });

  // Some of these values are hook calls. They must run on every render in the same order, so no
  // early return may be placed above. `friends` is an empty list while loading and when the answer
  // holds none; `reward` is undefined until it is known.
  return {
    isMan,
    isFlashCampaign: useFlashReferralCampaign(),
    isTopRankBonus: !!currentUser?.isTopVelmoriaAmbassadorReferralBonusActive,
    isWelcomeCampaign: !!currentUser?.isWelcomeReferralCampaignActive,
    referralCode: useReferralCode(),
    reward: reward.data?.getAmbassadorReferralRewardTicketInfo,
    uncommentedFriend: useUncommentedFriend(),
    friends: referrals.data?.ambassadorReferrals?.ambassadorReferrals?.map(friendOf) ?? [],
    toComment: ({ userId, nickname }: Friend) => navigation.navigate("AmbassadorReferralTheme", { userId, nickname }),
  };
}
