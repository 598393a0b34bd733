/*
 * Ranks the income brackets by number so that they can be compared; the record type demands a rank
 * for each value of IncomeEnum.
 */
import type { IncomeEnum } from "~/api/generated";

const incomeOrder: Record<IncomeEnum, number> = {
  None: 0,
  Lt300: 1,
  Lt500: 2,
  Lt750: 3,
  Lt1000: 4,
  Lt1200: 5,
  Lt1500: 6,
  Lt2000: 7,
  Lt3000: 8,
  Lt4000: 9,
  Lt5000: 10,
  Lt10000: 11,
  Gt10000: 12,
};

export const LT_1200_INCOME_USERS: readonly IncomeEnum[] = ["Lt300", "Lt500", "Lt750", "Lt1000", "Lt1200"];

/**
 * Negative when a is the lower bracket, which sorts ascending: Lt500 against Lt1200 gives 2 - 5 =
 * -3.
 */
export const compareIncome = (a: IncomeEnum, b: IncomeEnum) => incomeOrder[a] - incomeOrder[b];
