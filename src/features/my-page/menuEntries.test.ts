/*
 * Checks the rows that `menuEntries` gives for different members: their values, routes, unread
 * counts and texts, and the rows that appear only under a condition. Each case changes a few facts
 * of one ordinary free member.
 */
import { menuEntries, type MenuFacts, type MenuRow } from "./menuEntries";

const noUnread = { footprintCount: 0, ambassadorReferralCount: 0, ambassadorReferralFirstViewCount: 0 };

function rowsOf(facts: Partial<MenuFacts>) {
  const entries = menuEntries({
    isWoman: false,
    isSuspending: false,
    isPaidMember: false,
    isPaidPlanJoinable: true,
    isCelebrityCertified: false,
    memberStatus: "Free",
    featureFlags: {},
    unreadCount: noUnread,
    visitorCount: 0,
    isDevelopment: false,
    ...facts,
  });
  // The list also holds plain strings, which have no `name` to look for and are left out.
  return entries.filter((entry) => typeof entry !== "string");
}

const ladies = { featureFlags: { featureFlagLadiesPlan: true } };

// The ladies' row needs both the flag and a woman; with one of them alone the usual status row
// remains. The referral row adds its two counts, 2 + 1 = 3, but only the first-view count makes it
// new.
test.each<[Partial<MenuFacts>, Partial<MenuRow> & { name: string }]>([
  [ladies, { name: "会員ステータス", value: "ノーマル", route: "PaidPlan" }],
  [{ isWoman: true }, { name: "会員ステータス" }],
  [
    { memberStatus: undefined, isPaidPlanJoinable: false },
    { name: "会員ステータス", value: "", route: "MyPlan" },
  ],
  [
    { ...ladies, isWoman: true },
    { name: "レディースプラン", value: "未加入", route: "PaidLadiesPlan" },
  ],
  [
    { ...ladies, isWoman: true, isPaidMember: true },
    { name: "レディースプラン", value: "加入済み", route: "MyPlan" },
  ],
  [{ isSuspending: true }, { name: "各種証明", route: "Unsuspend" }],
  [{ unreadCount: { ...noUnread, ambassadorReferralCount: 2 } }, { name: "ご友人推薦", unread: 2, isNew: false }],
  [
    { unreadCount: { ...noUnread, ambassadorReferralCount: 2, ambassadorReferralFirstViewCount: 1 } },
    { name: "ご友人推薦", unread: 3, isNew: true },
  ],
  [
    { isWoman: true, visitorCount: 3 },
    { name: "足あと", unread: 0, chip: undefined, bottomText: "今週で3人のお相手が興味を持っています" },
  ],
  [
    { unreadCount: { ...noUnread, footprintCount: 2 } },
    { name: "足あと", unread: 2, chip: undefined, bottomText: undefined },
  ],
])("%j gives the row %j", (facts, row) => {
  // Compares just the fields that a case names, so the row with a name alone merely has to exist.
  // A field given as undefined must be undefined.
  expect(rowsOf(facts).find(({ name }) => name === row.name)).toMatchObject(row);
});

test.each<[string, Partial<MenuFacts>]>([
  ["著名人特典", { isCelebrityCertified: true }],
  ["ヴェルモリアステッカー", { featureFlags: { featureFlagApplySticker: true } }],
  ["develop", { isDevelopment: true }],
])("%s is there only with %j", (name, facts) => {
  const usual = rowsOf({}).map((row) => row.name);
  // Names that the ordinary member has too are dropped, so the fact must add exactly this one row.
  expect(rowsOf(facts).flatMap((row) => (usual.includes(row.name) ? [] : row.name))).toEqual([name]);
});
