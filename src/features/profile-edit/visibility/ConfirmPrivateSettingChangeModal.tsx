/*
 * Asks the member to confirm giving up the setting that hides photos from everyone, warning that
 * it cannot be chosen again. It keeps no state: the caller decides when it shows and receives the
 * answer through two callbacks.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal } from "~/ui/overlays/modal/Modal";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { PrimaryButton, TertiaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";

/**
 * Neither callback hides the modal by itself, so the caller must turn `isVisible` off after both.
 * `onPressClose` serves the template's closing as well as the button that keeps the setting, so it
 * has to leave the choice untouched.
 */
type Props = { isVisible: boolean; onPressConfirm(): void; onPressClose(): void };

/** Only its buttons answer it: neither the backdrop nor the back button. */
export function ConfirmPrivateSettingChangeModal({ isVisible, onPressConfirm, onPressClose }: Props) {
  return (
    <Modal isVisible={isVisible} style={{ alignItems: "center" }}>
      <Layout w="90%">
        <ModalContentTemplate
          title="設定を変更しますか？"
          onPressClose={onPressClose}
          renderImage={() => null}
          renderDescription={() => (
            <Text fontSize={12} lineHeight={18} align="center" color={theme.colors.text.secondary}>
              {"機能リニューアルに伴い、一度変更すると\n全員に秘密には戻せなくなります"}
            </Text>
          )}
          renderSubmitButton={() => (
            <>
              <PrimaryButton buttonLabel="変更する" onPress={onPressConfirm} />
              <TertiaryButton
                buttonLabel="そのままにする"
                backgroundColor={theme.colors.background.base}
                onPress={onPressClose}
              />
            </>
          )}
        />
      </Layout>
    </Modal>
  );
}
