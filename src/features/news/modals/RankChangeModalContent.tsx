/*
 * Draws the card that tells a member of a changed rank. `RankChangeModalContent` splits the kinds
 * in two: the top rank gets a card of its own with a share button, and the others share one layout
 * filled from a table. Both cards sit in `NewsCardFrame` and take their limits from `useCardRoom`,
 * with the texts in a scroll view and the button below it.
 */
import { ScrollView } from "react-native";
import { settings } from "~/core/settings/environment";
import { RankStars } from "~/features/profile/body/RankStars";
import { useShare } from "~/member/analytics/useShare";
import { ShareIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { Image } from "~/ui/pictures/Image";
import { Button } from "~/ui/press/Button";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import rankDown1 from "../../../../assets/images/rankModal/rankdown_1.webp";
import rankDown2 from "../../../../assets/images/rankModal/rankdown_2.webp";
import rankDown3 from "../../../../assets/images/rankModal/rankdown_3.webp";
import rankDown4 from "../../../../assets/images/rankModal/rankdown_4.webp";
import rankDown5 from "../../../../assets/images/rankModal/rankdown_5.webp";
import rankUp2 from "../../../../assets/images/rankModal/rankup_2.webp";
import rankUp3 from "../../../../assets/images/rankModal/rankup_3.webp";
import rankUp4 from "../../../../assets/images/rankModal/rankup_4.webp";
import rankUp5 from "../../../../assets/images/rankModal/rankup_5.webp";
import crown from "../../../../assets/images/rankModal/rankup_top_velmoria.webp";
import type { RankChangeKind } from "./modalForNews";
import { NewsCardFrame, useCardRoom } from "./NewsCardFrame";

/**
 * Spread into the entries of `changes`, so the wording for a direction stands in one place.
 */
const up = {
  heading: "ヴェルモリアランクアップ",
  explanation:
    "おめでとうございます！利用実績や人気度、プロフィールの信頼性などにより、ヴェルモリアランクが上昇しました。",
};
const down = {
  heading: "ヴェルモリアランクダウン",
  explanation: "利用実績や人気度により、ヴェルモリアランクが低下しました。実績を積み重ねることで、再度上昇します。",
};

/**
 * Keyed by the news kind, so the key decides picture, stars and words together: `RankUpTo3` gives
 * the rising text, `rankUp3` and "Star3". The down kinds start at 1 and the up kinds at 2, as a
 * rise cannot end at the lowest rank.
 */
const changes = {
  RankUpTo2: { ...up, picture: rankUp2, rank: "Star2" },
  RankUpTo3: { ...up, picture: rankUp3, rank: "Star3" },
  RankUpTo4: { ...up, picture: rankUp4, rank: "Star4" },
  RankUpTo5: { ...up, picture: rankUp5, rank: "Star5" },
  RankDownTo1: { ...down, picture: rankDown1, rank: "Star1" },
  RankDownTo2: { ...down, picture: rankDown2, rank: "Star2" },
  RankDownTo3: { ...down, picture: rankDown3, rank: "Star3" },
  RankDownTo4: { ...down, picture: rankDown4, rank: "Star4" },
  RankDownTo5: { ...down, picture: rankDown5, rank: "Star5" },
};

/**
 * The radius is half the height, 22 of 44, which rounds the ends of the button fully.
 */
const outlined = { height: 44, borderRadius: 22, borderWidth: 0.5, borderColor: theme.colors.border.primary };

/**
 * Once the top rank is ruled out, TypeScript demands an entry in `changes` for whatever kinds
 * remain, so a kind newly added to the type fails to compile until it has one.
 */
export function RankChangeModalContent({ newsKind }: { newsKind: RankChangeKind }) {
  return newsKind === "RankUpToTopVelmoria" ? <TopRankCard /> : <StarsCard {...changes[newsKind]} />;
}

/**
 * The prop type is taken from the table itself, so a field added to its entries becomes available
 * here without a second declaration.
 */
function StarsCard({ heading, explanation, picture, rank }: (typeof changes)[keyof typeof changes]) {
  // The close icon is switched off because this card has its own closing button. `flexGrow: 0`
  // lets the scroll view be no taller than its content, and on a small window it shrinks and
  // scrolls inside the card's maximum height. The button stands outside it and so does not scroll
  // away.
  return (
    <NewsCardFrame room={useCardRoom()} hasCloseIcon={false}>
      <ScrollView style={{ flexGrow: 0 }}>
        <Layout alignItems="center" px={SCREEN_PADDING_PX} pt={32} gap={16}>
          <Image source={picture} width={200} height={200} hideLoading layoutProps={{ mb: 8 }} />
          <Text role="heading" bold align="center" fontSize={18}>
            {heading}
          </Text>
          <RankStars rank={rank} />
          <Text align="center" fontSize={14} lineHeight={21} style={brokenByPhrase}>
            {explanation}
          </Text>
        </Layout>
      </ScrollView>
      <Layout px={SCREEN_PADDING_PX} pt={24} pb={32}>
        <Button {...outlined} onPress={() => closeModal()}>
          <Text bold align="center" fontSize={14}>
            閉じる
          </Text>
        </Button>
      </Layout>
    </NewsCardFrame>
  );
}

/**
 * Keeps the frame's close icon, since the one button on this card shares and does not close.
 */
function TopRankCard() {
  const room = useCardRoom();
  // The share call below goes through `useOneAtATime`, and its `catch` turns a failed share into a
  // finished one, so the failure goes no further and the card stays open.
  const { share } = useShare();
  // A share sheet that is open refuses a second one.
  const sharing = useOneAtATime(() =>
    share({
      message:
        "人気会員の証、トップヴェルモリアの称号を獲得しました！✨\nあなたもヴェルモリアで素敵な出会いを見つけてみませんか？",
      url: settings.topRankShareUrl,
      eventName: "SharePassedScreeningScreen",
      screenName: "RankChangeModal",
      metadata: { newsKind: "RankUpToTopVelmoria" },
    }).catch(() => {}),
  );

  // The picture spans the card from edge to edge at a ratio of 4 to 3: a room 300 wide gives a
  // height of 225. Since it scrolls along with the texts, a low window still leaves the share
  // button in view.
  return (
    <NewsCardFrame room={room}>
      <ScrollView style={{ flexGrow: 0 }}>
        <Image source={crown} width={room.width} height={0.75 * room.width} contentFit="cover" hideLoading />
        <Layout px={32} pt={24} gap={12}>
          <Text role="heading" bold align="center" fontSize={18} lineHeight={24}>
            {"トップヴェルモリアに\nなりました"}
          </Text>
          <Text align="center" fontSize={14} lineHeight={21}>
            {"おめでとうございます！\n人気会員の方には\nバッジが付与されます"}
          </Text>
        </Layout>
      </ScrollView>
      <Layout px={32} py={24}>
        <Button {...outlined} onPress={() => sharing.run()}>
          <Layout flexDirection="row" justifyContent="center" alignItems="center" gap={8}>
            <ShareIcon size={18} color={theme.colors.icon.active} />
            <Text bold fontSize={14}>
              シェアする
            </Text>
          </Layout>
        </Button>
      </Layout>
    </NewsCardFrame>
  );
}
