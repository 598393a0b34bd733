import type { CurrentUser } from "~/api/records";

export type Payments = Partial<Pick<CurrentUser, "currentPaymentPlatform">> & {
  latestSubscription?: { expiredAt?: string | null } | null;
  activeWebSubscription?: { expiredAt: string; isCanceled?: boolean | null } | null;
};

/** What a withdrawal at `now` would cut short, and what the member has to stop first. */
export function whatStillRuns(member: Payments | undefined, now: number) {
  const ifAhead = (end: string | null | undefined) => (end && Date.parse(end) > now ? end : undefined);
  const webPlanEnd = ifAhead(member?.activeWebSubscription?.expiredAt);
  const platform = member?.currentPaymentPlatform;
  return {
    /** Nothing when no plan runs. */
    planEnd: ifAhead(member?.latestSubscription?.expiredAt) ?? webPlanEnd,
    isPaidInStore: platform === "Ios" || platform === "Android",
    isWebRenewalPending: !!webPlanEnd && !member?.activeWebSubscription?.isCanceled,
  };
}
