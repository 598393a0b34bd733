type Standing = Record<
  "isMan" | "isIdentified" | "isPaidContentsAvailable" | "isJobCertified" | "isIncomeConfirmed",
  boolean
>;

/** The one next step to put to a member whose day is over. */
export function suggestionFor({ isMan, isIdentified, isPaidContentsAvailable, ...proofs }: Standing) {
  const lacksPlan = isMan && !isPaidContentsAvailable;
  if (!isIdentified) return lacksPlan ? "identityAndPlan" : "identity";
  if (lacksPlan) return "plan";
  if (isMan && !proofs.isJobCertified) return "job";
  return isMan && !proofs.isIncomeConfirmed ? "income" : "tomorrow";
}

export type Suggestion = ReturnType<typeof suggestionFor>;
