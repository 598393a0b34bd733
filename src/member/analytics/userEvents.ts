/*
 * Declares the vocabulary of member events: two literal lists, joined into `userEvents`, from
 * which the `UserEvent` constants and the type of the same name are derived. The tables of
 * analytics names and attribution tokens are looked up by these keys, and `sendEvent` skips a
 * service whose table has nothing for the key. `as const` keeps every entry a literal type;
 * without it the entries would widen to `string`, and a misspelt key would no longer be a compile
 * error. A new key also needs a name or a production token, or the test of this list fails.
 */
import { constantsOf } from "~/core/tables";

/** These go to the analytics service, and to the attribution service too if they have a token there. */
export const analyticsEvents = [
  // Signing in
  "LoginWithToken",
  "SignUpWithPhone",
  "SignUpWithApple",
  "SignUpWithLine",
  "LoginWithPhone",
  "LoginWithApple",
  "LoginWithLine",

  // Screening
  "ApplyForScreening",
  "ApplyForScreeningByMan",
  "ApplyForScreeningByWoman",
  "ApplyForScreeningBy25_40yMan",
  "PassedScreening",
  "PassedScreeningByMan",
  "PassedScreeningByWoman",
  "PassedScreeningBy25_40yMan",
  "PassedScreeningByIncomeGte500Man",

  // Swipes
  "Swipe",
  "SwipeByMan",
  "SwipeByWoman",
  "Like",
  "LikeByMan",
  "LikeByWoman",
  "Skip",
  "SkipByMan",
  "SkipByWoman",
  "Accept",
  "AcceptByMan",
  "AcceptByWoman",
  "Reject",
  "RejectByMan",
  "RejectByWoman",

  // Withdrawal
  "Withdraw",
  "WithdrawByMan",
  "WithdrawByWoman",

  // Notifications
  "PushOff",

  // Messages and calls
  "SendMessage",
  "SendMessageByMan",
  "SendMessageByWoman",
  "StartVideoCall",

  // Profiles
  "ShowProfileFromApproach",
  "ShowProfileFromApproachByMan",
  "ShowProfileFromApproachByWoman",
  "ShowProfileFromPickup",
  "ShowProfileFromPickupByMan",
  "ShowProfileFromPickupByWoman",

  // Certification
  "SubmitIdentification",
  "SubmitIdentificationByMan",
  "SubmitIdentificationByWoman",
  "SubmitIncomeConfirmationByMan",
  "SubmitJobCertificationByMan",

  // E-mail verification
  "SendEmailVerificationMail",
  "SendEmailVerificationCode",
  "EmailVerificationSucceeded",
  "EmailVerificationFailed",

  // The survey of a member who leaves with a partner
  "WithdrawalWithLover_Enter",
  "WithdrawalWithLover_LoverId",
  "WithdrawalWithLover_PeriodToFirstMeeting",
  "WithdrawalWithLover_PeriodToRelationship",
  "WithdrawalWithLover_ReasonForRelationship",
  "WithdrawalWithLover_ReasonForUsingVelmoria",
  "WithdrawalWithLover_PointOfImprovement",
  "WithdrawalWithLover_WantedFeatures",
  "WithdrawalWithLover_OtherDescription",
  "WithdrawalWithLover_IsInterestedInVelmoriaReport",

  // The welcome screens
  "OnPressNewRegister",
  "OnPressStartLogin",
  "OnPressRegisterWithReferralCode",
  "OnPressAuthWithLine",
  "OnPressAuthWithApple",
  "OnPressAuthWithPhone",
  "OnPressRegstratonHelp",

  // Sheets, modals and promotions
  "OnOpenHighGradeLikeSheet",
  "OnPressListPromotion",
  "OnPressListPromotionsCTA",
  "OnOpenContinuousPickupModal",
  "OnPressContinueContinuousPickup",
  "OnPressGoTicketContinuousPickup",
  "OnPressReadStatusQuestionIcon",
  "OnPressReadStatusModalToPlan",
  "OnPressZQBanner",

  // The sheet that recommends a higher like
  "OnOpenRecommendHigherLikeSheet",
  "OnLikeFromRecommendHigherLike",
  "OnSuperLikeFromRecommendHigherLike",
  "OnMessageLikeFromRecommendHigherLike",
  "OnCloseRecommendHigherLikeSheet",
  "OnOpenRecommendHigherLikeSheetFromSearchUser",
  "OnLikeFromRecommendHigherLikeFromSearchUser",
  "OnSuperLikeFromRecommendHigherLikeFromSearchUser",
  "OnMessageLikeFromRecommendHigherLikeFromSearchUser",
  "OnCloseRecommendHigherLikeSheetFromSearchUser",
  "OnPressSuperLikeConfirmToPaidTicketFromRecommendHigherLike",
  "OnPressSuperLikeConfirmToFreeTicketFromRecommendHigherLike",
  "OnCloseSuperLikeConfirmFromRecommendHigherLike",

  // Advertisements and news
  "OnPressAdvertisementBanner",
  "OnImpressionAdvertisementBanner",
  "OnImpressionSearchUserListAdvertisement",
  "OnPressSearchUserListAdvertisement",
  "OnPressFlexibleNewsModalCTA",
  "OnPressFlashSaleNewsModalCTA",
] as const;

