/*
 * Opens a card modal that greets a member with a title, a picture, a text and an OK button.
 * Whether the moment is right must be settled before the call, as useTopPicksScreen does, for
 * nothing is checked here. The close button and OK do the same: they close the modal with no
 * further step.
 */
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { SubmitButton } from "~/ui/press/RoundButtons";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

type Welcome = { title: string; picture: PictureSource; description: string };

/** Says what a grid is for. */
export function openFirstVisitModal({ id, ...welcome }: Welcome & { id: string }) {
  openCardModal({
    id,
    renderContent: () => <FirstVisitModalContent {...welcome} />,
  });
}

/**
 * The picture's height follows the width that the template hands over: 300 wide gives 147 high.
 */
function FirstVisitModalContent({ title, picture, description }: Welcome) {
  return (
    <ModalContentTemplate
      title={title}
      wrapProps={{ px: SCREEN_PADDING_PX }}
      onPressClose={() => closeModal()}
      renderImage={({ width }) => <Image source={picture} width={width} height={0.49 * width} hideLoading />}
      renderDescription={() => (
        <Text fontSize={14} lineHeight={21} align="center" style={[brokenByPhrase, { marginTop: 4 }]}>
          {description}
        </Text>
      )}
      renderSubmitButton={() => <SubmitButton label="OK" onPress={() => closeModal()} />}
    />
  );
}
