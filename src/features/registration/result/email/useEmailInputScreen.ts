/*
 * Joins the shared address form to the sign-up: once the code is sent, it opens the next screen
 * and records the event.
 */
import { useNavigation } from "@react-navigation/native";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useSendEmailCode } from "./emailCode";

export function useEmailInputScreen() {
  const navigation = useNavigation();
  const { sendEvent } = useUserEvent();
  return useSendEmailCode((email) => {
    // The person may have left during the request, and must not be pulled forward.
    if (navigation.isFocused()) navigation.navigate("RegistrationEmailVerify", { email });
    sendEvent(UserEvent.SendEmailVerificationMail);
  });
}
