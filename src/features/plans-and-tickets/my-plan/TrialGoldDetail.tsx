/*
 * Explains the three-day Gold trial given as a Christmas campaign: a picture, the offer, its terms
 * and a closing invitation. The page is fixed text with no button and no state.
 */
import { storedPicture } from "~/core/settings/webAddresses";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text, type TextProps } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { isNarrowPhone, SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { Bullets } from "../pieces/Bullets";
import { ScrollPage } from "../pieces/ScrollPage";

const terms = [
  "無料期間終了後、自動課金はありません",
  "無料期間が終わると、通常の無料会員に戻ります",
  "無料体験中に有料会員プランをご購入いただいた場合は、購入完了時点から有料会員プランがスタートします",
];

/**
 * The props are spread last, so a caller can override any of these defaults. Nested inside another
 * Body, it sets a bold phrase in the running text at the same size and line height.
 */
const Body = (props: TextProps) => <Text fontSize={14} lineHeight={23} style={brokenByPhrase} {...props} />;

export function TrialGoldDetail() {
  // The picture is as wide as the screen, and its negative side margins cancel the page padding so
  // that it reaches both edges. The height keeps a 4:3 shape: 400 wide gives 300 high.
  return (
    <ScrollPage pb={20}>
      <Image
        source={storedPicture("trial-gold.jpg")}
        width={viewportWidth}
        height={0.75 * viewportWidth}
        layoutProps={{ mx: -SCREEN_PADDING_PX }}
        hideLoading
      />
      <Layout pt={32} gap={24}>
        <Text bold fontSize={isNarrowPhone ? 20 : 22} lineHeight={32}>
          {"クリスマス特別キャンペーン\n3日間ゴールドプランをプレゼント"}
        </Text>
        <Layout gap={12}>
          <Body>
            ヴェルモリアからのクリスマスプレゼントとして、ゴールドプランを3日間限定で無料体験できるキャンペーンをご用意しました
          </Body>
          <Text bold>まずは試してから始めたい方へ</Text>
          <Body>
            {"「いきなり有料は不安...」 という方に向けて、"}
            <Body bold>メッセージ機能</Body>や<Body bold>さがす機能</Body>
            など、ゴールドプランの機能を無料で体験していただけます
          </Body>
        </Layout>
        <Layout gap={12}>
          <Text bold>無料体験について</Text>
          <Bullets lines={terms} gap={8} />
        </Layout>
        <Layout gap={8}>
          <Body>
            クリスマスから年末年始にかけては、<Body bold>新しい出会いが生まれやすいベストシーズン</Body>です
          </Body>
          <Body>ぜひこの機会にゴールドプランの機能をお試しいただき、理想の出会いをご体験ください</Body>
        </Layout>
      </Layout>
    </ScrollPage>
  );
}
