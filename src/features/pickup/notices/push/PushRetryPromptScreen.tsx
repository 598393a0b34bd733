/*
 * Covers the whole screen with the reason for allowing notifications and a single button. It
 * neither asks for the permission nor hides itself: the press goes out through onPressPrimary, and
 * the owner then turns isVisible off. When the modal has gone, onHidden lets
 * usePickupRetryPushPermission carry on with the navigation it had held back.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { PushPermissionStatus } from "~/platform/push/pushPermission";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import appIcon from "../../../../../assets/images/register/app_icon_with_notification.webp";
import notification from "../../../../../assets/images/register/push_notification_retry_image.webp";

type Props = {
  isVisible: boolean;
  permissionStatus: PushPermissionStatus | undefined;
  onPressPrimary(): void;
  /**
   * Must stay tied to the end of hiding. If it were not called, the held navigation would not go
   * on and the member would remain on the pickup.
   */
  onHidden(): void;
};

export function PushRetryPromptScreen({ isVisible, permissionStatus, onPressPrimary, onHidden }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // Once denied, the button leads to the app's settings, so its label changes and the hint about
  // the next screen is left out. Any other status, undefined included, shows the hint and 次へ.
  const isDenied = permissionStatus === "denied";
  return (
    <Modal
      isVisible={isVisible}
      // The pickup can also be left from its settings, which lie over it.
      isForWholeApp
      backdropColor={theme.colors.base}
      backdropOpacity={1}
      onModalHide={onHidden}
    >
      <Layout flex={1} px={SCREEN_PADDING_PX} pt={top + 100} pb={bottom + 20} justifyContent="space-between">
        <Layout alignItems="center">
          <Image source={appIcon} width={73} height={66} hideLoading />
          <Text bold fontSize={18} lineHeight={25} align="center" style={{ marginTop: 12, marginBottom: 24 }}>
            {"マッチングすると\nリアルタイムでお知らせします"}
          </Text>
          <Image source={notification} width={276} height={155} hideLoading />
          <Text fontSize={14} lineHeight={21} fontWeight="300" align="center" style={{ marginTop: 8 }}>
            {"24時間以内にメッセージを送らないと\nマッチングが解除されます"}
          </Text>
        </Layout>
        <Layout gap={8}>
          {!isDenied && (
            <Text fontSize={14} align="center" color={theme.colors.text.secondary}>
              次の画面で許可を押してください
            </Text>
          )}
          <PrimaryButton buttonLabel={isDenied ? "設定へ" : "次へ"} onPress={() => onPressPrimary()} />
        </Layout>
      </Layout>
    </Modal>
  );
}
