/*
 * Asks a person to confirm that they are a celebrity before the celebrity sign-up begins. The
 * parent owns the visibility; the modal itself remembers only whether the way out was the
 * confirming button. Confirming sets that mark and asks the parent to close, and the parent's
 * action waits until the modal has finished hiding.
 */
import { useState } from "react";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { CloseButton } from "~/ui/press/CloseButton";
import { RoundPrimaryButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;

/**
 * `onClose` has to turn `visible` false: without the hiding that follows, `onPressCelebrity` would
 * not run.
 */
type Props = {
  visible: boolean;
  onClose(): void;
  /** Runs once the modal has gone. */
  onPressCelebrity(): void;
};

export function CelebrityRegistrationModal({ visible, onClose, onPressCelebrity }: Props) {
  const [isConfirmed, setConfirmed] = useState(false);

  function confirm() {
    setConfirmed(true);
    onClose();
  }

  // Runs after every way of closing, but only a confirmed one goes on. The mark is cleared for the
  // next opening; `isConfirmed` still holds this render's value, so the check below is not
  // affected.
  function goOn() {
    setConfirmed(false);
    if (isConfirmed) onPressCelebrity();
  }

  return (
    <Modal
      isVisible={visible}
      backdropColor={colors.background.overlay}
      backdropOpacity={1}
      onRequestClose={onClose}
      onModalHide={goOn}
      style={{ alignItems: "center", paddingHorizontal: SCREEN_PADDING_PX }}
    >
      <Layout w="100%" gap={4} style={{ maxWidth: 300 }}>
        <CloseButton
          iconSize={20}
          iconColor={colors.white}
          onPress={onClose}
          style={{ alignSelf: "flex-end", zIndex: 1 }}
        />
        <Layout p={24} borderRadius={8} backgroundColor={colors.background.base}>
          <Text role="heading" bold align="center" lineHeight={24}>
            {"ここから先は著名人の方の\n新規登録ページです"}
          </Text>
          <Text align="center" fontSize={14} lineHeight={21} color={colors.text.secondary} style={{ marginTop: 12 }}>
            芸能・スポーツ・ビジネスなど、ご活躍が広く知られている方が対象です
          </Text>
          <Layout mt={24} gap={8}>
            <RoundPrimaryButton label="著名人としてはじめる" onPress={confirm} />
            <RoundSecondaryButton label="戻る" onPress={onClose} />
          </Layout>
        </Layout>
      </Layout>
    </Modal>
  );
}
