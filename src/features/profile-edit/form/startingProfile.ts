/*
 * Turns the member's record into the values of the profile form. The form is filled from these
 * values, and they are worked out again at sending when a newer record is passed in. An unanswered
 * choice becomes "None", a missing height or job category null, and an empty recent activity or
 * school name `undefined`. The `satisfies` at the end makes the compiler demand every key of the
 * input, even the optional ones.
 */
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { getProfileItemWithScreeningFirstValue } from "../texts/profileItemTypes";

/** A raise that waits for its proof comes before the income in force. */
export const declaredIncomeOf = ({ latestIncome, profile }: CurrentUser) =>
  latestIncome?.income || profile.income || "None";

/** A field that stays `undefined` is left out of the request. One that is missing here would open empty. */
export function recordedValuesOf(member: CurrentUser) {
  // Most fields use `||`, so an empty string or 0 counts as missing too: a height of 0 becomes
  // null. The badge setting needs `??` instead, because false is a real answer there and `||`
  // would turn it back into true.
  const { profile, userSetting } = member;
  // A member without comments gets an empty list. Otherwise each comment is cut down to what the
  // input takes, with `id` renamed: a comment with id "a" that is hidden becomes `commentId` "a"
  // with `isVisible` false.
  const comments = member.receivedAmbassadorReferralComments ?? [];
  return {
    profileImagePublicSetting: userSetting?.profileImagePublicSetting ?? undefined,
    isCelebrityBadgeVisible: userSetting?.isCelebrityBadgeVisible ?? true,
    nickname: profile.nickname || "",
    referralCommentVisibility: comments.map(({ id, isVisible }) => ({ commentId: id, isVisible })),

    recentVisitedTown: profile.recentVisitedTown || undefined,
    recentDeliciousFood: profile.recentDeliciousFood || undefined,
    recentViewedMovie: profile.recentViewedMovie || undefined,
    recentPurchasedItem: profile.recentPurchasedItem || undefined,
    recentFavorite: profile.recentFavorite || undefined,

    communicationType: profile.communicationType || "None",
    height: profile.height || null,
    bodyShape: profile.bodyShape || "None",
    bloodType: profile.bloodType || "None",
    residencePrefecture: profile.residencePrefecture || "None",
    residencePrefectureDetail: getProfileItemWithScreeningFirstValue(profile.residencePrefectureDetailForMe),
    birthPrefecture: profile.birthPrefecture || "None",
    birthPrefectureDetail: getProfileItemWithScreeningFirstValue(profile.birthPrefectureDetailForMe),
    sibling: profile.sibling || "None",

    jobCategoryId: profile.jobCategoryId || null,
    companyName: getProfileItemWithScreeningFirstValue(profile.companyNameForMe),
    income: declaredIncomeOf(member),
    graduation: profile.graduation || "None",
    universityName: profile.universityName || undefined,

    mbti: profile.mbti || "None",
    housemate: profile.housemate || "None",
    holiday: profile.holiday || "None",
    drinking: profile.drinking || "None",
    smoking: profile.smoking || "None",

    marriageHistory: profile.marriageHistory || "None",
    marriageView: profile.marriageView || "None",
    childrenExist: profile.childrenExist || "None",
    wantChild: profile.wantChild || "None",
    houseWork: profile.houseWork || "None",
    firstDatePaymentPreference: profile.firstDatePaymentPreference || "None",
  } satisfies UpdateProfileInput & Record<keyof UpdateProfileInput, unknown>;
}
