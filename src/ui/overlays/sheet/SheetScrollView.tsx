import { createContext, useContext, useEffect, useState } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { atTopStyle } from "./browserDrag";
import type { SheetDrag } from "./useSheetMovement";

export const SheetDragContext = createContext<SheetDrag | undefined>(undefined);

/**
 * For content that scrolls inside a bottom sheet: on Android the sheet's pan takes the finger from a plain scroll view.
 * Here the sheet follows that finger only while the content is at its top.
 */
export function SheetScrollView(props: ScrollViewProps) {
  const drag = useContext(SheetDragContext);
  return drag ? <SharingScrollView {...props} drag={drag} /> : <ScrollView {...props} />;
}

function SharingScrollView({ drag, onScroll, contentContainerStyle, ...rest }: ScrollViewProps & { drag: SheetDrag }) {
  const { pan, isFingerOnScrollView, scrolledBy } = drag;
  const [isAtTop, setAtTop] = useState(true);
  const scrolling = Gesture.Native()
    .simultaneousWithExternalGesture(pan)
    .shouldCancelWhenOutside(false)
    .onBegin(() => {
      isFingerOnScrollView.set(true);
    })
    .onFinalize(() => {
      isFingerOnScrollView.set(false);
    });

  // The sheet's next content starts at its top.
  useEffect(() => () => scrolledBy.set(0), [scrolledBy]);

  return (
    <GestureDetector gesture={scrolling}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        {...rest}
        contentContainerStyle={[isAtTop && atTopStyle, contentContainerStyle]}
        onScroll={(event) => {
          const { y } = event.nativeEvent.contentOffset;
          scrolledBy.set(y);
          setAtTop(y <= 0);
          onScroll?.(event);
        }}
      />
    </GestureDetector>
  );
}
