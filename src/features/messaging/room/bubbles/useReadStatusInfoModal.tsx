/*
 * Opens a card that offers a paid plan for seeing read marks, and leads from its button to the
 * screen of that plan. The hook picks the wording and builds the press handler, and the content
 * component only lays out what it is given. Both the wording and the destination hang on isWoman,
 * so a change to one branch usually concerns the other.
 */
import { useNavigation } from "@react-navigation/native";
import { PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image } from "~/ui/pictures/Image";
import { RoundButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import ladiesPicture from "../../../../../assets/images/readStatusModal/ladies_option_read.webp";
import platinumPicture from "../../../../../assets/images/readStatusModal/platinum_option_read.webp";

const ladiesOffer = {
  title: "レディースプラン加入で\n既読の確認ができます",
  picture: ladiesPicture,
  description: "他にも足あとの非表示や\nいいねの絞り込みなど\n便利な追加機能を使えます",
};

/**
 * Has to keep the same fields as ladiesOffer, whose type the content component takes for its
 * props.
 */
const platinumOffer = {
  title: "プラチナプラン加入で\n既読の確認ができます",
  picture: platinumPicture,
  description: "他にもトップピックスのいいねや\n検索機能の拡充など\n便利な追加機能も使えます",
};

export function useReadStatusInfoModal() {
  const navigation = useNavigation();
  const { sendEvent } = useUserEvent();
  const { isWoman, isPaidMember } = useCurrentUser();
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();

  // Records the press, closes the card, and then goes to one of three places. A woman gets
  // PaidLadiesPlan whether or not she already pays; for the others isPaidMember decides between
  // PaidPlan, opened at its GoldMember tab, and the platinum plan.
  function toPlan() {
    sendEvent(UserEvent.OnPressReadStatusModalToPlan);
    closeModal();
    if (isWoman) navigation.navigate("PaidLadiesPlan");
    else if (!isPaidMember) navigation.navigate("PaidPlan", { defaultTabName: PaidPlanTabs.GoldMember });
    else directToPaidPlatinumPlan();
  }

  function openReadStatusInfoModal() {
    openCardModal({
      id: "ReadStatusInfoModal",
      // Closes over isWoman and toPlan from the render in which the card was opened, so the offer
      // shown and the place it leads to come from the same state of the member.
      renderContent: () => (
        <ReadStatusInfoModalContent {...(isWoman ? ladiesOffer : platinumOffer)} onPressPlanDetail={toPlan} />
      ),
    });
  }

  return { openReadStatusInfoModal };
}

function ReadStatusInfoModalContent(props: typeof ladiesOffer & { onPressPlanDetail(): void }) {
  const { title, picture, description, onPressPlanDetail } = props;
  return (
    <ModalContentTemplate
      title={title}
      onPressClose={() => closeModal()}
      renderImage={() => <Image source={picture} width="100%" hideLoading style={{ aspectRatio: 1 / 0.6 }} />}
      renderDescription={() => (
        <Text fontSize={14} lineHeight={21} align="center" color={theme.colors.text.secondary}>
          {description}
        </Text>
      )}
      renderSubmitButton={() => (
        <RoundButton
          label="詳しく見る"
          labelBold
          backgroundColor={theme.colors.primary}
          onPress={onPressPlanDetail}
          style={{ alignSelf: "stretch" }}
        />
      )}
    />
  );
}
