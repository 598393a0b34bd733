/*
 * Builds the card that tells a member of today's lottery ticket and opens it as a modal. The card
 * reads nothing itself: the count is handed in by the caller. Both ways of closing it go through
 * `closeModal`.
 */
import { storedPicture } from "~/core/settings/webAddresses";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image } from "~/ui/pictures/Image";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { TicketCount } from "./TicketCount";

/**
 * The template gives only a width, and this yields the height: 294 wide becomes 147.5 high.
 */
const PICTURE_WIDTH_PER_HEIGHT = 588 / 295;

/**
 * The submit slot holds the close button with the count beneath it. `closeModal` is wrapped so
 * that the press event does not reach it as an argument.
 */
function TicketCard({ count }: { count: number }) {
  return (
    <ModalContentTemplate
      title="ヴェルモリアジャンボ"
      wrapProps={{ px: 24 }}
      onPressClose={() => closeModal()}
      renderImage={({ width }) => (
        <Image
          source={storedPicture("lottery-ticket.jpg")}
          width={width}
          height={width / PICTURE_WIDTH_PER_HEIGHT}
          contentFit="contain"
          hideLoading
        />
      )}
      renderDescription={() => (
        <Text align="center" fontSize={14}>
          今日の抽選券を１枚獲得しました
        </Text>
      )}
      renderSubmitButton={() => (
        <>
          <Button
            height={40}
            borderRadius={20}
            borderWidth={1}
            borderColor={theme.colors.border.secondary}
            onPress={() => closeModal()}
          >
            <Text bold align="center" fontSize={14}>
              閉じる
            </Text>
          </Button>
          <TicketCount count={count} fontSize={12} />
        </>
      )}
    />
  );
}

export function openTicketModal(count: number) {
  openCardModal({
    id: "GetVelmoriaJumboTicketModal",
    // The count is captured here, so a later change does not reach this card.
    renderContent: () => <TicketCard count={count} />,
  });
}
