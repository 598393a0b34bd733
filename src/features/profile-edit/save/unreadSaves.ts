// What the server has accepted but no reading has shown yet. The form is sent whole: filled from the old record,
// the next save would undo the last, the privacy of the photos included.
import { useReactiveVar } from "@apollo/client";
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { memberVar } from "~/core/signIn/memberVar";

type Fields = Partial<UpdateProfileInput>;

const unreadVar = memberVar<{ recordedThen: unknown[]; fields: Fields } | undefined>(undefined);

/** All of the record that a save can change. Once any of it differs, a newer reading has come. */
function savedPartOf({ profile, latestIncome, userSetting, receivedAmbassadorReferralComments }: CurrentUser) {
  const { profileImagePublicSetting, isCelebrityBadgeVisible } = userSetting ?? {};
  return [
    profile,
    latestIncome,
    receivedAmbassadorReferralComments,
    profileImagePublicSetting,
    isCelebrityBadgeVisible,
  ];
}

export const useUnreadSaves = (member: CurrentUser) => unreadSavesOf(member, useReactiveVar(unreadVar));

function unreadSavesOf(member: CurrentUser, unread = unreadVar()) {
  const isUnread = unread && savedPartOf(member).every((part, place) => part === unread.recordedThen[place]);
  return isUnread ? unread.fields : {};
}

/** `member` is the record from before that save. */
export function noteUnreadSave(member: CurrentUser, fields: Fields) {
  unreadVar({ recordedThen: savedPartOf(member), fields: { ...unreadSavesOf(member), ...fields } });
}

/** For a reading begun after the last save: the record may since have returned to just what it was. */
export function forgetUnreadSaves() {
  unreadVar(undefined);
}
