/** The tabs of the men's plan screen, as its `defaultTabName` names them. */
export const PaidPlanTabs = { GoldMember: "GoldMember", PlatinumMember: "PlatinumMember" } as const;

export type PaidPlanTab = keyof typeof PaidPlanTabs;
