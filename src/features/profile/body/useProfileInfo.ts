/*
 * Gathers the master data and the signed-in member's feature flag, and hands them with the record
 * to the two functions that write the texts. Nothing is memoized, so each render builds both
 * results anew.
 */
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useMasterData } from "~/member/master/useMasterData";
import { detailInfoOf, nameInfoOf, type ProfileOptions, type ShownMember } from "./profileContent";

/** What the name box and the sections say about `user` to the signed-in member. */
export function useProfileInfo({
  user,
  isMatched,
  isMyProfile,
  markCertifiedJob,
}: ProfileOptions & { user: ShownMember }) {
  const master = useMasterData();
  // `!!` makes a missing flag false, as the circumstances require a boolean.
  const canHideCelebrityBadge = !!useCurrentUser().featureFlags.featureFlagCelebrityBadgeVisibleSetting;
  const circumstances = { master, canHideCelebrityBadge, isMatched, isMyProfile, markCertifiedJob };
  return { profileNameInfo: nameInfoOf(user, circumstances), profileDetailInfo: detailInfoOf(user, circumstances) };
}
