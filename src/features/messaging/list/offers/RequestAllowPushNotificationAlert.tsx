/*
 * Asks the member to turn on push notifications and links to the app's settings. A small state
 * machine runs from "waiting" to "shown" to "closed": the member's record causes the first step
 * and the close button the second. No step leads back, so a later change of the permission neither
 * hides the box nor reopens it.
 */
import { useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { openAppSettings } from "~/platform/outside/appSettings";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { Image } from "~/ui/pictures/Image";
import { CloseButton } from "~/ui/press/CloseButton";
import { Link } from "~/ui/press/Link";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import letter from "../../../../../assets/images/illust_letter.webp";

/** Comes up once in the life of the tab, and stays until it is closed. */
export function RequestAllowPushNotificationAlert() {
  const { currentUser } = useCurrentUser();
  const [state, setState] = useState<"waiting" | "shown" | "closed">("waiting");
  // Only an explicit `false` counts; a record that is not there yet leaves the state waiting.
  // Setting state during render makes React render again at once, and the "waiting" test keeps
  // that from looping.
  if (state === "waiting" && currentUser?.hasPushNotifyPermission === false) setState("shown");
  if (state !== "shown") return null;

  return (
    <AlertBoxContainer style={{ marginHorizontal: SCREEN_PADDING_PX, marginTop: 12, marginBottom: 4, gap: 10 }}>
      <Image source={letter} width={36} height={36} hideLoading />
      <Layout flex={1} alignItems="flex-start">
        <Text fontSize={12} lineHeight={18} style={brokenByPhrase}>
          マッチングにすぐ気づくようにプッシュ通知の設定を変更しましょう
        </Text>
        <Link
          text="設定を確認する"
          fontSize={12}
          lineHeight={18}
          hitSlop={8}
          onPress={() => openAppSettings().catch(reportError)}
        />
      </Layout>
      <CloseButton iconSize={14} onPress={() => setState("closed")} />
    </AlertBoxContainer>
  );
}
