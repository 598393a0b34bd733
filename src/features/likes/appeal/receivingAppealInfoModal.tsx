/*
 * Opens a card modal that tells what the block of received appeals means. The opener is a plain
 * function without arguments, not a hook, so ReceivingAppeals can give it to onPress as it stands.
 * The close control and the OK button both end in closeModal.
 */
import { storedPicture } from "~/core/settings/webAddresses";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image } from "~/ui/pictures/Image";
import { RoundSecondaryButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";

export function openReceivingAppealInfoModal() {
  openCardModal({
    id: "ReceivingAppealInfoModal",
    renderContent: () => <ReceivingAppealInfo />,
  });
}

/**
 * The picture has a width but no height, so the aspect ratio reserves its place before it has
 * loaded: 294 wide gives 147.5 high. closeModal is called inside arrow functions, so no press
 * event reaches it as an argument.
 */
function ReceivingAppealInfo() {
  return (
    <ModalContentTemplate
      title="アピールを受け取っています"
      wrapProps={{ px: 12, rowGap: 16 }}
      onPressClose={() => closeModal()}
      renderImage={() => (
        <Image
          source={storedPicture("appeal-info.jpg")}
          width="100%"
          contentFit="contain"
          style={{ aspectRatio: 588 / 295 }}
        />
      )}
      renderDescription={() => (
        <Text fontSize={14} lineHeight={21} fontWeight={500} align="center" color={theme.colors.text.secondary}>
          {"あなたにアピール中のお相手が表示され\n無料でいいねができます"}
        </Text>
      )}
      renderSubmitButton={() => (
        <Layout w="100%" px={12}>
          <RoundSecondaryButton label="OK" onPress={() => closeModal()} />
        </Layout>
      )}
    />
  );
}
