/*
 * Turns a flat set of facts about the member into the ordered rows of the menu, as plain data
 * without hooks or requests. `menuEntries` fixes the order and passes the facts on to small
 * builders for the rows whose texts, counts or destination vary. A row that depends on a condition
 * leaves `false` in its place when it does not apply, and the last step drops those. Separators
 * and the banner slot are strings in the same array, so whoever draws the list must tell them from
 * row objects.
 */
import type { MemberStatus } from "~/api/generated";
import type { FeatureFlagsForUser, UnreadCount } from "~/api/records";
import type { Destination } from "~/core/navigation/useOpenRoute";
import { MemberStatusAppLabels } from "~/member/model/memberPlan";

export type MenuFacts = {
  isWoman: boolean;
  isSuspending: boolean;
  isPaidMember: boolean;
  isPaidPlanJoinable: boolean;
  isCelebrityCertified: boolean;
  memberStatus: MemberStatus | null | undefined;
  /**
   * Partial, so a flag that is absent reads as undefined and counts as switched off.
   */
  featureFlags: Partial<Pick<FeatureFlagsForUser, "featureFlagLadiesPlan" | "featureFlagApplySticker">>;
  unreadCount: Pick<UnreadCount, "footprintCount" | "ambassadorReferralCount" | "ambassadorReferralFirstViewCount">;
  /** Who has looked at the profile this week, whether the member has seen that or not. */
  visitorCount: number;
  isDevelopment: boolean;
};

export type MenuIcon =
  | "plan"
  | "certification"
  | "celebrity"
  | "friend"
  | "footprints"
  | "myLikes"
  | "skipped"
  | "aboutProfile"
  | "sticker"
  | "story"
  | "help"
  | "safety";

export type MenuRow = {
  name: string;
  /**
   * Left out by the development row, so a drawer has to cope with a row that has no icon.
   */
  icon?: MenuIcon;
  route: Destination;
  /** Stands before the arrow. */
  value?: string;
  unread?: number;
  isNew?: boolean;
  chip?: string;
  bottomText?: string;
};

export type MenuEntry = MenuRow | "separator" | "banners";

/**
 * The ladies' row needs both the gender and the flag, and then `isPaidMember` picks its value and
 * its route together. In the other row the two are independent: the status gives only the label,
 * empty when it is null, while `isPaidPlanJoinable` alone picks the route.
 */
function planRow({ isWoman, featureFlags, isPaidMember, isPaidPlanJoinable, memberStatus }: MenuFacts): MenuRow {
  if (isWoman && featureFlags.featureFlagLadiesPlan) {
    return {
      name: "レディースプラン",
      icon: "plan",
      value: isPaidMember ? "加入済み" : "未加入",
      route: isPaidMember ? "MyPlan" : "PaidLadiesPlan",
    };
  }
  return {
    name: "会員ステータス",
    icon: "plan",
    value: memberStatus ? MemberStatusAppLabels[memberStatus] : "",
    route: isPaidPlanJoinable ? "PaidPlan" : "MyPlan",
  };
}

/**
 * First views count twice over, as the "new" mark and in the sum. With 1 first view and 2
 * referrals the row is new and shows 3; with 0 and 2 it shows 2 without the mark.
 */
const referralRow = ({ unreadCount }: MenuFacts): MenuRow => ({
  name: "ご友人推薦",
  icon: "friend",
  isNew: unreadCount.ambassadorReferralFirstViewCount > 0,
  unread: unreadCount.ambassadorReferralFirstViewCount + unreadCount.ambassadorReferralCount,
  route: { name: "AmbassadorReferral", params: { fromMyPage: true } },
});

/**
 * The badge and the texts follow different counts: with 5 visitors and a footprint count of 0, the
 * bottom text speaks of 5 people while `unread` is 0. The chip is further withheld from women, the
 * bottom text is not.
 */
const footprintRow = ({ unreadCount, visitorCount, isWoman }: MenuFacts): MenuRow => ({
  name: "足あと",
  icon: "footprints",
  unread: unreadCount.footprintCount,
  chip: visitorCount > 0 && !isWoman ? "マッチング率が2.8倍" : undefined,
  bottomText: visitorCount > 0 ? `今週で${visitorCount}人のお相手が興味を持っています` : undefined,
  route: "FootprintList",
});

export function menuEntries(facts: MenuFacts): MenuEntry[] {
  const { isSuspending, isCelebrityCertified, featureFlags, isDevelopment } = facts;
  // An optional row must yield exactly `false`, hence the `!!` before a flag that may be
  // undefined: an undefined entry would pass the filter below.
  const entries: (MenuEntry | false)[] = [
    "separator",
    planRow(facts),
    "banners",
    { name: "各種証明", icon: "certification", route: isSuspending ? "Unsuspend" : "MemberStatus" },
    isCelebrityCertified && { name: "著名人特典", icon: "celebrity", route: "CelebrityCertificationGet" },
    referralRow(facts),
    footprintRow(facts),
    { name: "あなたからのいいね", icon: "myLikes", route: "MyLikeList" },
    { name: "スキップしたお相手", icon: "skipped", route: "RejectedList" },
    "separator",
    { name: "プロフィールについて", icon: "aboutProfile", route: "CardDescription" },
    !!featureFlags.featureFlagApplySticker && {
      name: "ヴェルモリアステッカー",
      icon: "sticker",
      route: "ApplySticker",
    },
    { name: "ヴェルモリアストーリー", icon: "story", route: "VelmoriaStory" },
    { name: "ヘルプ", icon: "help", route: "Help" },
    { name: "セーフティセンター", icon: "safety", route: "SafetyCenter" },
    isDevelopment && { name: "develop", route: "Develop" },
  ];
  // Comparing with `false` itself also narrows the type, so the result fits `MenuEntry[]`.
  return entries.filter((entry) => entry !== false);
}
