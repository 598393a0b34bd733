/*
 * Makes members and puts them into a world. Everybody starts as the blank record; addApplicant
 * lays the given fields over it, flags the profile items already filled in and registers the
 * member. addMember first works out the usual fields of an active member and then goes through
 * addApplicant. The birthday is what is stored, and the age follows from it and the world's clock.
 */
import { differenceInYears } from "date-fns/differenceInYears";
import { subYears } from "date-fns/subYears";
import { CurrentUserFragmentFragmentDoc, FeatureFragsForUserFragmentDoc, type UserStatus } from "~/api/generated";
import { DAY } from "../clock";
import type { World } from "../world";
import { layOver, type DeepPartial } from "./layOver";
import type { Member, Photo } from "./member";
import { bonusItems, filledBonusItems, selectedNames } from "./profileItems";

export const firstOwnId = 1000;
/**
 * In these states addMember leaves the identity check at None unless told otherwise: Screening
 * gives None, Active gives Passed.
 */
const beforeIdentityCheck: UserStatus[] = ["Unscreened", "Screening", "Failed", "Passed", "Unidentified"];

/**
 * Builds a new record on each call, so no two members share their flags.
 */
const all = <T>(names: string[], value: boolean) => Object.fromEntries(names.map((name) => [name, value])) as T;

/** Somebody who has only just signed up: nothing optional filled in, no guide or prompt waiting. */
function blankMember(world: World, id: number): Member {
  return {
    id,
    uuid: `00000000-0000-4000-8000-${String(id).padStart(12, "0")}`,
    accountType: "Real",
    gender: "Man",
    birthday: "",
    // Follows the world's clock, so moving the clock ages the member. Spreading a member into
    // another object copies only the number of that moment.
    get age() {
      return differenceInYears(world.clock.now(), this.birthday);
    },
    // layOver assigns the age like any other field, which ends up here and moves the birthday. The
    // 100 days keep the birthday clear of today: on 1 June 2025 an age of 30 gives 21 February
    // 1995, and the member stays 30 until the next February.
    set age(age) {
      const day = subYears(world.clock.now() - 100 * DAY, age)
        .toISOString()
        .slice(0, 10);
      this.birthday = `${day}T00:00:00.000Z`;
    },
    realName: null,
    phoneNumber: null,
    lineAccount: null,
    appleAccount: null,
    email: null,
    expoPushToken: null,
    hasPushNotifyPermission: false,
    lastAccessedAt: world.clock.text(),
    onlineStatus: "Online",

    status: "Unscreened",
    screeningFailedReason: null,
    suspension: null,
    awaitedConsents: [],
    fiveLevelRank: "None",
    isNewUser: false,
    isTrustMode: false,
    recommendHigherLikeWhenLikedByOthers: false,

    identificationStatus: "None",
    incomeConfirmationStatus: "None",
    jobCertificationStatus: "None",
    latestIdentificationImage: null,
    latestIncomeConfirmationImage: null,
    latestJobCertificationImage: null,
    celebrityCertificationStatus: null,
    lastCelebrityCertificationFailedMessage: null,
    celebrityCertifications: [],

    memberStatus: "Free",
    latestSubscription: null,
    activeWebSubscription: null,
    purchaseTicket: 0,
    bonusTicket: 0,
    ticketHistory: [],
    offers: {},
    campaignCodes: [],
    trustModeJobCategoryIds: [],
    openedNotifications: [],
    passedSomeoneIds: [],
    isAvailableFlashReferralCampaign: false,
    isWelcomeReferralCampaignActive: false,
    isTopVelmoriaAmbassadorReferralBonusActive: false,
    isReferralLimitUnlocked: false,
    remainingReferralCount: 3,

    photos: [],
    profile: {
      companyNamePublicSetting: "Public",
      qualification: [],
      favoriteFood: [],
      favoriteAlcohol: [],
      favoriteLuxuryItem: [],
      hobby: [],
      goodStore: [],
      goodCountry: [],
      favoriteBrand: [],
      ownedVehicle: [],
      collectedWork: [],
      profileTraits: [],
    },
    latestIncome: null,
    latestSelfIntroduction: null,
    userHobbyTags: [],
    receivedAmbassadorReferralComments: [],
    onboardingBonusTicketStatus: { profile: all(bonusItems, false) },
    isCompletedOnboardingBonusTicket: false,

    userSetting: {
      profileImagePublicSetting: "All",
      isEmailEnable: true,
      isAdvertisingEmailEnable: true,
      hasTrackingPermission: false,
      firstMessageTemplate: null,
      enableFirstMessageTemplateDialog: true,
      isFootprintHidden: false,
      isPickupHidden: false,
      isSearchAndRecommendHidden: false,
      isCelebrityBadgeVisible: true,
      receiveLikeNotification: true,
      receiveMatchNotification: true,
      receiveMessageNotification: true,
      receiveVideoCallNotification: true,
      receiveDailyPickupNotification: true,
      receiveAdminNotification: true,
    },
    userSettingPreference: {
      ageFrom: null,
      ageTo: null,
      searchCondition: null,
      approachFilterCondition: null,
      sortCondition: "Recommend",
    },
    userComputed: {
      identificationImageSubmitCount: 0,
      incomeConfirmationImageSubmitCount: 0,
      jobCertificationImageSubmitCount: 0,
      createdUserCount: 1,
      isInvitedByAmbassador: false,
    },
    userHistory: {},

    ...all<object>(
      selectedNames(CurrentUserFragmentFragmentDoc).filter((name) => name.startsWith("needsShowFirst")),
      false,
    ),
    needsShowPickupTutorial: false,
    needsRequestAppReview: false,
    abTestPaidPlanScreen: "None",
    abTestContinuousBlur: "None",
    abTestAppSubscriptionsToWeb: "None",
    featureFlags: {
      ...all<Member["featureFlags"]>(selectedNames(FeatureFragsForUserFragmentDoc), false),
      featureFlagCelebrityCertification: true,
      featureFlagActiveSomeoneId: 2,
    },

    pinned: {},
    pinnedCounts: {},
  };
}

