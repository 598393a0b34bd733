import type { ProfileImagePublicSettingEnum } from "~/api/generated";

/** What the editor knows of a member; `profileImagePublicSetting` is the saved one. */
export type PrivacyHolder = {
  isCelebrityCertified: boolean;
  isPlatinumMember: boolean;
  isLadiesMember: boolean;
  profileImagePublicSetting: ProfileImagePublicSettingEnum;
};

/** Who may keep their photos secret from everyone, matches included. */
export function privateSettingRights(member: PrivacyHolder | undefined, isCelebrityRegistration: boolean) {
  const isEntitled = !!member && (member.isCelebrityCertified || member.isPlatinumMember || member.isLadiesMember);
  // From before it took a plan or a certificate: once another setting is saved, there is no way back.
  const isGrandfathered = !isEntitled && member?.profileImagePublicSetting === "Private";
  return { mayUsePrivate: isCelebrityRegistration || isEntitled || isGrandfathered, isGrandfathered };
}
