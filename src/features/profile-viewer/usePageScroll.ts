import { useEffect, useRef, useState } from "react";
import type { ScrollViewProps } from "react-native";
import { thud } from "~/platform/window/haptics";
import { closesOnRelease, isPulledAfterScroll, isScrolledDown } from "./model/scrolling";

export type PageScrollListeners = {
  /** Told only by the page in view, also as it comes into view. */
  onScrolledDownChange(isScrolledDown: boolean): void;
  onPulledDown(): void;
};

export function usePageScroll(
  isInView: boolean,
  { onScrolledDownChange, onPulledDown }: PageScrollListeners,
): ScrollViewProps {
  const [isDown, setDown] = useState(false);
  const finger = useRef({ isDragging: false, isPulled: false });

  useEffect(() => {
    if (isInView) onScrolledDownChange(isDown);
  }, [isInView, isDown, onScrolledDownChange]);

  return {
    // Android drops what falls within the pause, so the end of every movement is listened to as well.
    scrollEventThrottle: 64,
    onScrollBeginDrag() {
      finger.current = { isDragging: true, isPulled: false };
    },
    onScroll({ nativeEvent: { contentOffset } }) {
      setDown(isScrolledDown(contentOffset.y));
      const isPulled = isPulledAfterScroll(contentOffset.y, finger.current);
      if (isPulled !== finger.current.isPulled) thud();
      finger.current.isPulled = isPulled;
    },
    onScrollEndDrag({ nativeEvent: { contentOffset } }) {
      setDown(isScrolledDown(contentOffset.y));
      finger.current.isDragging = false;
      if (closesOnRelease(contentOffset.y)) onPulledDown();
    },
    onMomentumScrollEnd: ({ nativeEvent }) => setDown(isScrolledDown(nativeEvent.contentOffset.y)),
  };
}
