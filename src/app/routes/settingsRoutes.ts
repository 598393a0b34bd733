import { LoginMethodSettings } from "~/features/registration/login/LoginMethodSettings";
import { RewardCodeScreen } from "~/features/registration/reward-code/RewardCodeScreen";
import { Help, Privacy, Terms } from "~/features/settings/pages";
import { theme } from "~/ui/theme/colors";
import { closable, noLeftControl, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const settingsRoutes = {
  MyPageForSuspend: { component: Placeholder, options: { ...noLeftControl, title: "マイページ", animation: "fade" } },
  Setting: { component: Placeholder, options: { title: "設定" } },
  PrivacySetting: { component: Placeholder, options: sheet("シークレットモード") },
  LoginMethodSettings: { component: LoginMethodSettings, options: { title: "ログイン方法" } },
  RewardCode: { component: RewardCodeScreen, options: { title: "特典コード" } },

  Notification: { component: Placeholder, options: { title: "通知" } },
  NotificationPush: { component: Placeholder, options: { title: "プッシュ通知設定" } },
  NotificationEmail: { component: Placeholder, options: { title: "メール通知設定" } },
  EmailInput: { component: Placeholder, options: { title: "通知用メールアドレス" } },
  EmailVerify: { component: Placeholder, options: { title: "認証コード" } },

  Inquiry: { component: Placeholder, options: { title: "お問い合わせ" } },
  ReportTargetList: { component: Placeholder, options: { title: "問題を報告する" } },
  ReportUser: {
    component: Placeholder,
    options: {
      ...closable,
      title: "通報する",
      headerTitleStyle: { fontSize: 22, fontWeight: "normal", color: theme.colors.text.primary },
    },
  },

  Suspend: { component: Placeholder, options: { title: "休会" } },
  Unsuspend: { component: Placeholder, options: { title: "休会解除" } },
  WithdrawStep1: { component: Placeholder, options: { title: "退会" } },
  WithdrawStep2: { component: Placeholder, options: { title: "退会" } },
  WithdrawStep3: { component: Placeholder, options: { title: "退会" } },
  WithdrawStep4: { component: Placeholder, options: { title: "退会" } },

  Terms: { component: Terms, options: { title: "利用規約" } },
  Privacy: { component: Privacy, options: { title: "プライバシーポリシー" } },
  Trade: { component: Placeholder, options: { title: "特定商取引法に基づく表示" } },
  Help: { component: Help, options: { title: "ヘルプ" } },
  SafetyCenter: { component: Placeholder, options: { title: "セーフティセンター" } },
  VelmoriaStory: { component: Placeholder, options: { title: "ヴェルモリアストーリー" } },
  SnsList: { component: Placeholder, options: { title: "公式SNS" } },
  WebView: { component: Placeholder, options: { title: "" } },
} satisfies Partial<RouteTable>;
