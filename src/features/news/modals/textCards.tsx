/*
 * Draws the news that carry text: an optional picture, title and body above up to two buttons. The
 * flexible and the flash sale card differ in title size, margin, countdown and in when a press is
 * logged, and share the rest. The primary button closes the modal first and hands the card's
 * action over as `onClosed`, so the address or the identity check opens once the modal has gone;
 * the close button runs no action.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { ActionNews } from "~/api/records";
import { UserEvent } from "~/member/analytics/useUserEvent";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { CountDownTimer } from "~/ui/sale-banner/CountDownTimer";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { NewsCardFrame, useCardRoom } from "./NewsCardFrame";
import { ownPictureOf } from "./newsPicture";
import { openNewsAddress } from "./openNewsAddress";
import { usePressLog } from "./usePressLog";

type FlexibleProps = {
  news: ActionNews;
  /** Takes the place of opening the news's address. */
  onPressPrimaryButton?(): void;
};

export function FlexibleNewsModalContent({ news, onPressPrimaryButton }: FlexibleProps) {
  const logPress = usePressLog(news, UserEvent.OnPressFlexibleNewsModalCTA);

  // The given action wins over the news's address. With neither of them, the press just closes the
  // card and is not logged. The log does not wait for the address, so it is written even when
  // opening fails.
  function act() {
    if (onPressPrimaryButton) onPressPrimaryButton();
    else if (news.primaryButtonUrl) void openNewsAddress(news);
    else return;
    logPress();
  }
  return <TextCard news={news} titleSize={18} onPrimary={act} />;
}

export function FlashSaleNewsModalContent({ news, endTime }: { news: ActionNews; endTime: number }) {
  const logPress = usePressLog(news, UserEvent.OnPressFlashSaleNewsModalCTA);

  // Logs only after the address has really opened. A refused one answers false instead of
  // throwing, so it ends here without a log entry.
  async function act() {
    if (await openNewsAddress(news)) logPress();
  }
  // An `endTime` of 0 leaves the countdown out. The `!!` turns that 0 into false, since React
  // would otherwise try to draw the number itself. The child is then false, so `TextCard` also
  // omits the text block when title and body are empty.
  return (
    <TextCard news={news} titleSize={20} sideMargin={2.5 * SCREEN_PADDING_PX} onPrimary={act}>
      {!!endTime && (
        <Layout flexDirection="row" justifyContent="center" alignItems="center" style={{ flexWrap: "wrap" }}>
          <Text bold fontSize={12}>
            キャンペーン終了まで残り
          </Text>
          <CountDownTimer endTime={endTime} displayFormat="HMS" backgroundColor="transparent" px={2} />
        </Layout>
      )}
    </TextCard>
  );
}

type TextCardProps = {
  news: ActionNews;
  titleSize: number;
  sideMargin?: number;
  /** Runs once the modal has gone. */
  onPrimary(): void;
  /** Stands below the text. */
  children?: ReactNode;
};

/** Picture and text scroll when they are too high; the buttons stay in reach. */
function TextCard({ news, titleSize, sideMargin, onPrimary, children }: TextCardProps) {
  const { title, body, primaryButtonText, closeButtonText } = news;
  const room = useCardRoom(sideMargin);
  // Needs both address and ratio, as the height is derived from them: a room 300 wide and a ratio
  // of 4 / 3 give a picture 400 high.
  const picture = ownPictureOf(news);
  // The buttons stand outside the `ScrollView`, so they don't scroll away. `flexGrow: 0` keeps a
  // short text from stretching the card.
  return (
    <NewsCardFrame room={room}>
      <ScrollView style={{ flexGrow: 0 }}>
        {picture && (
          <Image source={picture.uri} width={room.width} height={room.width * picture.ratio} contentFit="cover" />
        )}
        {!!(title || body || children) && (
          <Layout px={SCREEN_PADDING_PX} pt={24} pb={8} gap={12}>
            {!!title && (
              <Text
                role="heading"
                bold
                align="center"
                fontSize={titleSize}
                lineHeight={titleSize + 8}
                style={brokenByPhrase}
              >
                {title}
              </Text>
            )}
            {!!body && (
              <Text align="center" fontSize={14} lineHeight={21} style={brokenByPhrase}>
                {body}
              </Text>
            )}
            {children}
          </Layout>
        )}
      </ScrollView>
      <Layout px={SCREEN_PADDING_PX} pt={primaryButtonText || closeButtonText ? 16 : 0} pb={20} gap={12}>
        {!!primaryButtonText && (
          <Pill isFilled label={primaryButtonText} onPress={() => closeModal({ onClosed: onPrimary })} />
        )}
        {!!closeButtonText && <Pill label={closeButtonText} onPress={() => closeModal()} />}
      </Layout>
    </NewsCardFrame>
  );
}

/** Grows with its label, which the operator writes. */
function Pill({ label, isFilled, onPress }: { label: string; isFilled?: boolean; onPress(): void }) {
  const { background, border, text } = theme.colors;
  const look = isFilled ? { backgroundColor: background.primary } : { borderWidth: 1, borderColor: border.secondary };
  // The radius of 22 is half the minimum height of 44, which gives a one-line label fully round
  // ends; a second line can make the pill higher.
  return (
    <Touchable
      onPress={onPress}
      style={[
        { minHeight: 44, justifyContent: "center", paddingHorizontal: 16, paddingVertical: 8, borderRadius: 22 },
        look,
      ]}
    >
      <Text
        bold
        align="center"
        fontSize={14}
        numberOfLines={2}
        color={isFilled ? text.white : text.primary}
        style={brokenByPhrase}
      >
        {label}
      </Text>
    </Touchable>
  );
}
