import type { ProfileItemWithScreeningType } from "~/api/generated";

/** The texts of a list by their field's name, such as `Hobby1`, in the order of the fields. */
export type ListItemFields = Record<string, string>;

/** A stored list that is longer than `numberOfItems` gets more fields, so that saving loses none of it. */
export function listItemFieldsOf(
  type: ProfileItemWithScreeningType,
  numberOfItems: number,
  stored: readonly string[] = [],
): ListItemFields {
  const length = Math.max(numberOfItems, stored.length);
  return Object.fromEntries(Array.from({ length }, (_, place) => [`${type}${place + 1}`, stored[place] ?? ""]));
}

export const filledTextsOf = (fields: ListItemFields) => Object.values(fields).filter((text) => text !== "");
