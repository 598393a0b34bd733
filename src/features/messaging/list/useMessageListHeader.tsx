/*
 * Puts two buttons at the right of the navigation header while a feature flag is on: one opens the
 * safety center, the other a small popover that leads to the report list. The popover hangs on a
 * single state value, its measured place, which both shows it and positions it.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, type View } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { FlagIcon, SafetyCenterIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

const EDGE_PX = 8;

export function useMessageListHeader() {
  const navigation = useNavigation();
  const hasHeader = !!useCurrentUser().featureFlags.featureFlagMessageListHeader;
  // Setting `undefined` takes the buttons away again if the flag goes off while the screen is
  // mounted.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: hasHeader ? () => <MessageListHeader /> : undefined });
  }, [navigation, hasHeader]);
}

function MessageListHeader() {
  const navigation = useNavigation();
  // Measured on each press, so the view has to exist natively: `collapsable={false}` below keeps
  // React Native from flattening it away.
  const flag = useRef<View>(null);
  const [place, setPlace] = useState<{ top: number; right: number }>();
  const close = () => setPlace(undefined);

  function open() {
    // Turns window coordinates into a distance from the right edge. In a window 390 wide, a flag
    // at x 330 with width 24 gives 390 - 354 - 8 = 28. At x 360 the sum is -2, and `Math.max`
    // holds the popover 8 from the edge.
    flag.current?.measureInWindow((x, y, width, height) =>
      setPlace({ top: y + height + 6, right: Math.max(viewportWidth - (x + width) - EDGE_PX, EDGE_PX) }),
    );
  }

  function toReport() {
    navigation.navigate("ReportTargetList");
    close();
  }

  return (
    <Layout flexDirection="row" alignItems="center" gap={12} pr={SCREEN_PADDING_PX}>
      <Touchable aria-label="セーフティセンター" hitSlop={6} onPress={() => navigation.navigate("SafetyCenter")}>
        <SafetyCenterIcon size={24} />
      </Touchable>
      <Layout ref={flag} collapsable={false}>
        <Touchable aria-label="報告メニュー" hitSlop={6} onPress={open}>
          <FlagIcon />
        </Touchable>
      </Layout>
      {place && (
        <Modal isVisible animationInTiming={0} backdropOpacity={0} onBackdropPress={close}>
          <Touchable aria-label="問題を報告する" onPress={toReport} style={[styles.popover, place]}>
            <Text fontSize={14} fontWeight="300" align="center">
              問題を報告する
            </Text>
          </Touchable>
        </Modal>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  popover: {
    position: "absolute",
    maxWidth: viewportWidth - 2 * EDGE_PX,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.border.secondary,
    backgroundColor: theme.colors.white,
    boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.15)",
  },
});
