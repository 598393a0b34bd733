/*
 * Covers the app with a request to update, whose single button opens the app's store page.
 */
import { Linking, StyleSheet } from "react-native";
import { getAndroidPackageName } from "~/core/settings/environment";
import { Divider } from "~/ui/layout/Divider";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

/**
 * The package name comes from the environment, so a build with another name opens its own page.
 * openURL rejects when nothing can open the address; the empty catch drops that, and since the
 * modal stays open the button can be pressed again.
 */
const openStorePage = () =>
  Linking.openURL(`https://play.google.com/store/apps/details?id=${getAndroidPackageName()}`).catch(() => {});

/** Nothing closes it: this version may no longer be used. */
export function UpdateRequestModal({ isVisible }: { isVisible: boolean }) {
  // Visibility rests with the caller alone: no close handler is passed, and pressing the button
  // leaves isVisible as it was, so the request is still there on return from the store.
  return (
    <Modal isVisible={isVisible} style={{ alignItems: "center" }}>
      <Layout w="80%" borderRadius={10} backgroundColor="rgba(255,255,255,0.9)">
        <Layout p={20} gap={8}>
          <Text role="heading" bold align="center">
            アップデートが必要です
          </Text>
          <Text fontSize={14} lineHeight={21} align="center" style={brokenByPhrase}>
            新しいバージョンのアプリが利用可能です。 ストアからアプリをアップデートしてください。
          </Text>
        </Layout>
        <Divider thickness={StyleSheet.hairlineWidth} color={theme.colors.border.primary} />
        <Touchable onPress={openStorePage} style={{ height: 48, justifyContent: "center" }}>
          <Text bold align="center" color={theme.colors.lightblue}>
            アップデート
          </Text>
        </Touchable>
      </Layout>
    </Modal>
  );
}
