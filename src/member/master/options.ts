/*
 * Builds the label and value pairs that pickers show, out of enumerations, master lists and the
 * height range. Enumeration values get their label from enumI18n, while master entries use their
 * name as label and their id as value. The "not set" entry carries null as its value. A missing
 * enumeration or list gives an empty result instead of an error, and the lists passed in are not
 * changed.
 */
import { Constants } from "~/core/settings/constants";
import type { Option, OptionSection } from "~/ui/forms/option";
import { enumI18n, type EnumName, NOT_SET } from "../labels/labels";
import type { JobCategoryGroup } from "./jobCategoryGroups";

type Maybe<Thing> = Thing | null | undefined;
type MasterEntry = { id: number; name: string };
type LabelledValue<Value> = Option<Value> & { order: number };

/** The rule of a required picker: neither `None` nor nothing will do. */
export const notNoneRegexp = /^(?!None).+$/;

const emptyOption = (label = NOT_SET): Option<null> => ({ label, value: null });
const optionOf = ({ id, name }: MasterEntry): Option<number> => ({ label: name, value: id });

type Enumeration<Value> = Maybe<Record<string, Value>>;

/** An enumeration's own `None` is an ordinary option; `includeNone` is for those that have none. */
export function enumToOptions<Value extends string>(values: Enumeration<Value>, enumName: EnumName): Option<Value>[];
/**
 * Passing settings widens the value type to include null, even if includeNone is false.
 */
export function enumToOptions<Value extends string>(
  values: Enumeration<Value>,
  enumName: EnumName,
  settings: { includeNone?: boolean },
): Option<Value | null>[];
export function enumToOptions(values: Enumeration<string>, enumName: EnumName, { includeNone = false } = {}) {
  // Comes before includeNone counts: without an enumeration there is not even the empty option.
  if (!values) return [];
  const options = Object.values(values).map((value) => ({ label: enumI18n(enumName, value), value }));
  return includeNone ? [emptyOption(), ...options] : options;
}

export function masterToOptions(
  list: Maybe<readonly MasterEntry[]>,
  { label }: { label?: string } = {},
): Option<number | null>[] {
  // An empty list still gives the empty option, while a missing one gives nothing at all.
  return list ? [emptyOption(label), ...list.map(optionOf)] : [];
}

export function masterToSections(
  list: Maybe<readonly MasterEntry[]>,
  groups: readonly JobCategoryGroup[],
): OptionSection<number>[] {
  if (!list) return [];
  const entryById = new Map(list.map((entry) => [entry.id, entry]));
  // Ids that no group names become leftovers, so a category unknown to the groups is still shown.
  const groupedIds = new Set(groups.flatMap((group) => group.jobCategoryIds));
  const leftovers = list.filter(({ id }) => !groupedIds.has(id));

  return groups
    .map((group) => {
      // The group's order wins over the list's, and an id that the list lacks is skipped: group
      // ids 28, 27, 5 with only 27 and 28 in the list give 28, 27.
      const entries = group.jobCategoryIds.flatMap((id) => entryById.get(id) ?? []);
      // Leftovers follow the last group's own entries, so reordering the groups moves them to
      // another section. The push touches only the fresh array from flatMap, not the group.
      if (group === groups.at(-1)) entries.push(...leftovers);
      return { label: group.name, options: entries.map(optionOf) };
    })
    .filter(({ options }) => options.length > 0);
}

export function enumMasterToOptions<Value>(list: Maybe<readonly LabelledValue<Value>[]>): Option<Value>[] {
  // A copy is sorted: the list itself belongs to the GraphQL cache.
  return [...(list ?? [])].sort((a, b) => a.order - b.order).map(({ label, value }) => ({ label, value }));
}

/**
 * Compares with ===, and gives an empty string when the list is missing or no entry matches.
 */
export const getLabelFromEnumMaster = <Value>(list: Maybe<readonly Option<Value>[]>, value: Maybe<Value>) =>
  list?.find((entry) => entry.value === value)?.label ?? "";

export function heightOptions(): Option<number | null>[] {
  const { MIN_HEIGHT, MAX_HEIGHT } = Constants;
  // The + 1 keeps the upper bound: 130 to 220 makes 91 entries, with steps 0 to 90.
  const heights = Array.from({ length: MAX_HEIGHT - MIN_HEIGHT + 1 }, (_, step) => MIN_HEIGHT + step);
  return [emptyOption(), ...heights.map((height) => ({ label: `${height}cm`, value: height }))];
}