/** Purchases are known to the attribution service only. The app sends none of them itself. */
const purchaseEvents = [
  "WebSubscribeGoldOneMonth",
  "WebSubscribeGoldThreeMonth",
  "WebSubscribeGoldSixMonth",
  "WebSubscribeGoldOneYear",
  "WebSubscribePlatinumOneMonth",
  "WebSubscribePlatinumThreeMonth",
  "WebSubscribePlatinumSixMonth",
  "WebSubscribePlatinumOneYear",
  "WebPurchaseTicket10",
  "WebPurchaseTicket30",
  "WebPurchaseTicket60",
  "WebPurchaseTicket100",
  "WebPurchaseTicket500",
  "WebPurchaseTicket999",
  "WebPurchaseTicket50TrialSale",
  "WebPurchaseTicket10SecondWelcomeTicketSale",
  "WebPurchaseTicket30SecondWelcomeTicketSale",
  "WebPurchaseTicket60SecondWelcomeTicketSale",
  "WebPurchaseTicket100SecondWelcomeTicketSale",
  "WebPurchaseTicket500SecondWelcomeTicketSale",
  "WebUpgradePlatinumOneMonth",
  "WebUpgradePlatinumThreeMonth",
  "WebUpgradePlatinumSixMonth",
  "WebUpgradePlatinumOneYear",
  "AppUpgradePlatinumOneMonth",
  "AppUpgradePlatinumThreeMonth",
  "AppUpgradePlatinumSixMonth",
  "AppUpgradePlatinumOneYear",
  "AppUpgradeRefundPlatinumOneMonth",
  "AppUpgradeRefundPlatinumThreeMonth",
  "AppUpgradeRefundPlatinumSixMonth",
  "AppUpgradeRefundPlatinumOneYear",
  "WebRenewalGoldOneMonth",
  "WebRenewalGoldThreeMonth",
  "WebRenewalGoldSixMonth",
  "WebRenewalGoldOneYear",
  "WebRenewalPlatinumOneMonth",
  "WebRenewalPlatinumThreeMonth",
  "WebRenewalPlatinumSixMonth",
  "WebRenewalPlatinumOneYear",
] as const;

/**
 * Analytics events come first, then purchases: 99 + 40 = 139 keys, the number of distinct ones
 * that the test expects, so adding or removing a key means changing that total as well.
 * `purchaseEvents` is not exported, so other modules reach its keys through this list or through
 * `UserEvent`. The spread keeps the literal types, and an element is typed as the union of both
 * lists.
 */
export const userEvents = [...analyticsEvents, ...purchaseEvents];

/**
 * Lets callers write `UserEvent.Swipe` instead of a bare string. Renaming an entry in a list
 * renames its constant too, so the compiler points out the callers that still use the old one. The
 * text that analytics receives comes from `FirebaseEventName`, not from here.
 */
export const UserEvent = constantsOf(userEvents);
/**
 * Shares its name with the constant, which works because TypeScript keeps types and values apart:
 * one import, or the single re-export in `useUserEvent`, brings both. As it is taken from the
 * constant's keys, the union follows the lists and needs no upkeep of its own.
 */
export type UserEvent = keyof typeof UserEvent;
