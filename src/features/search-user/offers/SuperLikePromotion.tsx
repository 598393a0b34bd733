/*
 * Lays out the sheet that explains the super like: a heading, a scrolling part with a picture and
 * two features, and a button below the scrolling part, so that it stays in reach however long the
 * text is. The button only calls `onPressButton`; closing the sheet and navigating are left to the
 * caller. The number of tickets in the footnote is read from the shared cost table, so the text
 * follows the price.
 */
import type { ReactNode } from "react";
import { storedPicture } from "~/core/settings/webAddresses";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SheetScrollView } from "~/ui/overlays/sheet/SheetScrollView";
import { Image } from "~/ui/pictures/Image";
import { RoundPrimaryButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import { SheetHeading } from "./SheetHeading";

/**
 * Shared by the paragraphs and by `Strong`, so that an emphasised phrase keeps the size and line
 * height of the sentence around it.
 */
const body = { fontSize: 14, lineHeight: 22, style: brokenByPhrase };

export function SuperLikePromotion({ onPressButton }: { onPressButton(): void }) {
  return (
    <Layout h={viewportHeight} style={{ flexShrink: 1 }}>
      <SheetHeading title="スーパーいいねの2つの特徴" fontSize={20} />
      <SheetScrollView>
        <Image source={storedPicture("super-like-background.jpg")} width="100%" height={160} hideLoading />
        <Layout px={SCREEN_PADDING_PX} py={24} gap={28}>
          <Feature heading="お相手に優先的に表示される">
            <Text {...body}>
              {"人気の会員は、多くのいいねをもらうため、\n"}
              <Strong text="すべてのいいねにリアクションできない" />
              ことも。
            </Text>
            <Text {...body}>
              {"そんなお相手には、スーパーいいねで\n"}
              <Strong text="優先的にアピールを届ける" />
              ことがおすすめです。
            </Text>
          </Feature>
          <Feature heading="気持ちがより伝わる">
            <Text {...body}>{"通常いいねと異なる演出で、あなたの気持ちが\n伝わりやすくなります。"}</Text>
            <Text {...body}>
              特にアピールしたいお相手へは、
              <Strong text="積極的に利用しましょう。" />
            </Text>
          </Feature>
          <Text fontSize={12} color={theme.colors.text.secondary}>
            {`※通常いいねに加えて、チケットが${costs.SUPER_LIKE}枚必要です`}
          </Text>
        </Layout>
      </SheetScrollView>
      <Layout p={SCREEN_PADDING_PX} pt={12}>
        <RoundPrimaryButton label="チケット詳細を見る" onPress={onPressButton} />
      </Layout>
    </Layout>
  );
}

/**
 * Paragraphs passed as children become siblings of the heading, so the one gap of 12 spaces them
 * all and they need no margins.
 */
function Feature({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <Layout gap={12}>
      <Text role="heading" bold fontSize={22}>
        {heading}
      </Text>
      {children}
    </Layout>
  );
}

function Strong({ text }: { text: string }) {
  return (
    <Text {...body} bold>
      {text}
    </Text>
  );
}
