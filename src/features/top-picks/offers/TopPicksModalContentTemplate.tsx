/*
 * Lays out one offer in the slots of the shared modal template. The template's own picture slot
 * stays empty, because the picture is drawn inside the description, between title and text.
 * MoreBox shows this content over a grid without a close button, and useModalToPlatinum shows it
 * in a card modal with one.
 */
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { SubmitButton } from "~/ui/press/RoundButtons";

export type Offer = {
  title: string;
  picture: PictureSource;
  description: string;
  buttonLabel: string;
  /**
   * A share of the row that holds the button, such as "60%". Left out, the button takes the full
   * width.
   */
  buttonWidth?: `${number}%`;
  onPress(): void;
};

/** Tells what a member still lacks to open a profile. It has a close button when it is given `onPressClose`. */
export function TopPicksModalContentTemplate(props: Offer & { onPressClose?(): void }) {
  const { title, picture, description, buttonLabel, buttonWidth = "100%", onPress, onPressClose } = props;
  return (
    <ModalContentTemplate
      showCloseButton={!!onPressClose}
      onPressClose={onPressClose}
      wrapProps={{ px: 20, py: 20, rowGap: 20 }}
      renderImage={() => null}
      renderDescription={() => (
        <Layout alignItems="center" gap={20}>
          <Text bold lineHeight={24} align="center">
            {title}
          </Text>
          <Image source={picture} width={60} height={60} hideLoading />
          <Text fontSize={14} lineHeight={21} align="center" style={brokenByPhrase}>
            {description}
          </Text>
        </Layout>
      )}
      renderSubmitButton={() => (
        <Layout w={buttonWidth}>
          <SubmitButton label={buttonLabel} onPress={onPress} />
        </Layout>
      )}
    />
  );
}
