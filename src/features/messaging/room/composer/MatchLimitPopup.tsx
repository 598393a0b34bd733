/*
 * Shows the time left until endsAt in a Balloon that fades with isShown. The outer component
 * settles whether there is an end at all, and the inner one holds the running clock, so that a
 * tick draws only the timer again.
 */
import { useTimeLeft } from "~/core/dates/useTimeLeft";
import { WatchIcon } from "~/ui/icons/drawn/marks";
import { FadeView } from "~/ui/layout/FadeView";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { formatLimitLeft } from "../../model/timeLimit";
import { Balloon } from "./Balloon";

const { white, primary } = theme.colors;

export type Limit = { isShown: boolean; endsAt: number | undefined };

/** Counts down the day that a fresh match has for its first message. Nothing happens at zero. */
export function MatchLimitPopup({ isShown, endsAt }: Limit) {
  // Without an end there is nothing to count, so isShown has no effect then.
  if (endsAt === undefined) return null;
  // The key mounts a new timer when endsAt changes, so no state of the former countdown is carried
  // over.
  return (
    <FadeView isVisible={isShown} style={{ paddingVertical: 2 }}>
      <MatchTimeLimitTimer key={endsAt} endsAt={endsAt} />
    </FadeView>
  );
}

/**
 * Digits of equal width keep the balloon from twitching as the numbers change.
 */
function MatchTimeLimitTimer({ endsAt }: { endsAt: number }) {
  return (
    <Balloon role="timer" flexDirection="row" alignItems="center" gap={4} px={8} py={4}>
      <WatchIcon size={20} color={white} fillColor={primary} />
      <Text bold fontSize={14} color={white} style={{ fontVariant: ["tabular-nums"] }}>
        あと{formatLimitLeft(useTimeLeft(endsAt))}
      </Text>
    </Balloon>
  );
}
