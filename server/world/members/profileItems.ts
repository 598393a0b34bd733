// The items of a profile by name, read from the contract so that no list stands twice.
import { type DocumentNode, type FieldNode, type FragmentDefinitionNode, Kind } from "graphql";
import { CurrentUserFragmentFragmentDoc, ProfileItemWithScreeningType } from "~/api/generated";
import type { CurrentUserProfile, ProfileItemWithScreening } from "~/api/records";

/** The names that a fragment selects, at the end of `path`. */
export function selectedNames(fragment: DocumentNode, ...path: string[]) {
  const fieldsOf = (node: FragmentDefinitionNode | FieldNode | undefined) =>
    node?.selectionSet?.selections.filter((selection) => selection.kind === Kind.FIELD) ?? [];

  let fields = fieldsOf(fragment.definitions[0] as FragmentDefinitionNode);
  for (const step of path) fields = fieldsOf(fields.find((field) => field.name.value === step));
  return fields.map((field) => field.name.value);
}

/** The items that earn a ticket when first filled in, under the names of their flags. */
export const bonusItems = selectedNames(CurrentUserFragmentFragmentDoc, "onboardingBonusTicketStatus", "profile");

export const bonusValueOf = (profile: CurrentUserProfile, item: string) =>
  profile[item.replace(/Input$/, "") as keyof CurrentUserProfile];

export function filledBonusItems(profile: CurrentUserProfile) {
  return bonusItems.filter((item) => {
    const value = bonusValueOf(profile, item);
    return Array.isArray(value) ? value.length > 0 : !!value && value !== "None";
  });
}

/** The free texts that are screened. `field` holds what others see, `ownField` the member's own entry. */
export const screenedItems = Object.values(ProfileItemWithScreeningType).map((type) => {
  const field = (type.charAt(0).toLowerCase() + type.slice(1)) as Uncapitalize<typeof type>;
  return { type, field, ownField: `${field}ForMe` as const };
});

export type ScreenedItem = (typeof screenedItems)[number];

/** Where no entry of the member's waits or was refused, their own entry is what others see. */
export function ownEntryOf(
  { id, profile }: { id: number; profile: CurrentUserProfile },
  item: ScreenedItem,
): ProfileItemWithScreening {
  const values = [profile[item.field] || []].flat();
  return {
    id: id * 100 + screenedItems.indexOf(item),
    type: item.type,
    status: "Passed",
    values,
    ...profile[item.ownField],
  };
}
