/*
 * Supplies the job categories and decides where the step leads. Normally the answer is saved and
 * the income step opens; if the server allows it and an income is remembered for this birthday,
 * the sign-up runs at once with that income.
 */
import { useController } from "react-hook-form";
import { useFeatureFlagsQuery, useMasterQuery } from "~/api/generated";
import { useMasterData } from "~/member/master/useMasterData";
import { useIncomeStorage } from "../../sign-up/rememberedIncome";
import { signUpInputVar } from "../../sign-up/signUpInput";
import { useExecSignUp } from "../../sign-up/useExecSignUp";
import { useStep } from "./useStep";

export function useJobCategoryStep() {
  const { field, answer: jobCategoryId, goOn } = useStep("jobCategoryId");
  // The tag list takes a plain callback instead of a form binding, so the field's setter is taken
  // out here.
  const { onChange: choose } = useController(field).field;
  const { getIncome } = useIncomeStorage();
  const { execSignUp } = useExecSignUp();

  const flags = useFeatureFlagsQuery({ fetchPolicy: "cache-and-network" });
  // False until the flags have arrived, so a quick press goes to the income step.
  const maySkipIncome = !!flags.data?.featureFlags?.featureSkipIncome;

  // Makes `loading` true again during a refetch, so a retry replaces the error view with the
  // spinner.
  const master = useMasterQuery({ notifyOnNetworkStatusChange: true });
  const sections = useMasterData().jobCategory.getJobCategorySections();

  async function next() {
    const { birthday } = signUpInputVar();
    const income = maySkipIncome && birthday !== undefined && (await getIncome(birthday));
    if (income) await execSignUp({ jobCategoryId, income });
    else await goOn({ jobCategoryId }, "RegistrationIncome");
  }

  return {
    sections: master.data && sections,
    hasFailed: !master.data && !master.loading,
    retry: () => master.refetch().catch(() => {}), // `hasFailed` tells it
    jobCategoryId,
    choose,
    // A category that was chosen days ago may have been retired since.
    isAnswered: sections.some(({ options }) => options.some(({ value }) => value === jobCategoryId)),
    next,
  };
}
