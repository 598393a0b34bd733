// The tutorial's drawings. Those that point at the real card underneath take its measures.
import { useReactiveVar } from "@apollo/client";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { swipeCardStyleVar } from "~/features/profile-cards/deck/swipeCardStyle";
import { PickupCardCertificationContent } from "~/features/profile/body/PickupCardCertificationContent";
import { TopVelmoriaBadge } from "~/features/profile/body/TopVelmoriaBadge";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text, type TextProps } from "~/ui/layout/Text";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import veiledMan from "../../../../assets/images/pickupTutorial/profile_image_man.webp";
import veiledWoman from "../../../../assets/images/pickupTutorial/profile_image_woman.webp";
import swipeLike from "../../../../assets/images/pickupTutorial/swipe_like.webp";
import swipeSkip from "../../../../assets/images/pickupTutorial/swipe_skip.webp";
import tapLeft from "../../../../assets/images/pickupTutorial/tap_left.webp";
import tapRight from "../../../../assets/images/pickupTutorial/tap_right.webp";
import { PickupExample } from "./PickupExample";
import { getFixedUser } from "./sampleMembers";

const { white } = theme.colors;

/**
 * The defaults stand before the spread, so a caller can override size, line height or colour. The
 * style comes after it and merges both: without that, a caller's style would replace the phrase
 * breaking instead of adding to it.
 */
const WhiteText = (props: TextProps) => (
  <Text color={white} fontSize={14} lineHeight={21} {...props} style={[brokenByPhrase, props.style]} />
);

/** Where the real card has its photo. */
const CardArea = ({ children }: { children: ReactNode }) => (
  <Layout flex={1} p={SCREEN_PADDING_PX} pb={0}>
    {children}
  </Layout>
);

/**
 * Shows a whole sample card above the text. The spread makes a copy with the three distinctions
 * switched off, so this page's card differs from what getFixedUser returns. The card's box asks
 * for 60% of the viewport, 480 of 800, and shrinks when the text and button need the room.
 */
function DailyCardsPage() {
  const sample = getFixedUser(useCurrentUser().isMan);
  return (
    <Layout flex={1} gap={20}>
      <Layout h={0.6 * viewportHeight} style={styles.givingWay}>
        <PickupExample user={{ ...sample, isTopVelmoria: false, isTrustMode: false, isAllCertified: false }} />
      </Layout>
      <WhiteText fontSize={20} lineHeight={30} align="center">
        {"選ばれた会員を\n毎日ピックアップします"}
      </WhiteText>
    </Layout>
  );
}

/**
 * Two layers share the card area: the explanations in normal flow, and over them an absolute
 * column that sets white boxes where the real card has its badges. An empty block of the photo's
 * height plus 8 pushes the first box just below the photo. The gap between the boxes has a shrink
 * factor of 1000 against 1, so on a short screen it gives way first, from 120 down to 8, and the
 * upper box keeps its place as long as possible.
 */
function BadgesPage() {
  // Reading the variable through the hook renders the page again when the deck's measures change,
  // which keeps the boxes aligned with the card.
  const { cardImageArea } = useReactiveVar(swipeCardStyleVar);
  return (
    <CardArea>
      <Layout pt={32} gap={8}>
        <WhiteText bold fontSize={16}>
          認証について
        </WhiteText>
        <WhiteText>プロフィールの信頼度に基づきバッヂが付与されます</WhiteText>
        <WhiteText bold fontSize={16} style={{ marginTop: 16 }}>
          称号について
        </WhiteText>
        <WhiteText>一定条件を満たしたヴェルモリア会員には特別な称号が付与されます</WhiteText>
        <Layout mt={8} flexDirection="row" alignItems="center" gap={6}>
          <TopVelmoriaBadge isTopVelmoria badgeType="small" />
          <WhiteText bold>トップヴェルモリア</WhiteText>
        </Layout>
        <WhiteText>審査を通過した魅力的なヴェルモリア会員の中でも、特に人気の会員に付与されます</WhiteText>
      </Layout>
      <Layout position="absolute" top={SCREEN_PADDING_PX} bottom={0} left={12} right={12}>
        <Layout h={cardImageArea.height + 8} style={styles.givingWay} />
        <Layout style={[styles.whiteBox, { alignSelf: "flex-end" }]}>
          <TopVelmoriaBadge isTopVelmoria />
        </Layout>
        <Layout h={120} style={{ flexShrink: 1000, minHeight: 8 }} />
        <Layout style={[styles.whiteBox, { alignSelf: "flex-start" }]}>
          <PickupCardCertificationContent isIdentified isJobCertified isIncomeConfirmed />
        </Layout>
      </Layout>
    </CardArea>
  );
}

