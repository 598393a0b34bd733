/*
 * Turns the two buttons of the soft prompt into one guarded action: tell the server, then reset
 * the navigation to the gender step. Accepting asks for the permission and files the token;
 * putting off records the delay.
 */
import { useNavigation } from "@react-navigation/native";
import { useDeferPushPermissionSoftPromptMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { getTmpUserId } from "../sign-up/progress";
import { useFilePushToken } from "./useFilePushToken";

export function usePushSoftPrompt() {
  const navigation = useNavigation();
  const filePushToken = useFilePushToken();
  const [deferSoftPrompt] = useDeferPushPermissionSoftPromptMutation();

  async function defer() {
    const tmpUserId = await getTmpUserId();
    // The failure is caught here so that `answer` still reaches its navigation. With no temporary
    // user there is nothing to record, and the person moves on just the same.
    if (tmpUserId) await deferSoftPrompt({ variables: { tmpUserId } }).catch(reportError);
  }

  // One lock for both buttons: a person gives one answer.
  const answer = useOneAtATime(async (tellServer: () => Promise<void>) => {
    await tellServer();
    navigateWithReset(navigation, "RegistrationGender");
  });
  useAppLoading(answer.busy);

  return { allow: () => answer.run(filePushToken), putOff: () => answer.run(defer) };
}
