type Member = { isMan: boolean; isIdentified: boolean; isGoldMember: boolean; isPlatinumMember: boolean };

/** What a member lacks to edit a block of the form. */
export type Lock = "identity" | "plan" | "platinum" | "ladiesPlan";

/** A block without a lock is open. A woman's inputs all stand in the general block. */
export function locksOf({ isMan, isIdentified, isGoldMember, isPlatinumMember }: Member) {
  const hasPlan = isGoldMember || isPlatinumMember;
  const identity = isIdentified ? undefined : "identity";
  const general: Lock | undefined = isMan && !hasPlan ? "plan" : identity;
  const platinum: Lock | undefined = isMan && !isPlatinumMember ? "platinum" : identity;
  return { general, platinum, canSearch: isMan ? hasPlan : isIdentified };
}
