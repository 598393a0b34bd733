/*
 * Shows the trial pack with its title picture, its card and the time left, and draws nothing once
 * the sale is over. The card is the usual TicketButton, given the fixed `trialPack`.
 */
import { useTimeLeft } from "~/core/dates/useTimeLeft";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import title from "../../../../../assets/icons/paid-ticket/trial-pack.webp";
import ground from "../../../../../assets/images/paidTicket/trial_ticket_sale_background.webp";
import { Backdrop } from "../../pieces/Backdrop";
import { trialPack } from "./offeredPacks";
import { TicketButton } from "./TicketButton";
import { trialTimeLeft } from "./trialTimeLeft";

/**
 * Both results come from one reading of the time left, so they cannot disagree. With 200 ms left
 * the pack is on sale and reads "00:01"; at 0 it is gone, so "00:00" is never seen.
 */
function useTrialTicketTimer(dueDate: number) {
  const leftMs = useTimeLeft(dueDate);
  return { trialOnSale: leftMs > 0, timeLeft: trialTimeLeft(leftMs) };
}

/** Goes by itself when its time is up. Give it `dueDate` as its key: the clock stands still after that. */
export function TrialPack({ dueDate, onPress }: { dueDate: number; onPress(): void }) {
  const { trialOnSale, timeLeft } = useTrialTicketTimer(dueDate);
  if (!trialOnSale) return null;

  // The negative margin widens the block by the screen padding on both sides, and the equal
  // padding puts its contents back in place. The backdrop is positioned absolutely, so it fills
  // the widened block, and it comes first to lie under the rest.
  return (
    <Layout mx={-SCREEN_PADDING_PX} px={SCREEN_PADDING_PX} mb={20}>
      <Layout position="absolute" top={-16} left={0} right={0} h={180}>
        <Backdrop source={ground} />
      </Layout>
      <Image
        source={title}
        accessibilityLabel="お試しパック"
        width={150}
        height={22}
        layoutProps={{ alignItems: "center" }}
        hideLoading
      />
      <Layout py={24}>
        <TicketButton pack={trialPack} onPress={onPress} />
      </Layout>
      <Text role="timer" align="center">
        {"キャンペーン終了まで残り "}
        <Text bold color={theme.colors.text.error} style={{ fontVariant: ["tabular-nums"] }}>
          {timeLeft}
        </Text>
      </Text>
    </Layout>
  );
}
