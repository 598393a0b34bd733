/*
 * Maps the routes for settings, notifications, reports, pausing or ending a membership, and
 * information pages to their screens and headers. Most entries need only a title and take
 * everything else from the navigator's defaults; the few that differ spread shared pieces from
 * headers first and then set their own keys. No state is kept here, and the options are plain
 * objects built once when the module loads. The order in which a flow visits its routes is decided
 * by the screens, not by this table.
 */
import { SuspendScreen } from "~/features/leaving/pause/SuspendScreen";
import { UnsuspendScreen } from "~/features/leaving/pause/UnsuspendScreen";
import { WithdrawStep4Screen } from "~/features/leaving/withdraw/confirm/WithdrawStep4Screen";
import { WithdrawStep1Screen } from "~/features/leaving/withdraw/entry/WithdrawStep1Screen";
import { WithdrawStep2Screen } from "~/features/leaving/withdraw/survey/WithdrawStep2Screen";
import { WithdrawStep3Screen } from "~/features/leaving/withdraw/survey/WithdrawStep3Screen";
import { LoginMethodSettings } from "~/features/registration/login/LoginMethodSettings";
import { RewardCodeScreen } from "~/features/registration/reward-code/RewardCodeScreen";
import { ReportTargetList } from "~/features/report/ReportTargetList";
import { ReportUser } from "~/features/report/ReportUser";
import { Inquiry } from "~/features/settings/inquiry/Inquiry";
import { EmailInput } from "~/features/settings/notices/EmailInput";
import { EmailVerify } from "~/features/settings/notices/EmailVerify";
import { Notification } from "~/features/settings/notices/Notification";
import { NotificationEmail } from "~/features/settings/notices/NotificationEmail";
import { NotificationPush } from "~/features/settings/notices/NotificationPush";
import { Help, Privacy, SafetyCenter, Terms, Trade, VelmoriaStory, WebView } from "~/features/settings/pages";
import { PrivacySetting } from "~/features/settings/secret-mode/PrivacySetting";
import { Setting } from "~/features/settings/Setting";
import { SnsList } from "~/features/settings/SnsList";
import { theme } from "~/ui/theme/colors";
import { MyPageForSuspend } from "../home/MyPageForSuspend";
import { closable, noLeftControl, sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

/**
 * No screen here is wrapped in withRequireActiveUser, unlike those in planRoutes. Wrapping
 * Unsuspend would make a member meet that guard's demands before reaching the screen that ends the
 * pause. The four withdrawal steps are separate routes under one title, so the header does not
 * tell them apart; nothing here stops a caller from opening a later step directly.
 */
export const settingsRoutes = {
  MyPageForSuspend: {
    // The page of a paused member, with its own screen instead of the tabs. The title and
    // animation follow noLeftControl, so they hold whatever that piece sets.
    getComponent: () => MyPageForSuspend,
    options: { ...noLeftControl, title: "マイページ", animation: "fade" },
  },
  Setting: { getComponent: () => Setting, options: { title: "設定" } },
  PrivacySetting: { getComponent: () => PrivacySetting, options: sheet("シークレットモード") },
  LoginMethodSettings: { getComponent: () => LoginMethodSettings, options: { title: "ログイン方法" } },
  RewardCode: { getComponent: () => RewardCodeScreen, options: { title: "特典コード" } },

  Notification: { getComponent: () => Notification, options: { title: "通知" } },
  NotificationPush: { getComponent: () => NotificationPush, options: { title: "プッシュ通知設定" } },
  NotificationEmail: { getComponent: () => NotificationEmail, options: { title: "メール通知設定" } },
  EmailInput: { getComponent: () => EmailInput, options: { title: "通知用メールアドレス" } },
  EmailVerify: { getComponent: () => EmailVerify, options: { title: "認証コード" } },

  Inquiry: { getComponent: () => Inquiry, options: { title: "お問い合わせ" } },
  ReportTargetList: { getComponent: () => ReportTargetList, options: { title: "問題を報告する" } },
  ReportUser: {
    // The keys after closable replace any it shares with them. headerTitleStyle is replaced as a
    // whole and not merged, so a font setting from closable would be lost unless it is repeated
    // here. The colour is read from the theme once, when the module loads.
    getComponent: () => ReportUser,
    options: {
      ...closable,
      title: "通報する",
      headerTitleStyle: { fontSize: 22, fontWeight: "normal", color: theme.colors.text.primary },
    },
  },

  Suspend: { getComponent: () => SuspendScreen, options: { title: "休会" } },
  Unsuspend: { getComponent: () => UnsuspendScreen, options: { title: "休会解除" } },
  WithdrawStep1: { getComponent: () => WithdrawStep1Screen, options: { title: "退会" } },
  WithdrawStep2: { getComponent: () => WithdrawStep2Screen, options: { title: "退会" } },
  WithdrawStep3: { getComponent: () => WithdrawStep3Screen, options: { title: "退会" } },
  WithdrawStep4: { getComponent: () => WithdrawStep4Screen, options: { title: "退会" } },

  Terms: { getComponent: () => Terms, options: { title: "利用規約" } },
  Privacy: { getComponent: () => Privacy, options: { title: "プライバシーポリシー" } },
  Trade: { getComponent: () => Trade, options: { title: "特定商取引法に基づく表示" } },
  Help: { getComponent: () => Help, options: { title: "ヘルプ" } },
  SafetyCenter: { getComponent: () => SafetyCenter, options: { title: "セーフティセンター" } },
  VelmoriaStory: { getComponent: () => VelmoriaStory, options: { title: "ヴェルモリアストーリー" } },
  SnsList: { getComponent: () => SnsList, options: { title: "公式SNS" } },
  WebView: { getComponent: () => WebView, options: { title: "" } },
} satisfies Partial<RouteTable>;
