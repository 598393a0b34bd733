/*
 * Asks the member to confirm the shipping address in a card modal before anything is sent. The
 * opener passes the address and a callback into the content; closing with OK hands the callback
 * on, while the other ways of closing drop it.
 */
import { ScrollView } from "react-native";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import type { ShippingAddress } from "./shippingAddress";

const { colors } = theme;
/**
 * The radius is half the height, which gives both buttons fully round ends.
 */
const pill = { height: 44, borderRadius: 22 };

/**
 * The address sits in a scroll area of at most 180, so a long one scrolls instead of pushing the
 * buttons away. OK passes the callback as `onClosed` rather than calling it directly, so whatever
 * it opens does not compete with this modal. The second button and the close control pass nothing,
 * and the member is back at the form.
 */
function Confirmation({ address, onConfirmed }: { address: ShippingAddress; onConfirmed(): void }) {
  return (
    <ModalContentTemplate
      title="この送り先で間違いないですか？"
      wrapProps={{ px: SCREEN_PADDING_PX }}
      onPressClose={() => closeModal()}
      renderImage={() => null}
      renderDescription={() => (
        <ScrollView
          style={{ maxHeight: 180, borderRadius: 4, backgroundColor: colors.background.secondary }}
          contentContainerStyle={{ padding: 12 }}
        >
          <Text fontSize={14} lineHeight={20}>{`〒${address.shippmentZipCode}`}</Text>
          <Text fontSize={14} lineHeight={20}>
            {address.shippmentAddress}
          </Text>
        </ScrollView>
      )}
      renderSubmitButton={() => (
        <>
          <PrimaryButton {...pill} buttonLabel="OK" onPress={() => closeModal({ onClosed: onConfirmed })} />
          <PrimaryButton
            {...pill}
            buttonLabel="修正する"
            color={colors.text.primary}
            backgroundColor={colors.white}
            borderColor={colors.border.secondary}
            onPress={() => closeModal()}
          />
        </>
      )}
    />
  );
}

/** `onConfirmed` runs once, when the modal has gone. */
export function openApplyStickerModal(address: ShippingAddress, onConfirmed: () => void) {
  openCardModal({
    id: "ApplyStickerModal",
    renderContent: () => <Confirmation address={address} onConfirmed={onConfirmed} />,
  });
}
