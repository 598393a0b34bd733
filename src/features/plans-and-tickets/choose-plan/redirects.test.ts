/*
 * Checks where each of the three plan screens sends eight kinds of member. Every case passes
 * through the real `memberFlags` before the redirect functions see it, so the test covers how a
 * record is read as well as the rules built on it.
 */
import type { CurrentUser } from "~/api/records";
import { memberFlags } from "~/member/current/memberFlags";
import { ladiesPlanRedirect, paidPlanRedirect, upgradeRedirect } from "./redirects";

/**
 * The records hold only the fields these cases need, hence the cast to `CurrentUser` below. The
 * others are built from this one by changing single fields.
 */
const man = { gender: "Man", profile: {}, featureFlags: { featureFlagPlatinumPlan: true } };
const woman = { ...man, gender: "Woman" };
const gold = { ...man, isPaidMember: true, isGoldMember: true };
/**
 * No redirect is `undefined`; the name makes the table readable.
 */
const stays = undefined;

test.each([
  { who: "a member without a record yet", member: undefined, plans: stays, ladies: stays, upgrade: stays },
  { who: "a free man", member: man, plans: stays, ladies: "myPage", upgrade: "myPage" },
  { who: "a man on trial", member: { ...gold, isTrialGold: true }, plans: stays, ladies: "myPage", upgrade: stays },
  { who: "a Gold man", member: gold, plans: "myPage", ladies: "myPage", upgrade: stays },
  { who: "a Gold man of the web", member: gold, paysOnWeb: true, plans: "myPage", ladies: "myPage", upgrade: "myPlan" },
  {
    who: "a Gold man without Platinum",
    member: { ...gold, featureFlags: {} },
    plans: "myPage",
    ladies: "myPage",
    upgrade: "back",
  },
  { who: "a free woman", member: woman, plans: "myPage", ladies: stays, upgrade: "myPage" },
  {
    who: "a paying woman",
    member: { ...woman, isPaidMember: true },
    plans: "myPage",
    ladies: "myPage",
    upgrade: "myPage",
  },
])("where the plan screens send $who", ({ member, paysOnWeb = false, plans, ladies, upgrade }) => {
  const flags = memberFlags(member as CurrentUser | undefined);
  // The three results are compared as one array, so a failure shows all of them side by side.
  expect([paidPlanRedirect(flags), ladiesPlanRedirect(flags), upgradeRedirect(flags, paysOnWeb)]).toEqual([
    plans,
    ladies,
    upgrade,
  ]);
});
