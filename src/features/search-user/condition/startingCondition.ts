/*
 * Cuts the saved condition down by sex and membership: platinum men and identified women start
 * from it, gold men get three of its fields reset, and the others start from the defaults.
 */
import {
  conditionDefault,
  type ConditionDraft,
  type StoredCondition,
  withDefaults,
} from "~/features/conditions/model/condition";

type Member = { isMan: boolean; isIdentified: boolean; isGoldMember: boolean; isPlatinumMember: boolean };

/** The form starts from as much of the saved condition as the member may use today. */
export function startingValuesOf(member: Member, stored: StoredCondition): ConditionDraft {
  const saved = withDefaults(stored);
  if (!member.isMan) {
    // For women the key is taken out, not set to false.
    const { isHighDatingIntent: _forMenOnly, ...values } = member.isIdentified ? saved : conditionDefault;
    return values;
  }
  // Must come before the gold check, or a member with both memberships would lose the three
  // fields.
  if (member.isPlatinumMember) return saved;
  if (!member.isGoldMember) return conditionDefault;

  const { communicationTypes, profileImagePublicSettings, isHighDatingIntent } = conditionDefault;
  return { ...saved, communicationTypes, profileImagePublicSettings, isHighDatingIntent };
}
