import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { RoundPrimaryButton } from "~/ui/press/RoundButtons";

type Props = {
  image?: PictureSource;
  title: string;
  description: string;
  descriptionSize?: number;
  buttonLabel: string;
  /** What the button starts, once the modal has gone. */
  onConfirmed?(): void;
};

/** A modal's card with one button. That and the close button both close the modal. */
export function NoticeCard({ image, title, description, descriptionSize = 14, buttonLabel, onConfirmed }: Props) {
  return (
    <ModalContentTemplate
      title={title}
      wrapProps={{ px: 20 }}
      renderImage={() => !!image && <Image source={image} width="100%" height={150} hideLoading />}
      renderDescription={() => (
        <Text align="center" fontSize={descriptionSize} lineHeight={1.5 * descriptionSize}>
          {description}
        </Text>
      )}
      renderSubmitButton={() => (
        <RoundPrimaryButton label={buttonLabel} onPress={() => closeModal({ onClosed: onConfirmed })} />
      )}
      onPressClose={() => closeModal()}
    />
  );
}
