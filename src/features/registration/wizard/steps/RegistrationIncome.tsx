/*
 * Asks for the income, the last question of the wizard: its button runs the sign-up instead of
 * opening another step. Men also see a notice that large changes later need a new screening.
 */
import { IncomeEnum } from "~/api/generated";
import { enumToOptions } from "~/member/master/options";
import { Picker } from "~/ui/forms/Picker";
import { ANSWER_FONT_SIZE, Step } from "./Step";
import { useIncomeStep } from "./useIncomeStep";

const incomes = enumToOptions(IncomeEnum, "Income");

export function RegistrationIncome() {
  const { field, isMan, isAnswered, next } = useIncomeStep();
  return (
    <Step
      title={"年収を\n教えて下さい"}
      notice={isMan ? "登録後の大きな変更は再審査が必要です" : undefined}
      isAnswered={isAnswered}
      onNext={next}
    >
      <Picker {...field} items={incomes} excludeNone fontSize={ANSWER_FONT_SIZE} />
    </Step>
  );
}
