/*
 * Holds the state and actions of the welcome screen. The three ways into registration share one
 * runner, which first records in the sign-up input whether the person came as a celebrity and then
 * calls the handler from the login bottom sheet. The sheet itself and its open state are passed
 * through for the screen to render.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { updateSignUpInput } from "../sign-up/signUpInput";
import { isCampaignOn } from "./campaign";
import { useLoginBottomSheet } from "./loginBottomSheetContext";

export function useWelcomeScreen() {
  const navigation = useNavigation<RootNavigationProp>();
  const { featureFlags } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const { handlePressRegister, handlePressRegisterWithReferralCode, isOpen, LoginBottomSheet } = useLoginBottomSheet();
  // Checked once on mount, so the campaign does not appear or vanish while the screen stays open.
  const [showsCampaign] = useState(() => isCampaignOn(new Date()));
  const [isAskingCelebrity, setAskingCelebrity] = useState(false);

  // The flag is saved before moving on; if the save rejects, `goOn` is not called. The plain ways
  // in write false, which overwrites a true left by an earlier celebrity attempt.
  const wayIn = useOneAtATime(async (isCelebrity: boolean, goOn: () => void) => {
    await updateSignUpInput({ isCelebrity });
    goOn();
  });

  function openHelp() {
    sendEvent(UserEvent.OnPressRegstratonHelp);
    navigation.navigate("Help");
  }

  return {
    showsCampaign,
    isLoginSheetOpen: isOpen,
    loginSheet: LoginBottomSheet,
    register: () => wayIn.run(false, handlePressRegister),
    registerWithCode: () => wayIn.run(false, handlePressRegisterWithReferralCode),
    celebrity: {
      isOffered: featureFlags.featureFlagCelebrityCertification,
      isAsking: isAskingCelebrity,
      ask: () => setAskingCelebrity(true),
      stopAsking: () => setAskingCelebrity(false),
      register: () => wayIn.run(true, handlePressRegister),
    },
    openHelp,
  };
}
