import { timeOf } from "../../model/matches";

const DAY_MS = 24 * 60 * 60 * 1000;
const WARNING_DAYS = 3;

type Member = {
  isIdentified: boolean;
  isPaidContentsAvailable: boolean;
  /** Of the store. A plan that runs on the web may have taken its place. */
  latestSubscription?: { cancelledAt?: string | null; expiredAt?: string | null };
  currentUser?: { currentPaymentPlatform?: string | null };
};

type ListAlert = { kind: "identity" | "plan" } | { kind: "renewal"; daysLeft: number };

/** The first thing that stands, or will soon stand, between the member and their matches. */
export function listAlertOf(
  { isIdentified, isPaidContentsAvailable, latestSubscription, currentUser }: Member,
  now: number,
): ListAlert | undefined {
  if (!isIdentified) return { kind: "identity" };
  if (!isPaidContentsAvailable) return { kind: "plan" };
  if (currentUser?.currentPaymentPlatform === "Web") return;

  const leftMs = (timeOf(latestSubscription?.expiredAt) ?? now) - now;
  const daysLeft = Math.floor(leftMs / DAY_MS);
  if (latestSubscription?.cancelledAt && leftMs > 0 && daysLeft <= WARNING_DAYS) return { kind: "renewal", daysLeft };
}
