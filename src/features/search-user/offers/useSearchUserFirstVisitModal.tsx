/*
 * Chooses what a member sees on the first visit to the search: the general welcome, or the offer
 * for those whom the taxi campaign targets. Both openers go to `useFirstVisit` under the same
 * storage key, so they share one record of the visit. The welcome only informs, while a press on
 * the offer's picture closes the modal and leads to the paid plans.
 */
import { useNavigation } from "@react-navigation/native";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";
import { useFirstVisit } from "~/core/store/useFirstVisit";
import { openFirstVisitModal } from "~/features/top-picks/offers/firstVisitModal";
import { useMayWelcome } from "~/features/top-picks/offers/useMayWelcome";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { Layout } from "~/ui/layout/Layout";
import { useLayout } from "~/ui/layout/useLayout";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { AutoHeightImage } from "~/ui/pictures/AutoHeightImage";
import { CloseButton } from "~/ui/press/CloseButton";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import taxiPicture from "../../../../assets/images/searchUser/modal-v1.webp";
import welcomePicture from "../../../../assets/images/searchUser/search_user_first_visit_image.webp";

/** Whoever came by the advertisement in the taxis gets its offer in place of the welcome. */
export function useSearchUserFirstVisitModal({ isLoaded }: { isLoaded: boolean }) {
  const navigation = useNavigation();
  const { isUserLoaded, isOffersLoaded, subscriptionSpecialSale } = useCompositedCurrentUser();
  const mayWelcome = useMayWelcome();

  function openTaxiOffer() {
    openCardModal({
      id: "TaxiAdModalContent",
      modalProps: { onBackdropPress: () => closeModal() },
      // The plan screen is opened from `onClosed`, after the modal has gone. The backdrop and the
      // close button close without navigating.
      renderContent: () => (
        <TaxiAdModalContent onPressImage={() => closeModal({ onClosed: () => navigation.navigate("PaidPlan") })} />
      ),
    });
  }

  // `isReady` waits for the user and the offers because `isTaxiAdCampaignTarget` picks the modal:
  // deciding earlier could give the plain welcome to somebody who is due the offer. The offer sets
  // its delay to 0, while the welcome leaves `delayMs` out.
  useFirstVisit(ASYNC_STORAGE_KEY.SEARCH_USER_FIRST_VISITED_AT, {
    hasContent: isLoaded && mayWelcome,
    isReady: isUserLoaded && isOffersLoaded,
    ...(subscriptionSpecialSale.isTaxiAdCampaignTarget ? { welcome: openTaxiOffer, delayMs: 0 } : { welcome }),
  });
}

function welcome() {
  openFirstVisitModal({
    id: "SearchUserFirstVisitModalContent",
    title: "さがす",
    picture: welcomePicture,
    description: "気になるお相手をさがすことができます。いいねにはチケットが必要です",
  });
}

function TaxiAdModalContent({ onPressImage }: { onPressImage(): void }) {
  // The image needs a width in numbers to work out its height, so the column's own width is
  // measured and passed on.
  const { width, onLayout } = useLayout();
  return (
    <Layout gap={4} onLayout={onLayout}>
      <CloseButton
        iconSize={20}
        iconColor={theme.colors.white}
        style={{ alignSelf: "flex-end", zIndex: 1 }}
        onPress={() => closeModal()}
      />
      <Touchable aria-label="会員プランを見る" activeOpacity={0.9} onPress={onPressImage}>
        <AutoHeightImage source={taxiPicture} width={width} style={{ borderRadius: 8 }} />
      </Touchable>
    </Layout>
  );
}
