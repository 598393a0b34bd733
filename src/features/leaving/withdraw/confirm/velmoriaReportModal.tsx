/*
 * Opens a modal with a congratulation picture, a button that leads to LINE and two ways to close.
 * The opener registers the content with the modal host under a fixed id and hands it a close
 * function, so the content itself knows nothing of the host.
 */
import { ScrollView, useWindowDimensions } from "react-native";
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { LINE_ADD_FRIEND_URL, storedPicture } from "~/core/settings/webAddresses";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeModal, openModal } from "~/ui/overlays/modal/modalHost";
import { AutoHeightImage } from "~/ui/pictures/AutoHeightImage";
import { CloseButton } from "~/ui/press/CloseButton";
import { RoundButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

/** Invites a member who has just left with a partner to tell their story. */
export function openVelmoriaReportModal() {
  openModal({
    id: "VelmoriaReportModal",
    // The buttons pass their press handler straight through, so this wrapper keeps a press event
    // from reaching closeModal as its options.
    renderContent: () => <VelmoriaReportModalContent close={() => closeModal()} />,
  });
}

function VelmoriaReportModalContent({ close }: { close(): void }) {
  const window = useWindowDimensions();
  // The picture gets this same width, so it fills the card: a window 400 wide gives 320 for both.
  const width = 0.8 * window.width;
  // The whole modal is held to 0.9 of the window height. The card may shrink to fit, and as just
  // the picture sits in the ScrollView, a tall one scrolls while the buttons stay in view below
  // it.
  return (
    <Layout w={width} gap={4} style={{ alignSelf: "center", maxHeight: 0.9 * window.height }}>
      <CloseButton
        iconSize={20}
        iconColor={colors.white}
        onPress={close}
        style={{ alignSelf: "flex-end", zIndex: 1 }}
      />
      <Layout borderRadius={8} backgroundColor={colors.background.base} style={{ flexShrink: 1, overflow: "hidden" }}>
        <ScrollView>
          <AutoHeightImage
            source={{ uri: storedPicture("congratulation-message.jpg") }}
            width={width}
            accessibilityLabel="お祝いメッセージのご案内"
          />
        </ScrollView>
        <Layout p={16} gap={12}>
          <Text align="center" fontSize={12} color={colors.text.secondary}>
            ※このご案内が唯一の登録機会になります
          </Text>
          <RoundButton
            label="LINE追加して特典を受け取る"
            labelBold
            backgroundColor={colors.external.line.background}
            style={{ height: 40 }}
            onPress={() => openURL(LINE_ADD_FRIEND_URL).catch(reportError)}
          />
          <RoundSecondaryButton label="閉じる" onPress={close} />
        </Layout>
      </Layout>
    </Layout>
  );
}
