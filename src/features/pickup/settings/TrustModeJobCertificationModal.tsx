/*
 * Asks a member without a certificate whether to get one, and leaves both answers to the caller.
 * It keeps no state, so it stays up until the caller turns visible off.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { SubmitButton } from "~/ui/press/RoundButtons";

/**
 * The close button and the system's own request to close, such as Android's back button, both end
 * in onClose. Pressing certify does not call onClose, so onPressCertify has to hide the modal
 * itself.
 */
type Props = { visible: boolean; onClose(): void; onPressCertify(): void };

export function TrustModeJobCertificationModal({ visible, onClose, onPressCertify }: Props) {
  return (
    <Modal isVisible={visible} backdropOpacity={0.7} onRequestClose={onClose} style={{ alignItems: "center" }}>
      <Layout w="80%" style={{ maxWidth: 300 }}>
        <ModalContentTemplate
          title="職業を指定しますか？"
          onPressClose={onClose}
          renderImage={() => null}
          renderDescription={() => (
            <Text fontSize={14} lineHeight={21} align="center">
              {"職業・年収証明を認証すると\n利用できます"}
            </Text>
          )}
          renderSubmitButton={() => <SubmitButton label="認証する" onPress={onPressCertify} />}
        />
      </Layout>
    </Modal>
  );
}
