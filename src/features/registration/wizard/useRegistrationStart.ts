/*
 * Runs the start screen of the sign-up: it holds the two declarations, and once both are ticked
 * `begin` notes the time and starts the push permission flow. That flow leads to the first
 * question, either directly or after the modal, or to a separate soft prompt screen. Both ways out
 * reset the stack, so this screen is no longer below the next one.
 */
import { useNavigation } from "@react-navigation/native";
import { useForm, useWatch } from "react-hook-form";
import { DateUtils } from "~/core/dates/dates";
import { navigateWithReset } from "~/core/navigation/go";
import type { PlainRouteName } from "~/core/navigation/routes";
import { useRegistrationStartPushOnboarding } from "../push/useRegistrationStartPushOnboarding";
import { saveAgreementTimes } from "../sign-up/agreementTimes";
import { useStepOpened } from "./useStepOpened";
import { leaveSignUp, useBackButton } from "./wayBack";

export function useRegistrationStart() {
  const navigation = useNavigation();
  const { control } = useForm({ defaultValues: { over18: false, agreePrivacyPolicy: false } });
  const { over18, agreePrivacyPolicy } = useWatch({ control });
  useStepOpened();
  // Before the push prompts, which hold the back button while they wait for the server.
  useBackButton(leaveSignUp);

  function leaveFor(name: PlainRouteName) {
    // The push flow finishes asynchronously, and by then the person may have left; a late reset
    // would pull them out of the screen they chose.
    if (navigation.isFocused()) navigateWithReset(navigation, name);
  }
  const openFirstQuestion = () => leaveFor("RegistrationGender");

  const push = useRegistrationStartPushOnboarding({
    onComplete: openFirstQuestion,
    onNavigateToSoftPrompt: () => leaveFor("PushSoftPrompt"),
  });

  function begin() {
    // Not awaited, so saving the time does not delay the push flow.
    void saveAgreementTimes(DateUtils.now());
    void push.start();
  }

  return {
    control,
    hasAgreed: !!over18 && !!agreePrivacyPolicy,
    begin,
    openTerms: () => navigation.navigate("Terms"),
    openPrivacyPolicy: () => navigation.navigate("Privacy"),
    pushModal: { showModal: push.showModal, onPress: push.requestSystemDialog, onAfterPermission: openFirstQuestion },
  };
}
