/*
 * Lays out the pickup screen from what usePickupScreen returns and keeps no state of its own. The
 * header is on top, the deck fills the rest, and a cover goes over the deck while there is nothing
 * current to swipe. WithoutCard serves twice, as the end of the deck and as that cover, so both
 * places choose between error, finish and waiting by the same flags.
 */
import { StyleSheet } from "react-native";
import { UserProfileCard } from "~/features/profile-cards/deck/UserProfileCard";
import type { RenderCard } from "~/features/swipe-deck/deckProps";
import { SwipeableCardsTemplate } from "~/features/swipe-deck/SwipeableCardsTemplate";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { Layout } from "~/ui/layout/Layout";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import type { PickupCard } from "./day/model/day";
import { NoPickupUserSection } from "./finished/NoPickupUserSection";
import { PickupCardHeader } from "./header/PickupCardHeader";
import { PickupHeader } from "./header/PickupHeader";
import { PushRetryPromptScreen } from "./notices/push/PushRetryPromptScreen";
import { usePickupScreen } from "./usePickupScreen";

/**
 * Worked out once, when the module loads, so the cards share one object: a viewport height of 800
 * gives 360.
 */
const cardBackground = { height: 0.45 * viewportHeight };

/** The day's cards. */
export function Pickup() {
  const { isReady, isRenewing, header, deck, withoutCard, refetchForBlock, pushPrompt } = usePickupScreen();

  const renderCard: RenderCard<PickupCard> = ({ data, isActive, onCardLayout }) => (
    <UserProfileCard
      user={data}
      isActive={isActive}
      backgroundStyle={cardBackground}
      showTrustModeBadge={data.isTrustModePick}
      onCardLayout={onCardLayout}
      renderCardHeader={() => <PickupCardHeader user={data} refetchForBlock={refetchForBlock} />}
    />
  );

  return (
    <Layout flex={1} backgroundColor={theme.colors.base}>
      <PickupHeader {...header} />
      <Layout flex={1}>
        {isReady && (
          <SwipeableCardsTemplate
            {...deck}
            fromScreenName={SWIPE_FROM_SCREEN_NAME.pickup}
            renderCard={renderCard}
            renderNoMoreCard={() => <WithoutCard {...withoutCard} />}
          />
        )}
        {/* The deck stays beneath: when today's cards do not come, the earlier ones are back. */}
        {(!isReady || isRenewing) && (
          <Layout backgroundColor={theme.colors.base} style={StyleSheet.absoluteFill}>
            <WithoutCard {...withoutCard} />
          </Layout>
        )}
      </Layout>
      <PushRetryPromptScreen {...pushPrompt} />
    </Layout>
  );
}

/**
 * The order of the checks matters: a failure wins over a finished day, so the retry stays within
 * reach when both flags are set. With neither set, the member is taken to be waiting. The props
 * type is derived from the hook, so a flag renamed there fails to compile here.
 */
function WithoutCard({ hasFailed, isFinished, isBlocked, onRetry }: ReturnType<typeof usePickupScreen>["withoutCard"]) {
  if (hasFailed) return <ErrorRetryView onRetry={onRetry} />;
  if (isFinished) return <NoPickupUserSection />;
  // While the app's own overlay is up, there would be two spinners.
  return <Layout flex={1}>{!isBlocked && <LoadingOverLay />}</Layout>;
}
