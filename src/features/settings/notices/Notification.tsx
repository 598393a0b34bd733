/*
 * Leads to the settings for push and for mail. The member is fetched again on focus, so that the
 * alert mark and the mail switches handed on follow changes made elsewhere.
 */
import { useNavigation } from "@react-navigation/native";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { openAppSettings } from "~/platform/outside/appSettings";
import { pushPermission } from "~/platform/push/pushPermission";
import { SettingsList } from "../SettingsList";
import { emailSwitchesOf } from "./emailSwitchesOf";
import { useRefetchMemberOnFocus } from "./useRefetchMemberOnFocus";

export function Notification() {
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  useRefetchMemberOnFocus();

  // Any answer but "granted" leads to the app's settings in the system, since the push switches
  // need that permission first. The focus is checked after the wait, as the member may have left
  // meanwhile.
  async function openPushSettings() {
    if ((await pushPermission.read()) !== "granted") await openAppSettings();
    else if (navigation.isFocused()) navigation.navigate("NotificationPush");
  }

  return (
    <SettingsList
      rows={[
        {
          subText: "プッシュ通知設定",
          showAlertCircle: !currentUser?.hasPushNotifyPermission,
          onPress: () => openPushSettings().catch(reportError),
        },
        {
          subText: "メール通知設定",
          onPress: () => navigation.navigate("NotificationEmail", { defaultValues: emailSwitchesOf(currentUser) }),
        },
      ]}
    />
  );
}
