/*
 * Opens a modal telling the member that profiles can be viewed with the Platinum plan, with a
 * button that leads on to it.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image } from "~/ui/pictures/Image";
import { SubmitButton } from "~/ui/press/RoundButtons";
import picture from "../../../assets/images/recommend/platinum_guide.webp";

/**
 * The caller decides where `toPlatinum` leads; this code just settles when it is called.
 */
export function openPlatinumPlanGuideModal(toPlatinum: () => void) {
  openCardModal({
    id: "PlatinumPlanGuideModalContent",
    // The step to the plan is passed as `onClosed` rather than called beside `closeModal`, so it
    // follows the closing of the modal.
    renderContent: () => <PlatinumPlanGuideModalContent onPress={() => closeModal({ onClosed: toPlatinum })} />,
  });
}

/**
 * The close control dismisses the modal without calling `onPress`, so the member stays where they
 * were.
 */
function PlatinumPlanGuideModalContent({ onPress }: { onPress(): void }) {
  return (
    <ModalContentTemplate
      wrapProps={{ px: 20, py: 20, rowGap: 20 }}
      onPressClose={() => closeModal()}
      renderImage={({ width }) => <Image source={picture} width={width} height={width / 2} hideLoading />}
      renderDescription={() => (
        <Layout gap={20}>
          <Text bold lineHeight={24} align="center">
            {"プラチナプラン加入で\nプロフィールを確認できます"}
          </Text>
          <Text fontSize={14} lineHeight={21} align="center">
            {"お相手の閲覧と\nいいねを送ることができます"}
          </Text>
        </Layout>
      )}
      renderSubmitButton={() => <SubmitButton label="詳細を見る" onPress={onPress} />}
    />
  );
}
