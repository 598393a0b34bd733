/*
 * Warns that a photo may show someone other than the member, and advises a clearer one.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

export function InvalidFaceWarningModal({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  // The modal's own close request, the template's close control and the button all end in the same
  // `onClose`. Visibility belongs to the owner, so the warning stays until `onClose` turns
  // `isVisible` off. The template asks for an image, and null leaves that place empty.
  return (
    <Modal isVisible={isVisible} onRequestClose={onClose}>
      <Layout mx={SCREEN_PADDING_PX}>
        <ModalContentTemplate
          title="あなたの顔以外の写真が含まれている可能性があります"
          onPressClose={onClose}
          renderImage={() => null}
          renderDescription={() => (
            <Text fontSize={14} lineHeight={21} align="center" color={theme.colors.text.secondary}>
              あなた自身がよくわかる写真を登録いただくことで審査通過率は向上します
            </Text>
          )}
          renderSubmitButton={() => <PrimaryButton buttonLabel="閉じる" onPress={onClose} />}
        />
      </Layout>
    </Modal>
  );
}
