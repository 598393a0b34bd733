import type { Gender, IncomeEnum } from "~/api/generated";
import { ja } from "./ja";

/** What stands for any value that a member has not given. */
export const NOT_SET = "未設定";

export type EnumName = keyof typeof ja.enum;

/** Nothing for a value that the table lacks. */
export function findLabel(enumName: EnumName, value: string | null | undefined) {
  const labels: Partial<Record<string, string>> = ja.enum[enumName];
  return value ? labels[value] : undefined;
}

/** A value that is newer than this app reads as not set, so its row is hidden and no raw name is shown. */
export const enumI18n = (enumName: EnumName, value: string | null | undefined) => findLabel(enumName, value) ?? NOT_SET;

export const getGenderLabel = (gender: Gender) => enumI18n("Gender", gender);

export const IncomeEnumLabel = ja.enum.Income;
export const getIncomeEnumLabel = (income: IncomeEnum) => enumI18n("Income", income);

export function getPlatformTypeLabel(platform: string | null | undefined) {
  if (platform === "Ios") return "iOS";
  return platform === "Android" ? "Android" : "-";
}
