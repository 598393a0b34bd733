import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useHandleAppleLogin } from "../login/useHandleAppleLogin";
import { useHandleLineLogin } from "../login/useHandleLineLogin";

const CLOSE_AFTER_MS = 1000;

/** The login sheet's three actions. The sheet stays a moment after each, so that it goes unseen under the next screen. */
export function useLoginMethods({ open, onClose }: { open: boolean; onClose(): void }) {
  const navigation = useNavigation<RootNavigationProp>();
  const { sendEvent } = useUserEvent();
  const { handleLineLogin } = useHandleLineLogin();
  const { handleAppleLogin } = useHandleAppleLogin();

  // A person who is back before the time is up, or has opened the sheet again, wants to choose.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const keepOpen = () => clearTimeout(closing.current);
  useOnFocus(keepOpen);
  useEffect(() => () => clearTimeout(closing.current), [open]);

  async function choose(event: UserEvent, action: () => unknown) {
    keepOpen();
    sendEvent(event);
    await action();
    keepOpen();
    closing.current = setTimeout(onClose, CLOSE_AFTER_MS);
  }

  return {
    continueWithLine: () => choose(UserEvent.OnPressAuthWithLine, handleLineLogin),
    continueWithApple: () => choose(UserEvent.OnPressAuthWithApple, handleAppleLogin),
    continueWithPhone: () => choose(UserEvent.OnPressAuthWithPhone, () => navigation.navigate("PhoneNumberInput")),
  };
}
