/*
 * Lists the settings as rows, most of which open a route. Rows that depend on the member's state
 * turn into `false` when they don't apply, and `SettingsList` drops those.
 */
import type { PlainRouteName } from "~/core/navigation/routes";
import { useOpenRoute } from "~/core/navigation/useOpenRoute";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { logout } from "~/member/leaving/useLogout";
import { showConfirmDialog } from "~/ui/overlays/alerts";
import { hasSecretMode } from "./secret-mode/hasSecretMode";
import { SettingsList } from "./SettingsList";

/**
 * Logs out only from the dialog's confirm callback, so the press alone changes nothing.
 */
const askToLogOut = () => showConfirmDialog("ログアウトしてよろしいですか？", "", () => void logout());

export function Setting() {
  const open = useOpenRoute();
  const member = useCurrentUser();
  // Returns a plain row object, which lets a caller spread it and add fields, as the notification
  // row does with its alert circle.
  const link = (subText: string, route: PlainRouteName) => ({ subText, onPress: () => open(route) });

  return (
    <SettingsList
      rows={[
        { ...link("通知", "Notification"), showAlertCircle: !member.currentUser?.hasPushNotifyPermission },
        link("公式SNS", "SnsList"),
        link("メッセージテンプレートの編集", "FirstMessageTemplate"),
        hasSecretMode(member) && link("シークレットモード", "PrivacySetting"),
        link("利用規約", "Terms"),
        link("プライバシーポリシー", "Privacy"),
        link("特定商取引法に基づく表示", "Trade"),
        link("ログイン方法", "LoginMethodSettings"),
        link("お問い合わせ", "Inquiry"),
        { subText: "ログアウト", onPress: askToLogOut },
        member.isSuspending && link("休会解除", "Unsuspend"),
      ]}
    />
  );
}
