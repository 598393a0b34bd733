import type { useCurrentUser } from "~/member/current/CurrentUserProvider";

/** Celebrities have all of it, women its footprint switch. */
export function hasSecretMode({ currentUser, isWoman, featureFlags }: ReturnType<typeof useCurrentUser>) {
  return !!currentUser?.isCelebrityCertified || (isWoman && !!featureFlags.featureFlagLadiesPlan);
}
