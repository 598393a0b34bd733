// What the server has accepted but no reading has shown yet. The form is sent whole: filled from the old record,
// the next save would undo the last, the privacy of the photos included.
import { useReactiveVar } from "@apollo/client";
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser, CurrentUserProfile } from "~/api/records";
import { memberVar } from "~/core/signIn/memberVar";
import { writeIntoHeldMember } from "~/member/current/changeHeldMember";
import { type Client, heldMember } from "~/member/current/serverReads";

type Fields = Partial<UpdateProfileInput>;

const unreadVar = memberVar<{ recordedThen: string; fields: Fields } | undefined>(undefined);

/** All of the record that a save can change. Once any of it differs, a newer reading has come. */
function savedPartOf({ profile, latestIncome, userSetting, receivedAmbassadorReferralComments }: CurrentUser) {
  const { profileImagePublicSetting, isCelebrityBadgeVisible } = userSetting ?? {};
  return JSON.stringify([
    profile,
    latestIncome,
    receivedAmbassadorReferralComments,
    profileImagePublicSetting,
    isCelebrityBadgeVisible,
  ]);
}

export const useUnreadSaves = (member: CurrentUser) => unreadSavesOf(member, useReactiveVar(unreadVar));

function unreadSavesOf(member: CurrentUser, unread = unreadVar()) {
  return unread && savedPartOf(member) === unread.recordedThen ? unread.fields : {};
}

/** `member` is the record from before that save. */
export function noteUnreadSave(member: CurrentUser, fields: Fields) {
  unreadVar({ recordedThen: savedPartOf(member), fields });
}

/**
 * Shows what the server has accepted from another screen. Opened again before the next reading, that screen would start
 * from the old text, and its save undo the last. This is no reading, so what the form has saved stays noted, but for
 * `carried`: those of its fields that are edited on that screen.
 */
export function showInHeldProfile(
  client: Client,
  carried: Fields,
  change: (profile: CurrentUserProfile) => Partial<CurrentUserProfile>,
) {
  const before = heldMember(client);
  const fields = { ...(before && unreadSavesOf(before)), ...carried };
  writeIntoHeldMember(client, ({ profile }) => ({ profile: { ...profile, ...change(profile) } }));
  const after = heldMember(client);
  if (after) unreadVar({ recordedThen: savedPartOf(after), fields });
}

/** For a reading begun after the last save: the record may since have returned to just what it was. */
export function forgetUnreadSaves() {
  unreadVar(undefined);
}
