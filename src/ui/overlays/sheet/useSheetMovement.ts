import { useEffectEvent, useLayoutEffect, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { Gesture } from "react-native-gesture-handler";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { dropClickOfDrag } from "~/platform/window/dropClickOfDrag";
import { DOUBLE_TAP_MS } from "~/ui/press/covers/ArrivalCover";
import { viewportHeight } from "~/ui/theme/sizes";

const slideIn = { duration: 500, easing: Easing.out(Easing.exp) };
const slideOut = { duration: 200 };
const CLOSING_SPEED_PX_PER_S = 500;

type Options = { open: boolean; sheetHeight: number; onClose(): void; onGone(): void };

/** Slides a sheet in and out and lets it follow the finger. `offset` is how far it stands below its resting place. */
export function useSheetMovement({ open, sheetHeight, onClose, onGone }: Options) {
  const [panelHeight, setPanelHeight] = useState<number>();
  const [isDraggedOut, setDraggedOut] = useState(false);
  const isMeasured = panelHeight !== undefined;
  const travel = Math.max(sheetHeight, panelHeight ?? 0);

  // It waits out of sight until it is known how tall it is.
  const offset = useSharedValue(viewportHeight);
  const isDragging = useSharedValue(false);
  const isFingerOnScrollView = useSharedValue(false);
  const scrolledBy = useSharedValue(0);

  const currentTravel = useEffectEvent(() => travel);
  const tellGone = useEffectEvent(onGone);

  useLayoutEffect(() => {
    if (!open || !isMeasured || isDraggedOut) return;
    offset.set(Math.min(offset.get(), currentTravel()));
    offset.set(withTiming(0, slideIn));
  }, [open, isMeasured, isDraggedOut, offset]);

  useLayoutEffect(() => {
    if (open) return;
    let isLatest = true;
    function finish() {
      setTimeout(() => isLatest && tellGone(), DOUBLE_TAP_MS - slideOut.duration);
    }
    isDragging.set(false);
    offset.set(
      withTiming(currentTravel(), slideOut, () => {
        "worklet";
        scheduleOnRN(finish);
      }),
    );
    return () => {
      isLatest = false;
    };
  }, [open, offset, isDragging]);

  // If the owner refuses and stays `open`, the sheet comes back up.
  function finishDraggingOut(isOut: boolean) {
    if (isOut) onClose();
    setDraggedOut(false);
  }

  const pan = Gesture.Pan()
    .activeOffsetY([-8, 8])
    .onStart(() => {
      isDragging.set(true);
    })
    .onChange(({ changeY }) => {
      const isScrolling = isFingerOnScrollView.get() && scrolledBy.get() > 0 && offset.get() === 0;
      if (isDragging.get() && !isScrolling) offset.set(Math.max(0, offset.get() + changeY));
    })
    .onEnd(({ velocityY }) => {
      scheduleOnRN(dropClickOfDrag);
      // A fling that has only scrolled the content decides nothing.
      if (!isDragging.get() || offset.get() === 0) return;
      if (offset.get() < sheetHeight / 3 && velocityY < CLOSING_SPEED_PX_PER_S) {
        offset.set(withTiming(0, slideIn));
        return;
      }
      scheduleOnRN(setDraggedOut, true);
      offset.set(withTiming(travel, slideOut, (isFinished) => scheduleOnRN(finishDraggingOut, !!isFinished)));
    });

  return {
    offset,
    isLeaving: !open || isDraggedOut,
    drag: { pan, isFingerOnScrollView, scrolledBy },
    onPanelLayout: (event: LayoutChangeEvent) => setPanelHeight(event.nativeEvent.layout.height),
  };
}

export type SheetDrag = ReturnType<typeof useSheetMovement>["drag"];
