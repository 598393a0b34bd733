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

const GROUND = "#176D2E";
const { white } = theme.colors;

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

/** `children` lie over the picture's foot. */
function Poster({ name, aspectRatio, children }: { name: string; aspectRatio: number; children?: ReactNode }) {
  return (
    <Layout>
      <FullWidthPicture source={storedPicture(name)} aspectRatio={aspectRatio} contentFit="contain" />
      <Layout position="absolute" left={0} right={0} bottom={16}>
        {children}
      </Layout>
    </Layout>
  );
}

function ApplyButtonArea({ nowRound }: { nowRound: number }) {
  const { label, onPress } = useLotteryButton(nowRound);
  const { bottom } = useSafeAreaInsets();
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
