// The server's grants of bonus tickets, and how many each one gives.
import { constantsOf } from "~/core/tables";

/** Earned once, for a first step. */
const onboardingGrants = {
  PassedScreening: 10,
  OnboardingFirstLike: 5,
  OnboardingFirstMessage: 5,
  OnboardingIdentification: 5,
  OnboardingProfileRecentVisitedTown: 1,
  OnboardingProfileRecentDeliciousFood: 1,
  OnboardingProfileRecentViewedMovie: 1,
  OnboardingProfileRecentPurchasedItem: 1,
  OnboardingProfileRecentFavorite: 1,
  OnboardingProfileCommunicationType: 1,
  OnboardingProfileHeight: 1,
  OnboardingProfileBodyShape: 1,
  OnboardingProfileBloodType: 1,
  OnboardingProfileResidencePrefectureDetail: 1,
  OnboardingProfileBirthPrefecture: 1,
  OnboardingProfileBirthPrefectureDetail: 1,
  OnboardingProfileSibling: 1,
  OnboardingProfileCompanyName: 1,
  OnboardingProfileQualificationInput: 1,
  OnboardingProfileMarriageHistory: 1,
  OnboardingProfileMarriageView: 1,
  OnboardingProfileChildrenExist: 1,
  OnboardingProfileWantChild: 1,
  OnboardingProfileHouseWork: 1,
  OnboardingProfileFirstDatePaymentPreference: 1,
  OnboardingProfileUniversityName: 1,
  OnboardingProfileHousemate: 1,
  OnboardingProfileHoliday: 1,
  OnboardingProfileFavoriteFoodInput: 1,
  OnboardingProfileDrinking: 1,
  OnboardingProfileFavoriteAlcoholInput: 1,
  OnboardingProfileSmoking: 1,
  OnboardingProfileMbti: 1,
  OnboardingProfileFavoriteLuxuryItemInput: 1,
  OnboardingProfileHobbyInput: 1,
  OnboardingProfileGoodStoreInput: 1,
  OnboardingProfileGoodCountryInput: 1,
  OnboardingProfileFavoriteBrandInput: 1,
  OnboardingProfileOwnedVehicleInput: 1,
  OnboardingProfileCollectedWorkInput: 1,
  OnboardingProfileSelfIntroduction: 1,
  OnboardingProfileImage1: 2,
  OnboardingProfileImage2: 2,
  OnboardingProfileImage3: 2,
  OnboardingProfileImage4: 2,
  OnboardingProfileImage5: 2,
  OnboardingProfileJobDetail: 1,
  OnboardingALLSwiped: 3,
} as const;

/**
 * The names, the type and the amounts below all derive from this table, with the onboarding grants
 * spread in. A new first-step grant is therefore added to the table above, any other one here.
 * With as const each amount keeps its literal type.
 */
const grants = {
  CustomerSupport: 10,
  ...onboardingGrants,
  LineAccountLinked: 10,
  PurchasePlatinumOneMonth: 10,
  PurchasePlatinumThreeMonth: 30,
  PurchasePlatinumSixMonth: 100,
  PurchasePlatinumOneYear: 300,
  SubscriptionWillExpires: 30,
  EveryMonthTicketForWoman: 30,
  EveryMonthTicketForManGold: 30,
  EveryMonthTicketForManGoldByBonus: 40,
  EveryMonthTicketForManPlatinum: 50,
  EveryMonthTicketForManPlatinumByBonus: 60,
  TicketForManPlatinumByUpgrade: 20,
  TicketForManPlatinumByUpgradeBonus: 30,
  RankRewardStar2: 5,
  RankRewardStar3: 10,
  RankRewardStar4: 20,
  RankRewardStar5: 30,
  CampaignGive10Ticket: 10,
  ExtraTicketSale30: 5,
  ExtraTicketSale60: 10,
  ExtraTicketSale100: 20,
  ExtraTicketSale500: 100,
  ExtraTicketSale500HighIncome: 120,
  ExtraTicketSale10LowIncome: 2,
  ExtraTicketSale500LowIncome: 120,
  AmbassadorReferralRewardForAmbassador: 15,
  AmbassadorReferralFlashCampaignRewardForAmbassador: 30,
  AmbassadorReferralWelcomeCampaignRewardForAmbassador: 30,
  AmbassadorReferralCompleteRewardForAmbassador: 50,
  AmbassadorReferralRewardForReferred: 15,
  AmbassadorReferralFlashCampaignRewardForReferred: 30,
  AmbassadorReferralWelcomeCampaignRewardForReferred: 30,
  AmbassadorStampConversion: 15,
  CampaignBonusTicketForWoman_1215_0108: 100,
  CampaignReferral_1215: 50,
  VelmoriaJumboParticipationPrize: 10,
  PlatinumTicketGoGo: 50,
} as const;

/**
 * Object.keys is typed as string[], so the cast brings back the exact names. It holds as long as
 * the table is a plain literal with no keys beyond its type.
 */
const namesOf = <Name extends string>(table: Record<Name, number>) => constantsOf(Object.keys(table) as Name[]);

/**
 * Just the first-step grants; the same names also stand in BonusTicketNameEnum, since grants
 * contains that table.
 */
export const OnboardingBonusTicketNameEnum = namesOf(onboardingGrants);

export const BonusTicketNameEnum = namesOf(grants);
/**
 * Shares its name with the constant above, which TypeScript allows because types and values are
 * kept apart. A key added to grants widens it at once.
 */
export type BonusTicketNameEnum = keyof typeof grants;

/**
 * extraTicketCount looks up its amounts here, so ExtraTicketSale500HighIncome gives 120. The two
 * added keys are outside the BonusTicketNameEnum type, so they cannot stand in a Grants list or in
 * a pack's bonuses.
 */
export const BonusTicketCountEnum = {
  ...grants,
  // Amounts only: no grant bears these two names.
  AmbassadorReferralRewardForAmbassadorCampaign: 10,
  AmbassadorReferralRewardForTopVelmoriaBonus: 5,
} as const;

/**
 * Checks each listed name against the table, so renaming a grant there breaks the lists below at
 * compile time.
 */
type Grants = readonly BonusTicketNameEnum[];

/**
 * The amounts behind these are 5, 10, 20 and 30; the table has no grant for a single star.
 */
export const BONUS_TICKET_NAMES_RANK_REWARD: Grants = [
  "RankRewardStar2",
  "RankRewardStar3",
  "RankRewardStar4",
  "RankRewardStar5",
];
/**
 * The 50 of EveryMonthTicketForManPlatinum is also written as PLATINUM_PLAN_MONTHLY in
 * ticketConstants, so the two have to be changed together.
 */
export const PLATINUM_TICKET_NAMES: Grants = [
  "EveryMonthTicketForManPlatinum",
  "EveryMonthTicketForManPlatinumByBonus",
  "TicketForManPlatinumByUpgrade",
  "TicketForManPlatinumByUpgradeBonus",
];
/**
 * Worth 30 tickets, the figure that GOLD_PLAN_MONTHLY repeats.
 */
export const GOLD_TICKET_NAMES: Grants = ["EveryMonthTicketForManGold"];
