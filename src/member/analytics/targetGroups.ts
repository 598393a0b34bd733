// Men of these groups send an event of their own at screening.
import type { IncomeEnum } from "~/api/generated";

const incomesBelow500: readonly IncomeEnum[] = ["None", "Lt300", "Lt500"];

export const isAge25To40 = (age: number) => age >= 25 && age <= 40;

/** Five million yen a year or more. */
export const isIncomeGte500 = (income: IncomeEnum | null | undefined) => !!income && !incomesBelow500.includes(income);
