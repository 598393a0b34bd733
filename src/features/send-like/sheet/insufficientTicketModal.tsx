/*
 * Tells the member that the tickets do not suffice, and offers two ways to get more: buying them
 * or collecting free ones. The like that led here is not kept, so nothing resumes it after the
 * member returns.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { PrimaryButton, TertiaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { closeModalAndOpen } from "./closeModalAndOpen";

export function openInsufficientTicketModal() {
  openCardModal({
    id: "InsufficientTicketModal",
    renderContent: () => <InsufficientTicketModalContent />,
  });
}

function InsufficientTicketModalContent() {
  // Both buttons go through `closeModalAndOpen`, which navigates only after the modal has closed,
  // so the new screen doesn't open beneath it. The close button just closes.
  return (
    <ModalContentTemplate
      title="チケットが足りません"
      wrapProps={{ px: SCREEN_PADDING_PX }}
      onPressClose={() => closeModal()}
      renderImage={() => null}
      renderDescription={() => (
        <Text fontSize={14} lineHeight={21} align="center">
          購入して続けますか？
        </Text>
      )}
      renderSubmitButton={() => (
        <Layout w="100%" gap={8}>
          <PrimaryButton buttonLabel="チケットを購入する" onPress={() => closeModalAndOpen("PaidTicket")} />
          <TertiaryButton
            buttonLabel="チケットを無料で追加する"
            backgroundColor={theme.colors.lightGray}
            onPress={() => closeModalAndOpen("FreeTicket")}
          />
        </Layout>
      )}
    />
  );
}
