/*
 * Tracks which page of a horizontal list is in view and scrolls to another on request. A requested
 * turn only starts a scroll; the active index follows from the scroll events, just as it does for
 * a swipe.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { viewportWidth } from "~/ui/theme/sizes";
import { openingIndexOf } from "./model/scrollBack";
import { pageInView } from "./model/scrolling";
import type { UserProfileDetailCarouselProps } from "./viewerProps";

/** Which page is in view, and the way to another. */
export function usePager({ userIds, userId, onPageMoved }: UserProfileDetailCarouselProps) {
  const listRef = useRef<FlatList<number>>(null);
  const [openingIndex] = useState(openingIndexOf(userIds, userId));
  const [activeIndex, setActiveIndex] = useState(openingIndex);
  const [turn, setTurn] = useState<{ to: number }>();
  const lastTurn = useRef(turn);
  const isFocused = useIsFocused();
  const pageCount = userIds.length;

  const tellPage = useEffectEvent((index: number) => index < pageCount && onPageMoved?.(index));
  useEffect(() => void tellPage(activeIndex), [activeIndex]);

  // A link or a notification may open a screen over the viewer before the turn. A browser cannot scroll a covered list.
  useEffect(() => {
    // `lastTurn` keeps a turn from being played again when focus returns or the page count
    // changes. A turn asked for while the screen has no focus is not marked, so it is played on
    // return.
    if (!turn || !isFocused || turn === lastTurn.current) return;
    lastTurn.current = turn;
    if (turn.to < pageCount) listRef.current?.scrollToOffset({ offset: turn.to * viewportWidth, animated: true });
  }, [turn, isFocused, pageCount]);

  function onScroll({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) {
    const page = pageInView(contentOffset.x, viewportWidth);
    const isCovered = layoutMeasurement.width === 0;
    if (page !== undefined && page >= 0 && page < pageCount && !isCovered) setActiveIndex(page);
  }

  // The new object makes two turns to the same page count as two requests.
  return { listRef, openingIndex, activeIndex, onScroll, turnTo: (to: number) => setTurn({ to }) };
}
