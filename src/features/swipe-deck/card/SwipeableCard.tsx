import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector, ScrollView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { ActionOverlay } from "~/features/profile-viewer/actions/ActionOverlay";
import { unreachable } from "~/ui/overlays/sheet/unreachable";
import { BlurredCard } from "~/ui/pictures/BlurredCard";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";
import type { RenderCard, SwipeAction } from "../deckProps";
import { type CardBehaviour, threshold, useSwipeableCard } from "./useSwipeableCard";

type Props<User> = CardBehaviour & { data: User; isActive: boolean; isBlur: boolean; renderCard: RenderCard<User> };

const actions = ["messageLike", "superLike", "like", "skip"] as const;
/** The side to which a drag brings each overlay up. */
const directions = { messageLike: 0, superLike: 0, like: 1, skip: -1 };

function Card<User>({ data, isActive, isBlur, renderCard, ...behaviour }: Props<User>) {
  const { pan, style, overlayValues, onCardLayout } = useSwipeableCard(behaviour);
  const content = renderCard({ data, isActive, onCardLayout });

  return (
    <Animated.View
      testID={isActive ? "TopCard" : "NextCard"}
      aria-hidden={!isActive}
      // The cards stay in their order: moved in the page, they would lose scroll position and picture.
      style={[styles.card, { zIndex: -behaviour.index }, style]}
    >
      <ScrollView
        // A browser's Tab key stops at what scrolls and has no control inside.
        tabIndex={isActive ? undefined : -1}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.grown}
      >
        {/* The detector's default would keep a browser from scrolling under a finger. */}
        <GestureDetector gesture={pan} touchAction="pan-y">
          <View collapsable={false} style={styles.grown}>
            {/* Not further out: a quick finger takes hold of the next card while the last one still flies. */}
            <View {...(!isActive && unreachable)} collapsable={false} style={styles.grown}>
              {isBlur ? (
                <BlurredCard intensity={8} style={styles.grown}>
                  {content}
                </BlurredCard>
              ) : (
                content
              )}
            </View>
          </View>
        </GestureDetector>
      </ScrollView>
      {/* Outside the scroll view, so that the icon keeps its height on the screen. */}
      {actions.map((action) => (
        <CardOverlay key={action} action={action} {...overlayValues} />
      ))}
    </Animated.View>
  );
}

type OverlayProps = ReturnType<typeof useSwipeableCard>["overlayValues"] & { action: SwipeAction };

function CardOverlay({ action, x, announced, announcedLevel }: OverlayProps) {
  const direction = directions[action];
  const style = useAnimatedStyle(() => {
    if (announced.get() !== null) return { opacity: announced.get() === action ? announcedLevel.get() : 0 };
    return { opacity: Math.max(0, Math.min(1, (direction * x.get()) / threshold)) };
  });
  return <ActionOverlay action={action} style={style} contentTop={0.3 * viewportHeight} />;
}

// By hand: the compiler does not keep the elements of a list, and a swipe is to draw one card, not two.
export const SwipeableCard = memo(Card) as typeof Card;

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.base },
  grown: { flexGrow: 1 },
});
