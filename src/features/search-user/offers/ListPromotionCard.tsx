/*
 * Draws a promotion as a picture card with a caption near its bottom edge and, for the one id that
 * has a sheet, opens a full-height bottom sheet explaining the super like. The sheet's button
 * comes back here through `toTickets`, which closes the sheet and leads on to the tickets.
 */
import { useNavigation } from "@react-navigation/native";
import { cardWidth, listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { Text } from "~/ui/layout/Text";
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { viewportHeight } from "~/ui/theme/sizes";
import { SuperLikePromotion } from "./SuperLikePromotion";

/** The only promotion that has a sheet. */
const SUPER_LIKE_PROMOTION_ID = 1;

export function ListPromotionCard({ id, cardImageUrl }: { id: number; cardImageUrl: string }) {
  const navigation = useNavigation();
  const { sendEvent } = useUserEvent();

  function toTickets() {
    sendEvent(UserEvent.OnPressListPromotionsCTA);
    // The navigation waits in `onClosed`, so the ticket screen does not come up over a sheet that
    // is still open.
    closeBottomSheet({ onClosed: () => navigation.navigate("PaidTicket") });
  }

  function open() {
    sendEvent(UserEvent.OnPressListPromotion);
    // The event has gone out by now, so a press on a card with another id is still counted, though
    // it opens nothing.
    if (id !== SUPER_LIKE_PROMOTION_ID) return;
    openBottomSheet({
      id: "ListPromotionBottomSheet",
      snapPoints: [viewportHeight],
      noPadding: true,
      renderContent: () => <SuperLikePromotion onPressButton={toTickets} />,
    });
  }

  return (
    <Touchable activeOpacity={0.9} onPress={open}>
      <Image source={cardImageUrl} width={cardWidth} height={listCardHeight} hideLoading />
      <Text
        bold
        lineHeight={24}
        align="center"
        style={{ position: "absolute", left: 0, right: 0, bottom: 0.1 * listCardHeight }}
      >
        {"スーパーいいねが\n多くの会員に\n選ばれる理由"}
      </Text>
    </Touchable>
  );
}
