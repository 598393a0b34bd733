/*
 * Turns the member's record, or its absence, into plain values for screens. Most flags come
 * straight from the server, with null or missing read as false; a few combine gender with another
 * field.
 */
import { Gender, MemberStatus, UserStatus } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { defaultFeatureFlags } from "./defaultFeatureFlags";

const greetingOf = (nickname: string) =>
  `初めまして！マッチングありがとうございます。${nickname}と言います。よろしくお願いします。`;

/** What screens ask about the member. The server's own flags are trusted as they come. */
export function memberFlags(member: CurrentUser | undefined) {
  // Without a record both gender flags are false, so `!isMan` does not mean a woman.
  const isMan = member?.gender === Gender.Man;
  const isWoman = member?.gender === Gender.Woman;
  const isPaidContentsAvailable = !!member?.isPaidContentAvailable;
  // An empty message template falls back to the greeting because of `||`, while `??` replaces the
  // feature switches only when they are null or missing.
  return {
    isUserLoaded: !!member,
    isMan,
    isWoman,
    isSuspending: member?.status === UserStatus.Suspend,

    isIdentified: !!member?.isIdentified,
    isIncomeConfirmed: !!member?.isIncomeConfirmed,
    isJobCertified: !!member?.isJobCertified,

    isPaidContentsAvailable,
    isGoldMember: !!member?.isGoldMember,
    isTrialGold: !!member?.isTrialGold,
    isPlatinumMember: !!member?.isPlatinumMember,
    isLadiesMember: isWoman && member.memberStatus === MemberStatus.Ladies,
    isPaidMember: !!member?.isPaidMember,
    isPaidPlanJoinable: !!member?.isPaidPlanJoinable,
    latestSubscription: member?.latestSubscription ?? undefined,

    needsBlurOpponentMessage: isMan && !isPaidContentsAvailable,
    needsRequestAppReview: !!member?.needsRequestAppReview,
    firstMessageTemplate: member?.userSetting?.firstMessageTemplate || greetingOf(member?.profile.nickname ?? ""),
    featureFlags: member?.featureFlags ?? defaultFeatureFlags,
  };
}
