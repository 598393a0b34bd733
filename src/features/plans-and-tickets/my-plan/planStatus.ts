/*
 * Turns a member's payment records into the texts and flags of the plan screen. It first picks the
 * subscription that counts, then formats it, or returns a fixed set of dashes if there is none.
 */
import { differenceInDays } from "date-fns/differenceInDays";
import type { CurrentUser } from "~/api/records";
import { DateUtils } from "~/core/dates/dates";
import { findSubscriptionPlanType, SubscriptionPlanTypeLabel } from "../prices/catalogue";

type Payer = Pick<CurrentUser, "currentPaymentPlatform" | "activeWebSubscription" | "latestSubscription">;

function runningSubscriptionOf({ currentPaymentPlatform, activeWebSubscription: web, latestSubscription }: Payer) {
  // The web record spells its flag isCanceled; copying it to isCancelled gives both sources one
  // shape. A web payer without a web subscription falls through to the latest one.
  if (currentPaymentPlatform === "Web" && web) return { ...web, isCancelled: !!web.isCanceled };
  return latestSubscription && !latestSubscription.isExpired ? latestSubscription : undefined;
}

const withoutPlan = {
  status: "無料会員",
  plan: "-",
  paymentMethod: "-",
  expiredAt: "-",
  isCancelled: false,
  showRenewalWarning: false,
};

export function subscriptionStatusOf(member: Payer, currentTime: number) {
  const subscription = runningSubscriptionOf(member);
  if (!subscription) return withoutPlan;

  const { productId, expiredAt, isCancelled } = subscription;
  const planType = findSubscriptionPlanType(productId);
  // Part days are cut off towards zero, so 23 hours past expiry still counts as 0 and warns, while
  // 24 hours past gives -1 and does not.
  const wholeDaysLeft = differenceInDays(expiredAt, currentTime);
  return {
    status: "有料会員",
    plan: planType ? SubscriptionPlanTypeLabel[planType] : "-",
    paymentMethod: member.currentPaymentPlatform === "Web" ? "クレジットカード（Web経由）" : "アプリ",
    expiredAt: DateUtils.format(expiredAt, "yyyy/MM/dd HH:mm"),
    isCancelled,
    showRenewalWarning: !isCancelled && wholeDaysLeft >= 0 && wholeDaysLeft <= 3,
  };
}
