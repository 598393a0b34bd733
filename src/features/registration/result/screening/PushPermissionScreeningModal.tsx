/*
 * Draws the push-permission prompt for the screening screen from the state of
 * useScreeningPushPrompt, which waits for onModalHide before it acts on an acceptance.
 */
import { PushPermissionPromptModal } from "../../push/PushPermissionPromptModal";
import { useScreeningPushPrompt } from "./useScreeningPushPrompt";

export function PushPermissionScreeningModal() {
  const { isOffered, isShown, permissionStatus, accept, close, afterHide } = useScreeningPushPrompt();
  if (!isOffered) return null;
  return (
    <PushPermissionPromptModal
      showModal={isShown}
      showCloseButton
      permissionStatus={permissionStatus}
      onPressNext={accept}
      onPressClose={close}
      onModalHide={afterHide}
    />
  );
}
