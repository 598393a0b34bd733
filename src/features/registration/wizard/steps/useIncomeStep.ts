/*
 * Finishes the sign-up with the chosen income, after remembering it on the side.
 */
import { useIncomeStorage } from "../../sign-up/rememberedIncome";
import { signUpInputVar } from "../../sign-up/signUpInput";
import { useExecSignUp } from "../../sign-up/useExecSignUp";
import { isChosen, useStep } from "./useStep";

export function useIncomeStep() {
  const { field, answer: income, isMan } = useStep("income");
  const { setIncome } = useIncomeStorage();
  const { execSignUp } = useExecSignUp();

  function next() {
    const { birthday } = signUpInputVar();
    // Kept together with the birthday, by which the job category step looks it up again. The
    // sign-up does not wait for this write.
    if (income && birthday !== undefined) void setIncome(income, birthday);
    return execSignUp({ income });
  }

  return { field, isMan, isAnswered: isChosen(income), next };
}