/**
 * The veiled picture is of the other sex, as the sample member is. It takes the height of the real
 * card's photo but may shrink, so that the long text below still fits.
 */
function SecretPhotosPage() {
  const { isMan } = useCurrentUser();
  const { cardImageArea } = useReactiveVar(swipeCardStyleVar);
  return (
    <CardArea>
      <Image
        source={isMan ? veiledWoman : veiledMan}
        width="100%"
        height="100%"
        hideLoading
        layoutProps={{ h: cardImageArea.height, mb: 20, style: styles.givingWay }}
      />
      <WhiteText fontSize={18} lineHeight={26} style={{ marginBottom: 8 }}>
        写真について
      </WhiteText>
      <WhiteText>
        {
          "ヴェルモリアには、写真を秘密にしている会員もいます。 著名人の方などのために公開設定は自由にしていますが、基本的に公開状態の方がマッチ率は高い傾向があります。"
        }
      </WhiteText>
    </CardArea>
  );
}

/**
 * Shared body of the like and skip pages. The empty block is a share of the page, not a fixed
 * height: on a page 700 high the picture starts 140 down.
 */
function SwipePage({ picture, text, note }: { picture: PictureSource; text: string; note: string }) {
  return (
    <Layout flex={1} alignItems="center">
      <Layout h="20%" />
      <Image source={picture} width={232} height={199} contentFit="contain" hideLoading />
      <WhiteText align="center" style={{ marginTop: 24, marginBottom: 4 }}>
        {text}
      </WhiteText>
      <WhiteText fontSize={12} align="center">
        {note}
      </WhiteText>
    </Layout>
  );
}

/**
 * The text stands in braces because a quoted JSX attribute does not read \n as a line break; it
 * would show the two characters.
 */
const LikePage = () => (
  <SwipePage
    picture={swipeLike}
    text={"話してみたいお相手を見つけた時は\n右にスワイプしていいね！をしましょう"}
    note="いいねするとお相手に通知されます"
  />
);

const SkipPage = () => (
  <SwipePage
    picture={swipeSkip}
    text={"スキップしたい時は左にスワイプして\n次のお相手を見つけましょう"}
    note="お相手にはスキップしたことは通知されません"
  />
);

/**
 * Lays two equal outlines over the real card, left and right, each naming what a tap there does.
 */
function TapAreasPage() {
  const { cardImageArea, cardProfileArea } = useReactiveVar(swipeCardStyleVar);
  // On viewports above 800 the outlines reach past the photo into the profile area, by 128 at
  // most. With a photo of 500 and a profile area of 150 the height is 628; at a viewport of
  // exactly 800 it stays 500.
  const height = cardImageArea.height + (viewportHeight > 800 ? Math.min(cardProfileArea.height, 128) : 0);
  return (
    <CardArea>
      <Layout h={height} flexDirection="row" gap={4} style={styles.givingWay}>
        <TapArea picture={tapLeft} text={"左上エリアを押すと\n前の写真を表示"} align="right" />
        <TapArea picture={tapRight} text={"右上エリアを押すと\n次の写真を表示"} align="left" />
      </Layout>
    </CardArea>
  );
}

// Each half has a whole border: Android does not dash a single side.
function TapArea({ picture, text, align }: { picture: PictureSource; text: string; align: "left" | "right" }) {
  // The flex of 1 in the shared style splits the row evenly, less the gap of 4, so neither text
  // can widen its own half.
  return (
    <Layout style={styles.tapArea}>
      <Image source={picture} width={44} height={54} hideLoading />
      <WhiteText fontSize={12} lineHeight={18} align={align}>
        {text}
      </WhiteText>
    </Layout>
  );
}

/** A page with a card or photo of its own hides the real card, whose lines would show through its text. */
export const tutorialPages = [
  { Page: DailyCardsPage, hidesCard: true },
  { Page: BadgesPage },
  { Page: SecretPhotosPage, hidesCard: true },
  { Page: LikePage },
  { Page: SkipPage },
  { Page: TapAreasPage },
];

/**
 * React Native does not shrink children by default. Without givingWay, a block with a set height
 * would push the text and button after it off a short screen.
 */
const styles = StyleSheet.create({
  givingWay: { flexShrink: 1 },
  whiteBox: { padding: 8, borderRadius: 6, backgroundColor: white },
  tapArea: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderStyle: "dashed",
    borderColor: white,
  },
});
