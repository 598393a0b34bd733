import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useAssignPushPermissionAbGroupMutation, useUpsertTmpUserMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { pushPermission } from "~/platform/push/pushPermission";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { getTmpUserId, saveTmpUserId } from "../sign-up/progress";
import { useFilePushToken } from "./useFilePushToken";

type Roads = {
  /** There is nothing to ask. After the modal, its close callback leads on instead. */
  onComplete(): void;
  onNavigateToSoftPrompt(): void;
};

/** The server chooses which of the two prompts a person meets. No failure here keeps anyone from signing up. */
export function useRegistrationStartPushOnboarding({ onComplete, onNavigateToSoftPrompt }: Roads) {
  const navigation = useNavigation();
  const [upsertTmpUser] = useUpsertTmpUserMutation();
  const [assignAbGroup] = useAssignPushPermissionAbGroupMutation();
  const filePushToken = useFilePushToken();
  const [showModal, setShowModal] = useState(false);

  async function createTmpUser() {
    const { data } = await upsertTmpUser({ variables: { input: {} } });
    const id = data?.upsertTmpUser?.id;
    if (id) await saveTmpUserId(id);
    return id;
  }

  async function choosePrompt() {
    const tmpUserId = (await getTmpUserId()) ?? (await createTmpUser());
    if (!tmpUserId) return undefined;

    const { data } = await assignAbGroup({ variables: { tmpUserId } });
    if ((await pushPermission.read()) !== "undetermined") return undefined;
    return data?.assignPushPermissionAbGroup?.featureFlagPushSoftPromptEnabled ? "softPrompt" : "modal";
  }

  const start = useOneAtATime(async () => {
    const prompt = await choosePrompt().catch(reportError);
    // While the server was asked, the person may have opened the terms or left the sign-up.
    if (!navigation.isFocused()) return;
    if (prompt === "modal") setShowModal(true);
    else if (prompt === "softPrompt") onNavigateToSoftPrompt();
    else onComplete();
  });
  useAppLoading(start.busy);

  const requestSystemDialog = useOneAtATime(async () => {
    await filePushToken();
    setShowModal(false);
  });

  return { showModal, start: start.run, requestSystemDialog: requestSystemDialog.run };
}
