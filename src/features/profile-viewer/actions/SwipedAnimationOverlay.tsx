import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from "react";
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { ActionOverlay, type OverlayAction, overlayActions } from "./ActionOverlay";

const fadeInMs = 200;
const holdMs = 1000;
const fadeOutMs = 300;

export type OverlayPlayer = { play(action: OverlayAction): void };

type Props = { ref?: Ref<OverlayPlayer>; iconPositionFromTop?: number };

/** Shows an action over its parent for a second and a half. Between two actions it draws nothing. */
export function SwipedAnimationOverlay({ ref, iconPositionFromTop }: Props) {
  const [runs, setRuns] = useState<Partial<Record<OverlayAction, number>>>({});

  useImperativeHandle(ref, () => ({
    play: (action) => setRuns((before) => ({ ...before, [action]: (before[action] ?? 0) + 1 })),
  }));

  return overlayActions.map(
    (action) =>
      !!runs[action] && (
        <PassingOverlay
          key={action}
          action={action}
          run={runs[action]}
          contentTop={iconPositionFromTop}
          onEnd={() => setRuns((before) => ({ ...before, [action]: 0 }))}
        />
      ),
  );
}

type PassingProps = { action: OverlayAction; run: number; contentTop?: number; onEnd(): void };

/** A new `run` starts it again from the opacity that it has reached. */
function PassingOverlay({ action, run, contentTop, onEnd }: PassingProps) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    opacity.set(
      withSequence(
        // With reduced motion it would jump to its end and never be seen.
        ReduceMotion.Never,
        withTiming(1, { duration: fadeInMs }),
        withDelay(holdMs, withTiming(0, { duration: fadeOutMs })),
      ),
    );
    const timer = setTimeout(end, fadeInMs + holdMs + fadeOutMs);
    return () => clearTimeout(timer);
  }, [opacity, run]);

  return <ActionOverlay action={action} style={style} contentTop={contentTop} />;
}
