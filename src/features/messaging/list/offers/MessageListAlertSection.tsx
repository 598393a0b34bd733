/*
 * Shows at most one notice above a match list, chosen by `listAlertOf` from the member's record
 * and the time from `useDrawnAt`. A missing identity check or plan leads to a screen of the app,
 * and a plan about to end leads to the store's subscriptions page.
 */
import { useNavigation } from "@react-navigation/native";
import { reportError } from "~/core/crash/crashReporter";
import { useDrawnAt } from "~/core/dates/useDrawnAt";
import { openURL } from "~/core/links/openURL";
import { STORE_SUBSCRIPTIONS_URL } from "~/core/settings/webAddresses";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { AlertBoxWithButton } from "~/ui/notices/AlertBox";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import letter from "../../../../../assets/images/illust_letter.webp";
import { listAlertOf } from "./listAlert";

/**
 * Keyed by the alert's `kind`. "renewal" is absent because its text needs `daysLeft` and its
 * button opens a URL. `as const` keeps each route a literal type, which `navigate` can check.
 */
const lacks = {
  identity: { text: "やりとりには、本人確認が必要です", buttonLabel: "提出", route: "MemberStatus" },
  plan: { text: "やりとりには、有料会員への変更が必要です", buttonLabel: "変更", route: "PaidPlan" },
} as const;

export function MessageListAlertSection() {
  const navigation = useNavigation();
  const member = useCurrentUser();
  const alert = listAlertOf(member, useDrawnAt(member.currentUser));
  // Before the member is loaded, an alert would rest on an unfinished record, so none is drawn.
  if (!member.isUserLoaded || !alert) return null;

  return (
    <Layout px={SCREEN_PADDING_PX} pt={12} pb={4}>
      {alert.kind === "renewal" ? (
        <AlertBoxWithButton
          imageSource={letter}
          text={`あと${alert.daysLeft}日で有料会員ではなくなります。今後もお相手とやりとりしたい場合は、期間を更新してください。`}
          buttonLabel="更新"
          onPress={() => openURL(STORE_SUBSCRIPTIONS_URL).catch(reportError)}
        />
      ) : (
        <AlertBoxWithButton
          type="error"
          fontSize={14}
          fontWeight="600"
          text={lacks[alert.kind].text}
          buttonLabel={lacks[alert.kind].buttonLabel}
          onPress={() => navigation.navigate(lacks[alert.kind].route)}
        />
      )}
    </Layout>
  );
}
