import type { ProfileConditionInput } from "~/api/generated";
import { tableOf } from "~/core/tables";
import { conditionRanges } from "./ranges";

/** What a partner should be like, with a value in every field. */
export type Condition = { [Field in keyof ProfileConditionInput]-?: NonNullable<ProfileConditionInput[Field]> };
export type ConditionField = keyof Condition;
export type FieldOfType<Value> = {
  [Field in ConditionField]: Condition[Field] extends Value ? Field : never;
}[ConditionField];

/** A record that is being edited. A field that it lacks is shown with its default, and is not saved. */
export type ConditionDraft = Partial<Condition>;

/** As the server holds it: the whole record, and any field of it, may be empty. */
export type StoredCondition = ProfileConditionInput | null | undefined;

const { age, height, income } = conditionRanges;

/** Narrows nothing. */
export const conditionDefault: Condition = {
  ageFrom: age.openFrom,
  ageTo: age.openTo,
  residencePrefectures: [],
  heightFrom: height.openFrom,
  heightTo: height.openTo,
  bodyShapes: [],
  birthPrefectures: [],
  housemates: [],
  holidays: [],
  drinkings: [],
  smokings: [],
  incomeFrom: income.openFrom,
  incomeTo: income.openTo,
  isIdentified: false,
  isIncomeConfirmed: false,
  jobCategoryIds: [],
  isJobCertified: false,
  graduations: [],
  marriageHistories: [],
  marriageViews: [],
  childrenExists: [],
  wantChilds: [],
  houseWorks: [],
  firstDatePaymentPreferences: [],
  shouldShowApproachedUsers: true,
  isHighDatingIntent: false,
  communicationTypes: [],
  profileImagePublicSettings: [],
  mbtis: [],
  hasSelfIntroduction: false,
  hasSubProfileImages: false,
};

const conditionFields = Object.keys(conditionDefault) as ConditionField[];

/** Holds the condition's fields and no others, so it can be sent back as it is. */
export const withDefaults = (stored: StoredCondition) =>
  tableOf(conditionFields, (field) => stored?.[field] ?? conditionDefault[field]) as Condition;

const withoutOrder = (value: Condition[ConditionField]) => (Array.isArray(value) ? [...value].sort().join() : value);

export function isSameCondition(one: StoredCondition, other: StoredCondition) {
  const [values, others] = [withDefaults(one), withDefaults(other)];
  return conditionFields.every((field) => withoutOrder(values[field]) === withoutOrder(others[field]));
}

const unmarkedFields: ConditionField[] = ["firstDatePaymentPreferences", "shouldShowApproachedUsers"];

/** Whether a filter button is lit. */
export function isConditionNarrowing(stored: StoredCondition) {
  const condition = withDefaults(stored);
  return conditionFields.some((field) => {
    if (unmarkedFields.includes(field)) return false;
    const value = condition[field];
    return Array.isArray(value) ? value.length > 0 : value !== conditionDefault[field];
  });
}
