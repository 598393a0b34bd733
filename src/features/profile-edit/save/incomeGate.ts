/*
 * Turns the state of the income proof and of the latest declared income into two answers: what a
 * tap on the row leads to, and which label the row wears. Both look at the proof first.
 */
import type { CurrentUser } from "~/api/records";
import type { StatusLabelProps } from "~/ui/notices/StatusLabel";

type IncomeStates = Pick<CurrentUser, "gender" | "incomeConfirmationStatus" | "isIncomeConfirmed" | "latestIncome">;

/** What stands between a tap on the income row and its picker. */
export function incomeGateOf({ incomeConfirmationStatus: proof, latestIncome, isIncomeConfirmed }: IncomeStates) {
  // Must come before the check of the latest income: with both in "Screening", the next branch
  // would call the member "contradictory".
  if (proof === "Screening") return "proofUnderReview";
  if (latestIncome?.status === "Screening") {
    return proof === "None" || proof === "Failed" ? "raiseWaitsForProof" : "contradictory";
  }
  return isIncomeConfirmed ? "certified" : "open";
}

export function incomeStatusLabelOf(member: IncomeStates): StatusLabelProps | undefined {
  if (member.incomeConfirmationStatus === "Screening") return { type: "Waiting", text: "審査中" };
  // Women get no label for a raise that waits, though their gate is the same.
  if (member.gender === "Man" && member.latestIncome?.status === "Screening") return { type: "Error", text: "未提出" };
  return undefined;
}