/**
 * Counts on from the highest id in use: with members 1 and 2 the next is 1000, then 1001.
 */
const nextMemberId = (world: World) => Math.max(firstOwnId - 1, ...world.members.keys()) + 1;

/** The account that a sign-up makes. */
export function addApplicant(world: World, given: DeepPartial<Member>) {
  // The age comes first, so a birthday in the given fields is laid on after it and wins; without
  // either the member is 30.
  const member = layOver(blankMember(world, given.id ?? nextMemberId(world)), { age: 30, ...given });
  // Marks the items that are filled in from the start. Only true is laid on, so flags that were
  // given stay.
  for (const item of filledBonusItems(member.profile))
    layOver(member.onboardingBonusTicketStatus.profile, { [item]: true });
  // The world holds this very object, so what a caller changes on the returned member changes in
  // the world too. Whether a given id is already taken is not checked.
  world.members.set(member.id, member);
  return member;
}

/** A made-up photo of the member, which has passed. The first one is the main photo. */
export function addPortrait(world: World, member: Member, more?: Partial<Photo>) {
  // Counted before the push: 0 for the first photo, which makes it the main one, then 1, 2 and so
  // on.
  const outfit = member.photos.length;
  const picture = { kind: "portrait", person: member.id, gender: member.gender, outfit } as const;
  const photo: Photo = { id: world.nextId(), isMain: outfit === 0, status: "Passed", picture, ...more };
  member.photos.push(photo);
  return photo;
}

/** A plan bought in the app ten days ago, for three months. */
export function runningSubscription(world: World, productId: number) {
  const period = { purchasedAt: world.clock.text(-10 * DAY), expiredAt: world.clock.text(80 * DAY) };
  // The flags are stored, not worked out from the dates: paymentPlatformOf reads isExpired, not
  // expiredAt.
  return { productId, ...period, cancelledAt: null, isExpired: false, isCancelled: false };
}

/**
 * Product ids by member status. A status that is not here, such as Free or TrialGold, brings no
 * subscription unless one is given.
 */
const threeMonthPlans: Record<string, number> = { Gold: 2, Platinum: 6, Ladies: 50 };

/** A made-up member. Unless told otherwise: active and identified, with a photo and tickets. */
export function addMember(world: World, given: DeepPartial<Member>) {
  // Taken out first because the phone number, email, nickname and check results are made from
  // them.
  const { id = nextMemberId(world), gender = "Man", status = "Active" } = given;
  const plan = threeMonthPlans[given.memberStatus ?? ""];
  const usual: DeepPartial<Member> = {
    id,
    gender,
    status,
    phoneNumber: `0900000${String(id).padStart(4, "0")}`,
    email: `member${id}@velmoria.example`,
    identificationStatus: beforeIdentityCheck.includes(status) ? "None" : "Passed",
    screeningFailedReason: status === "Failed" ? "Other" : null,
    fiveLevelRank: "Star3",
    bonusTicket: 20,
    latestSubscription: plan && !given.activeWebSubscription ? runningSubscription(world, plan) : null,
    profile: {
      nickname: gender === "Man" ? "たろう" : "はな",
      residencePrefecture: "Tokyo",
      graduation: "University",
      jobCategoryId: 52,
      income: "Lt750",
    },
  };

  // The given fields win one by one, also inside records: a profile with only a company name keeps
  // the usual nickname. An undefined leaves the usual value, a null replaces it.
  const member = addApplicant(world, layOver(usual, given));
  // An empty list counts as given and makes a member without photos.
  if (!given.photos) addPortrait(world, member);
  return member;
}
