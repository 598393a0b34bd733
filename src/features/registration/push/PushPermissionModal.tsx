import { usePushPermissionStatus } from "~/member/permissions/usePushPermissionStatus";
import { PushPermissionPromptModal } from "./PushPermissionPromptModal";

type Props = {
  showModal: boolean;
  onPress(): void;
  /** Runs once the modal has gone: a screen that is replaced under it leaves its window up on some phones. */
  onAfterPermission(): void;
};

/** The prompt over the first step of the sign-up. */
export function PushPermissionModal({ showModal, onPress, onAfterPermission }: Props) {
  return (
    <PushPermissionPromptModal
      showModal={showModal}
      permissionStatus={usePushPermissionStatus()}
      onPressNext={onPress}
      onModalHide={onAfterPermission}
    />
  );
}
