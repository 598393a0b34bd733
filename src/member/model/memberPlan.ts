/*
 * Holds the labels of the member statuses and the groups they fall into. The label records must
 * name every status, so a new one does not compile until it has a label; the group arrays have no
 * such check. Wider groups are spread from narrower ones, so a change there reaches them.
 */
import type { MemberStatus } from "~/api/generated";

export const MemberStatusAppLabels: Readonly<Record<MemberStatus, string>> = {
  Free: "ノーマル",
  FreeGold: "ゴールド",
  FreePlatinum: "プラチナ",
  TrialGold: "ゴールド（無料体験中）",
  Gold: "ゴールド",
  Platinum: "プラチナ",
  Ladies: "レディース",
};

/**
 * Free must come after the spread, or the app's label would win.
 */
export const MemberStatusWebLabels: typeof MemberStatusAppLabels = { ...MemberStatusAppLabels, Free: "無料" };

// What a member may do is for the server's flags to say (`isPaidMember` and the like), not for these groups.
type Plans = readonly MemberStatus[];

export const FREE_PAID_MEMBER_STATUSES: Plans = ["FreeGold", "FreePlatinum"];
export const TRIAL_PAID_MEMBER_STATUSES: Plans = ["TrialGold"];
export const PAID_MEMBER_STATUSES_WITHOUT_FREE: Plans = ["Gold", "Platinum", "Ladies"];
/**
 * TrialGold is in neither of the other two groups spread here, so it has to be added by its own.
 */
export const PAID_MEMBER_STATUSES_WITH_FREE: Plans = [
  ...FREE_PAID_MEMBER_STATUSES,
  ...PAID_MEMBER_STATUSES_WITHOUT_FREE,
  ...TRIAL_PAID_MEMBER_STATUSES,
];

export const GoldMemberStatuses: Plans = ["FreeGold", "Gold", "TrialGold"];
export const PlatinumMemberStatuses: Plans = ["FreePlatinum", "Platinum"];
export const LadiesMemberStatuses: Plans = ["Ladies"];
/**
 * Together with PlatinumMemberStatuses this covers all seven statuses, without overlap.
 */
export const NonPlatinumMemberStatuses: Plans = [...GoldMemberStatuses, ...LadiesMemberStatuses, "Free"];
