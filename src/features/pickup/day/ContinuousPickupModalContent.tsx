/*
 * Shows the end of the day's pickup, either with an offer of more cards for tickets or as a plain
 * goodbye. The caller decides between the two with one flag, which picks the title, the picture
 * and the buttons together. Presses go straight to the caller's callbacks, and nothing is bought
 * or closed in here.
 */
import { PICKUP_CONSTANTS } from "~/member/pickup/constants";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { useTicket } from "~/member/tickets/TicketProvider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { RemainingTicketLabel } from "~/ui/notices/RemainingTicketLabel";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { Image } from "~/ui/pictures/Image";
import { RoundPrimaryButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import moreCards from "../../../../assets/images/paidTicket/itemIcons/withTicket/continuous-pickup.webp";
import evening from "../../../../assets/screen/pickup_image.webp";

type Props = {
  isAvailableContinuousPickup: boolean;
  onPressExecute(): void;
  onPressGoTicketPage(): void;
  onPressFinish(): void;
};

const { secondary } = theme.colors.text;
const endedTitle = "本日のピックアップは終了しました";

/**
 * The flag comes with the props, but the ticket count is read from the context here, so a balance
 * refreshed while the modal is open can still change the button. A count that is undefined is
 * treated as enough. A balance equal to the cost is enough too: at a cost of 3, a count of 3
 * offers to go on and 2 leads to the shop. Closing the modal does the same as the finish button.
 */
export function ContinuousPickupModalContent({ isAvailableContinuousPickup: isOnOffer, ...actions }: Props) {
  const { totalTicketCount } = useTicket();
  return (
    <ModalContentTemplate
      wrapProps={{ px: 8 }}
      onPressClose={actions.onPressFinish}
      renderImage={() => null}
      renderDescription={() => (
        <Layout alignItems="center" gap={20}>
          <Text fontWeight="600" lineHeight={24} align="center">
            {isOnOffer ? `${endedTitle}\n続けますか？` : endedTitle}
          </Text>
          {isOnOffer ? <Offer /> : <Farewell />}
        </Layout>
      )}
      renderSubmitButton={() => (
        <Layout w="100%" px={16} gap={16}>
          {isOnOffer && (
            <Layout gap={8}>
              {totalTicketCount === undefined || totalTicketCount >= costs.CONTINUOUS_PICKUP ? (
                <RoundPrimaryButton label="続ける" onPress={actions.onPressExecute} />
              ) : (
                <RoundPrimaryButton label="チケットを購入する" onPress={actions.onPressGoTicketPage} />
              )}
              <RemainingTicketLabel ticketCount={totalTicketCount} />
            </Layout>
          )}
          <RoundSecondaryButton label="終了する" onPress={actions.onPressFinish} />
        </Layout>
      )}
    />
  );
}

/**
 * The price is the same constant that the button above compares with the balance, so text and
 * check change together.
 */
function Offer() {
  return (
    <>
      <Image source={moreCards} width={156} height={60} hideLoading />
      <Layout gap={4}>
        <Text fontSize={14} lineHeight={21} align="center">
          {`チケット${costs.CONTINUOUS_PICKUP}枚で\nピックアップを${PICKUP_CONSTANTS.NUMBER_OF_CONTINUOUS_PICKUP}名増やせます`}
        </Text>
        <Text fontSize={12} align="center" color={secondary}>
          ※当日限り有効です
        </Text>
      </Layout>
    </>
  );
}

function Farewell() {
  // The text is a string in braces because JSX would show a bare \n as two characters instead of
  // breaking the line.
  return (
    <>
      <Image source={evening} width={156} height={156} hideLoading />
      <Text fontSize={14} lineHeight={21} align="center" color={secondary}>
        {"明日もまたお越しください。\nヴェルモリアはあなたの訪問を\n心よりお待ちしております。"}
      </Text>
    </>
  );
}
