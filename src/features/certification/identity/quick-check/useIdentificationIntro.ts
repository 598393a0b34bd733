import { useNavigation } from "@react-navigation/native";
import { useCreateQuickTrustVerificationSessionMutation, useUserInfoForIdentifyQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { askForPageCamera } from "~/platform/outside/WebPage";
import { showAlertDialog, showAlertDialogWithError } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { useCheckStatus } from "../../documents/useCheckStatus";
import { birthdayOf } from "../identityBirthday";
import { noteOpenedCheck } from "./identityCheckReturn";

export function useIdentificationIntro() {
  const navigation = useNavigation<RootNavigationProp>();
  // Opened on top, the overview's back arrow would lead here, and this screen to the overview again.
  useCheckStatus({ status: "identificationStatus", leave: () => navigation.popTo("MemberStatus") });

  const { data, refetch } = useUserInfoForIdentifyQuery({ fetchPolicy: "no-cache" });
  // The session's address is a key to the member's check: it stays out of the cache, and of every report.
  const [createSession] = useCreateQuickTrustVerificationSessionMutation({ fetchPolicy: "no-cache" });

  async function openSession() {
    const birthday = birthdayOf(data) || birthdayOf((await refetch().catch(reportError))?.data);
    if (!birthday) return showAlertDialog("本人確認に必要な情報が取得できません。しばらくして再度お試しください。");

    await askForPageCamera();
    const answer = await createSession({ variables: { input: { birthday } } });
    const url = answer.data?.createQuickTrustVerificationSession?.verificationUrl;
    if (!url) throw new Error("認証URLの取得に失敗しました");
    await noteOpenedCheck();
    if (navigation.isFocused()) navigation.navigate("QuickTrustWebView", { url });
  }

  return useOneAtATime(() => withLoadingAndBackIgnored(openSession).catch(showAlertDialogWithError));
}
