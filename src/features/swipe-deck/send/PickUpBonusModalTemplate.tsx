import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { RoundPrimaryButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";

type Props = {
  imageSource: PictureSource;
  title: string;
  description: string;
  /** Of the first button, which only closes. */
  primaryLabel: string;
  onPressTicketInfo(): void;
  onClose(): void;
};

/** The card of the two notices about a new member's tickets. */
export function PickUpBonusModalTemplate({ imageSource, title, description, primaryLabel, ...actions }: Props) {
  return (
    <ModalContentTemplate
      title={title}
      // Narrow margins: the longest line must fit on a small phone.
      wrapProps={{ px: 6 }}
      onPressClose={actions.onClose}
      renderImage={() => <Image source={imageSource} width="100%" height={150} hideLoading />}
      renderDescription={() => (
        <Text fontSize={14} lineHeight={22} align="center" style={brokenByPhrase}>
          {description}
        </Text>
      )}
      renderSubmitButton={() => (
        <Layout w="100%" px={18} gap={8}>
          <RoundPrimaryButton label={primaryLabel} onPress={actions.onClose} />
          <RoundSecondaryButton label="ヴェルモリアチケットとは" onPress={actions.onPressTicketInfo} />
        </Layout>
      )}
    />
  );
}
