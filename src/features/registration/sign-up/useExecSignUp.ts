import { useNavigation } from "@react-navigation/native";
import { crashReporter } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { setCelebritySignUpPending } from "~/core/store/deviceStore";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { getAgreementTimes, removeAgreementTimes } from "./agreementTimes";
import { clearLastScreen } from "./progress";
import { type SignUpInput, signUpInputVar, updateSignUpInput } from "./signUpInput";
import { useSignUpUsecase } from "./useSignUpUsecase";

const reportUnexpected = (error: unknown) =>
  crashReporter.notify(error, { section: "Registration", values: { from: "RegistrationIncome" } });

/** The road from the last question to the first screen of the new account. It blocks the app until it has ended. */
export function useExecSignUp() {
  const navigation = useNavigation();
  const { signUp } = useSignUpUsecase();

  async function signUpWith(lastAnswers: SignUpInput) {
    await updateSignUpInput({ ...lastAnswers, ...(await getAgreementTimes()) });
    // Also when it is false: a celebrity's refused sign-up may have left its mark on this device.
    await setCelebritySignUpPending(!!signUpInputVar().isCelebrity);
    if (!(await signUp())) return;

    void removeAgreementTimes();
    void clearLastScreen();
    navigateWithReset(navigation, "RegistrationProfileOptional");
  }

  const { run, busy } = useOneAtATime((lastAnswers: SignUpInput) => signUpWith(lastAnswers).catch(reportUnexpected));
  useAppLoading(busy);

  return { execSignUp: run };
}
