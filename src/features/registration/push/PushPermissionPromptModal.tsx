/*
 * Shows a picture, a heading and one button, and keeps no state of its own: visibility, status and
 * reactions all come in as props. The status changes only the wording. The button calls
 * `onPressNext` in either case, so the caller must decide where it leads, and must also turn
 * `showModal` false, since a press hides nothing by itself.
 */
import type { PushPermissionStatus } from "~/platform/push/pushPermission";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal, type ModalProps } from "~/ui/overlays/modal/Modal";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import noticePicture from "../../../../assets/images/register/push_notification_modal_image.webp";

type Props = Pick<ModalProps, "onModalHide"> & {
  showModal: boolean;
  /**
   * Governs the mark alone. `onPressClose` also goes to the modal as `onRequestClose`, so the back
   * button can work with no mark shown.
   */
  showCloseButton?: boolean;
  permissionStatus: PushPermissionStatus | undefined;
  onPressNext(): void;
  /** The close mark and the phone's back button. Without it, only the button leads on. */
  onPressClose?(): void;
};

/** Says what notifications are for, before the system asks its own question. */
export function PushPermissionPromptModal(props: Props) {
  const { showModal, showCloseButton = false, permissionStatus, onPressNext, onPressClose, onModalHide } = props;
  // An `undefined` status counts as not denied: the button says 次へ and the hint about the next
  // screen shows. With "denied" the hint is dropped, because the system may not ask again.
  const isDenied = permissionStatus === "denied";
  return (
    <Modal
      isVisible={showModal}
      onRequestClose={onPressClose}
      onModalHide={onModalHide}
      style={{ alignItems: "center" }}
    >
      <Layout w="80%">
        <ModalContentTemplate
          title={"審査結果やマッチングを\n見逃さないようお知らせします"}
          showCloseButton={showCloseButton}
          onPressClose={onPressClose}
          wrapProps={{ px: 16 }}
          renderImage={() => <Image source={noticePicture} hideLoading width="100%" style={{ aspectRatio: 2 }} />}
          renderDescription={() =>
            !isDenied && (
              <Text fontSize={14} lineHeight={20} align="center" color={theme.colors.text.secondary}>
                次の画面で許可を押してください
              </Text>
            )
          }
          renderSubmitButton={() => (
            <PrimaryButton buttonLabel={isDenied ? "設定へ" : "次へ"} onPress={() => onPressNext()} />
          )}
        />
      </Layout>
    </Modal>
  );
}
