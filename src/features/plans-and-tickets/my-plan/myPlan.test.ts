/*
 * Checks the two decisions behind the plan screen: how a subscription is described, and which way
 * to another plan is shown. Members are built from a small default record, with the fields that
 * matter to a row laid over it.
 */
import type { CurrentUser } from "~/api/records";
import { planChangeOf } from "./planChange";
import { subscriptionStatusOf } from "./planStatus";

/**
 * A fixed moment, from which the expiry dates are counted, keeps the results independent of the
 * real clock.
 */
const now = Date.parse("2026-06-01T03:00:00Z");
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString();
const app = { productId: 4, expiredAt: inHours(500), isExpired: false, isCancelled: false };
const web = { productId: 46, expiredAt: inHours(500), isCanceled: true };

/**
 * The fields come last and replace whole values, so a row with featureFlags: {} turns the Platinum
 * flag off.
 */
const member = (fields: object) =>
  ({
    gender: "Man",
    profile: {},
    currentPaymentPlatform: "Android",
    featureFlags: { featureFlagPlatinumPlan: true },
    ...fields,
  }) as CurrentUser;
/**
 * The productId overrides the 46 in web, which lets a row pay on the web for either plan.
 */
const onWeb = (productId: number) => ({ currentPaymentPlatform: "Web", activeWebSubscription: { ...web, productId } });

test.each([
  [{ latestSubscription: app }, { status: "有料会員", plan: "ゴールド 1年", paymentMethod: "アプリ" }],
  [{ latestSubscription: { ...app, isExpired: true } }, { status: "無料会員", plan: "-", expiredAt: "-" }],
  [{ latestSubscription: { ...app, productId: 999 } }, { status: "有料会員", plan: "-" }],
  [
    { ...onWeb(46), latestSubscription: app },
    { plan: "プラチナ 3ヶ月", isCancelled: true },
  ],
  [{ currentPaymentPlatform: "Web", latestSubscription: app }, { plan: "ゴールド 1年" }],
])("the status of %j", (fields, status) => {
  // toMatchObject compares just the fields a row names, so rows can leave out the rest of the
  // status.
  expect(subscriptionStatusOf(member(fields), now)).toMatchObject(status);
});

// These rows stand on both edges of the warning: 95 hours are 3 whole days and warn, 96 are 4 and
// do not.
test.each([
  { hours: 96, warns: false },
  { hours: 95, warns: true },
  { hours: -23, warns: true },
  { hours: -24, warns: false },
  { hours: 48, isCancelled: true, warns: false },
])("a renewal in $hours hours (cancelled: $isCancelled) warns: $warns", ({ hours, isCancelled = false, warns }) => {
  const latestSubscription = { ...app, expiredAt: inHours(hours), isCancelled };
  expect(subscriptionStatusOf(member({ latestSubscription }), now).showRenewalWarning).toBe(warns);
});

// A trial of Gold leads to choosePlatinum like having no plan, as there is no paid Gold to
// upgrade.
test.each([
  [{ isGoldMember: true }, "upgradeInApp"],
  [{ isGoldMember: true, featureFlags: {} }, undefined],
  [{ isGoldMember: true, isTrialGold: true }, "choosePlatinum"],
  [{}, "choosePlatinum"],
  [{ isPlatinumMember: true }, "stepsDownToGold"],
  [{ gender: "Woman", memberStatus: "Ladies" }, undefined],
  [{ gender: "Woman" }, undefined],
  [{ ...onWeb(43), featureFlags: {} }, "upgradeByEmail"],
  [{ ...onWeb(43), accountType: "Test" }, undefined],
  [{ ...onWeb(46), isPlatinumMember: true }, undefined],
])("%j is shown the way %s", (fields, change) => {
  expect(planChangeOf(member(fields))).toBe(change);
});
