import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Layout } from "~/ui/layout/Layout";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { CloseButton } from "~/ui/press/CloseButton";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const SIDE_MARGIN = 2 * SCREEN_PADDING_PX;
const ICON_SIZE = 20;
const ICON_GAP = 4;
const EDGE_GAP = 16;

/** The most that a card may take, so that its close icon stays inside the safe area. */
export function useCardRoom(sideMargin = SIDE_MARGIN) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // The card is centred in the window, so the larger inset counts at both ends.
  const outside = 2 * (Math.max(top, bottom) + EDGE_GAP) + ICON_SIZE + ICON_GAP;
  return { width: width - 2 * sideMargin, height: height - outside };
}

type Props = {
  room: { width: number; height: number };
  children: ReactNode;
  hasCloseIcon?: boolean;
};

export function NewsCardFrame({ room, children, hasCloseIcon = true }: Props) {
  return (
    <Layout testID="NewsCard" w={room.width} gap={ICON_GAP} style={{ alignSelf: "center" }}>
      {hasCloseIcon && (
        // Raised, or the card would cover the lower part of the mark's touch margin.
        <Layout alignItems="flex-end" style={{ zIndex: 1 }}>
          <CloseButton
            iconSize={ICON_SIZE}
            iconColor={theme.colors.white}
            testID="CloseButton"
            onPress={() => closeModal()}
          />
        </Layout>
      )}
      <Layout
        borderRadius={8}
        backgroundColor={theme.colors.background.base}
        style={{ maxHeight: room.height, overflow: "hidden" }}
      >
        {children}
      </Layout>
    </Layout>
  );
}
