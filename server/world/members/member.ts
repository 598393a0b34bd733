import type { LatestScreeningImageQuery, UserStatus } from "~/api/generated";
import type { CurrentUser, ResizedProfileImage, UnreadCount, User } from "~/api/records";
import type { Offers, Picture, TicketHistoryRow } from "../records";

/** The fields of the member record that follow from others: `views.ts` works them out, nobody stores them. */
export type WorkedOut = Pick<
  CurrentUser,
  | "isIdentified"
  | "isIncomeConfirmed"
  | "isJobCertified"
  | "isAllCertified"
  | "isCelebrityCertified"
  | "isRescreening"
  | "isTopVelmoria"
  | "isProfileImagePrivate"
  | "isGoldMember"
  | "isPlatinumMember"
  | "isTrialGold"
  | "isPaidMember"
  | "isPaidContentAvailable"
  | "isPaidPlanJoinable"
  | "isReadStatusDisplayEnabled"
  | "hasSubscribed"
  | "currentPaymentPlatform"
  | "canUnsuspend"
  | "hasFirstMessageTemplate"
  | "profileInputRate"
  | "visibleReceivedAmbassadorReferralComments"
> & { totalTicket: number };

type AlwaysThere =
  | "userSetting"
  | "userSettingPreference"
  | "userComputed"
  | "userHistory"
  | "featureFlags"
  | "onboardingBonusTicketStatus";

export type Photo = Pick<ResizedProfileImage, "id" | "isMain" | "status" | "aiApproval" | "aiDeniedReason"> & {
  picture: Picture;
  /** What a walk has laid over the photo's record. */
  pinned?: Partial<ResizedProfileImage>;
};

type ScreeningImage = NonNullable<LatestScreeningImageQuery["latestIdentificationImage"]>;

export type Member = Omit<CurrentUser, keyof WorkedOut | AlwaysThere | "resizedProfileImages"> & {
  [Field in AlwaysThere]: NonNullable<CurrentUser[Field]>;
} & Pick<User, "lastAccessedAt" | "onlineStatus" | "recommendHigherLikeWhenLikedByOthers"> & {
    phoneNumber: string | null;
    lineAccount: string | null;
    appleAccount: string | null;
    birthday: string;
    realName: { lastName: string; firstName: string } | null;

    photos: Photo[];
    latestIdentificationImage: ScreeningImage | null;
    /** The outside identity check was opened, and the member has not come back from it. */
    isInIdentityCheck?: boolean;
    latestIncomeConfirmationImage: ScreeningImage | null;
    latestJobCertificationImage: ScreeningImage | null;

    purchaseTicket: number;
    bonusTicket: number;
    /** Newest first. */
    ticketHistory: TicketHistoryRow[];
    offers: Offers;
    /** Of the two free likes that come with the first plan. */
    usedFirstPlanLikes?: ("SuperLike" | "MessageLike")[];
    /** The number of the day on which the free like of the top picks was last used. */
    topPicksFreeLikeDay?: number;
    campaignCodes: string[];
    stickerApplications?: number;
    enteredSomeoneIds?: number[];
    /** The rounds of the lottery that the member has joined. */
    lotteryRounds?: number[];
    /** When a lottery ticket was last announced. */
    lotteryModalLog?: { id: number; userId: number; createdAt: string };
    trustModeJobCategoryIds: number[];
    /** Of those who signed up. Its days count from their first pickup. */
    afterStartBonus?: { firstDay?: number };
    openedNotifications: { notificationId: string; openedAt: string }[];

    suspension: { since: string; statusBefore: UserStatus } | null;
    /** The documents whose latest version still waits for the member's consent. */
    awaitedConsents: ("TermsOfService" | "PrivacyPolicy" | "LatestPrivacyPolicy")[];

    /** Stands in a list, and has withdrawn by the time somebody opens the profile. */
    leavesWhenOpened?: boolean;

    /** What a walk has set against what the state would give. */
    pinned: Partial<WorkedOut>;
    pinnedCounts: Partial<UnreadCount>;
  };
