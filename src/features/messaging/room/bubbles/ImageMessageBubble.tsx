/*
 * Shows a picture message as a small frame that opens full screen on a press. `MessagePicture` is
 * the bare frame, also used for blurred pictures; `ImageMessageBubble` adds the press and the
 * modal, and keeps the open state to itself, so one bubble opening leaves the others alone.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Modal } from "~/ui/overlays/modal/Modal";
import { Image } from "~/ui/pictures/Image";
import { CloseButton } from "~/ui/press/CloseButton";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;

type Props = { address: string | undefined };

/**
 * The fixed size gives the row its height before the picture has loaded, so the list does not jump
 * when it arrives.
 */
export function MessagePicture({ address, blurRadius }: Props & { blurRadius?: number }) {
  return (
    <Image
      source={address}
      blurRadius={blurRadius}
      width={200}
      height={150}
      hideLoading
      layoutProps={{ style: styles.frame }}
    />
  );
}

export function ImageMessageBubble({ address }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { top } = useSafeAreaInsets();
  const close = () => setOpen(false);
  // Without an address the press is disabled, so the modal cannot open with nothing to show. The
  // close button adds 16 to the top inset to stay clear of the status bar.
  return (
    <>
      <Touchable aria-label="画像を拡大する" disabled={!address} onPress={() => setOpen(true)}>
        <MessagePicture address={address} />
      </Touchable>
      <Modal isVisible={isOpen} backdropColor={colors.black} backdropOpacity={1} onRequestClose={close}>
        <Image
          source={address}
          accessibilityLabel="メッセージの画像"
          contentFit="contain"
          width="100%"
          height="100%"
          hideLoading
          layoutProps={{ flex: 1 }}
        />
        <CloseButton iconSize={24} iconColor={colors.white} onPress={close} style={[styles.close, { top: top + 16 }]} />
      </Modal>
    </>
  );
}

/**
 * `right` gives back the close button's own padding of 6, so the icon itself, not its touch area,
 * lines up with the screen padding.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: "hidden", backgroundColor: colors.background.secondary },
  close: {
    position: "absolute",
    right: SCREEN_PADDING_PX - 6,
    padding: 6,
    borderRadius: 18,
    backgroundColor: colors.background.overlay,
  },
});
