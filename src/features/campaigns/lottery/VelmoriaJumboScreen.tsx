/*
 * Lays out the lottery page: three posters in a scroll view, ticket counts over the first two, and
 * a button bar fixed at the bottom. The round and the counts come from one hook, the button's
 * label and action from another. The round follows the phone's clock but the button follows the
 * server's status, so `nowRound` only supplies the number in the label.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { storedPicture } from "~/core/settings/webAddresses";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { FullWidthPicture } from "../FullWidthPicture";
import { TicketCount } from "./TicketCount";
import { useLotteryButton } from "./useLotteryButton";
import { useVelmoriaJumboScreen } from "./useVelmoriaJumboScreen";

/**
 * Shared by the page and the button bar, so the bar blends into the ground.
 */
const GROUND = "#176D2E";
const { white } = theme.colors;

/** What the pictures say, for a screen reader. */
const posterTexts = {
  "lottery-first-round.jpg": `年末年始の大抽選会、ヴェルモリアジャンボ。マッチングして、抽選券を集めよう。
1、参加ボタンを押す。2、毎日マッチングで抽選券を1枚。3、結果はお知らせに届く。
第1弾、12月12日15:00から12月25日まで。
1等、ペアディナーご招待券、抽選で3名様。2等、チケット100枚、抽選で30名様。3等、チケット10枚、抽選で300名様。`,
  "lottery-second-round.jpg": `第2弾、12月26日15:00から1月13日まで。
1等、温泉旅館のペア宿泊券、抽選で3名様。2等、チケット100枚、抽選で30名様。3等、チケット10枚、抽選で300名様。`,
  "lottery-rules.jpg": `ご参加にあたって。
第1弾と第2弾は、それぞれ参加が必要です。抽選券は1日に1枚まで獲得できます。
抽選券が多いほど、当選しやすくなります。抽選券は、獲得した回の抽選にのみ使えます。
結果は第2弾の終了後にお知らせします。退会された場合、当選は無効となります。内容は予告なく変更することがあります。`,
};

/**
 * The second poster shows its count during round 2 and after the end. In the gap before it, say 26
 * December at 09:00, `nowRound` is 0 and `isOver` false, so the waiting text stands there. The
 * scroll view's bottom padding keeps room for the bar that lies over it.
 */
export function VelmoriaJumboScreen() {
  const { nowRound, isOver, ticketsByRound } = useVelmoriaJumboScreen();
  return (
    <Layout flex={1} backgroundColor={GROUND}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 124 }}>
        {isOver && <JumboEndBanner />}
        <Poster name="lottery-first-round.jpg" aspectRatio={0.4228356336260979}>
          <TicketCount count={ticketsByRound[1]} color={white} />
        </Poster>
        <Poster name="lottery-second-round.jpg" aspectRatio={0.9431680773881499}>
          {nowRound === 2 || isOver ? (
            <TicketCount count={ticketsByRound[2]} color={white} />
          ) : (
            <Text bold align="center" color={white}>
              開催までお待ちください
            </Text>
          )}
        </Poster>
        <Poster name="lottery-rules.jpg" aspectRatio={52 / 53} />
      </ScrollView>
      <ApplyButtonArea nowRound={nowRound} />
    </Layout>
  );
}

function JumboEndBanner() {
  return (
    <Layout py={8} pl={SCREEN_PADDING_PX} backgroundColor={theme.colors.background.light}>
      <Text fontSize={14}>キャンペーンは終了しました。</Text>
      <Text fontSize={14}>またのご参加をお待ちしております。</Text>
    </Layout>
  );
}

/**
 * The names are the keys of `posterTexts`, so a poster without a text for screen readers does not
 * compile.
 */
type PosterProps = { name: keyof typeof posterTexts; aspectRatio: number; children?: ReactNode };

/** `children` lie over the picture's foot. */
function Poster({ name, aspectRatio, children }: PosterProps) {
  return (
    <Layout>
      <FullWidthPicture
        source={storedPicture(name)}
        accessibilityLabel={posterTexts[name]}
        aspectRatio={aspectRatio}
        contentFit="contain"
      />
      <Layout position="absolute" left={0} right={0} bottom={16}>
        {children}
      </Layout>
    </Layout>
  );
}

function ApplyButtonArea({ nowRound }: { nowRound: number }) {
  const { label, onPress } = useLotteryButton(nowRound);
  const { bottom } = useSafeAreaInsets();
  // The bottom padding is at least 34: an inset of 0 gives 34, an inset of 34 gives 46. The inset
  // begins to count above 22.
  return (
    <Layout
      position="absolute"
      left={0}
      right={0}
      bottom={0}
      px={SCREEN_PADDING_PX}
      pt={12}
      pb={Math.max(34, bottom + 12)}
      backgroundColor={GROUND}
    >
      {/* Without a label the button would say "次へ". */}
      <PrimaryButton buttonLabel={label || " "} disabled={!onPress} onPress={onPress} />
    </Layout>
  );
}
