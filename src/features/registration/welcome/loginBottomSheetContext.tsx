/*
 * Holds the open state of the login sheet and shares it, with the sheet itself, through a context.
 * The sheet opens by a press, or by itself when the screen has focus and the sign-up input holds a
 * reward code. While that code is there, requests to close are ignored; once it is gone the sheet
 * stays open until the next request.
 */
import { useReactiveVar } from "@apollo/client";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { hasRewardCode } from "../reward-code/rewardCodes";
import { signUpInputVar } from "../sign-up/signUpInput";
import { LoginBottomSheet } from "./LoginBottomSheet";

function useLoginBottomSheetValue() {
  const navigation = useNavigation<RootNavigationProp>();
  const { sendEvent } = useUserEvent();
  const [open, setOpen] = useState(false);

  function handlePressRegister() {
    setOpen(true);
    sendEvent(UserEvent.OnPressNewRegister);
  }

  function handlePressRegisterWithReferralCode() {
    navigation.navigate("RegistrationReferralCodeInput");
    sendEvent(UserEvent.OnPressRegisterWithReferralCode);
  }

  // A timer calls this too, so it asks for the state of that moment.
  function handleCloseModal() {
    if (!hasRewardCode(signUpInputVar())) setOpen(false);
  }

  const isHeldOpen = hasRewardCode(useReactiveVar(signUpInputVar));
  // Without the focus check the sheet would open while the person is still on another screen, such
  // as the one for entering the code.
  const opensByItself = useIsFocused() && isHeldOpen;
  // Set during the render, so React draws again at once and no closed sheet is shown in between.
  // The check on `open` stops this from looping.
  if (opensByItself && !open) setOpen(true);
  // An opening without a press is counted as a press too, again each time the screen regains focus
  // with a code.
  useEffect(() => {
    if (opensByItself) sendEvent(UserEvent.OnPressNewRegister);
  }, [opensByItself, sendEvent]);

  return {
    handlePressRegister,
    handlePressRegisterWithReferralCode,
    handleCloseModal,
    isOpen: open,
    /** An element, ready to be placed. */
    LoginBottomSheet: <LoginBottomSheet open={open} onClose={handleCloseModal} />,
  };
}

const LoginBottomSheetContext = createContext<ReturnType<typeof useLoginBottomSheetValue> | undefined>(undefined);

/** A person who has entered a reward code finds the sheet open, and cannot close it. */
export function LoginBottomSheetProvider({ children }: { children: ReactNode }) {
  return <LoginBottomSheetContext value={useLoginBottomSheetValue()}>{children}</LoginBottomSheetContext>;
}

export function useLoginBottomSheet() {
  const value = useContext(LoginBottomSheetContext);
  if (!value) throw new Error("useLoginBottomSheet must be used within a LoginBottomSheetProvider");
  return value;
}
