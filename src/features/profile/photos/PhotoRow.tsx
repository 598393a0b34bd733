import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { ScrollView } from "react-native-gesture-handler";
import { tick } from "~/platform/window/haptics";
import { pressX } from "~/platform/window/touchPosition";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";

export type PhotoRowHandle = { prev(): void; next(): void; movePage(page: number): void };

export type PhotoRowProps = {
  /** One for each page. Give the row a new `key` to start again at the first. */
  children: ReactNode;
  width?: number;
  /** The pages can be swiped. */
  scrollable?: boolean;
  /** A scrollable row slides to a page instead of jumping. */
  animated?: boolean;
  enableTapPageMove?: boolean;
  showPagination?: boolean;
  showPaginationTop?: boolean;
  onMovePage?(page: number): void;
  ref?: Ref<PhotoRowHandle>;
};

/** Pages side by side, one in view. */
export function PhotoRow({ children, width = viewportWidth, ref, ...options }: PhotoRowProps) {
  const { scrollable, animated = false, enableTapPageMove, showPagination, showPaginationTop, onMovePage } = options;
  const count = Children.count(children);
  const [page, setPage] = useState(0);
  const scrollView = useRef<ScrollView>(null);

  const exists = (target: number) => target >= 0 && target < count;

  function arriveAt(target: number) {
    if (target === page || !exists(target)) return;
    setPage(target);
    onMovePage?.(target);
  }

  function movePage(target: number) {
    if (!exists(target)) return;
    scrollView.current?.scrollTo({ x: target * width, animated });
    // A sliding row tells of its arrival as it scrolls.
    if (!(scrollable && animated)) arriveAt(target);
  }

  useImperativeHandle(ref, () => ({ movePage, prev: () => movePage(page - 1), next: () => movePage(page + 1) }));

  function turnByTap(event: GestureResponderEvent) {
    const x = pressX(event);
    // A key or a screen reader has no left and right, so it goes round.
    const target = x === undefined ? (page + 1) % count : page + (x >= viewportWidth / 2 ? 1 : -1);
    if (!exists(target)) return;
    movePage(target);
    tick();
  }

  const hasSeveral = count > 1;
  // Each page takes its own taps: on Android, a touchable around the row would keep the finger from its scroll view.
  const pages = Children.map(children, (content, place) => (
    <Layout w={width} aria-hidden={place !== page}>
      {enableTapPageMove && hasSeveral ? (
        <Touchable activeOpacity={1} tabIndex={place === page ? 0 : -1} onPress={turnByTap}>
          {content}
        </Touchable>
      ) : (
        content
      )}
    </Layout>
  ));

  // In the browser, a scroll view that is switched off would also keep the screen from scrolling under a finger.
  const row = scrollable ? (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => arriveAt(Math.round(nativeEvent.contentOffset.x / width))}
    >
      {pages}
    </ScrollView>
  ) : (
    <Layout flexDirection="row" w={count * width} style={{ transform: [{ translateX: -page * width }] }}>
      {pages}
    </Layout>
  );

  return (
    <Layout w={width} style={{ overflow: "hidden" }}>
      {row}
      {showPagination && hasSeveral && <Bars count={count} page={page} atTop={showPaginationTop} />}
    </Layout>
  );
}

function Bars({ count, page, atTop }: { count: number; page: number; atTop?: boolean }) {
  const { active, secondary } = theme.colors.icon;
  return (
    <View style={[styles.bars, atTop ? { top: 8 } : { bottom: 18 }]}>
      {Array.from({ length: count }, (_, place) => (
        <View
          key={place}
          testID="page-bar"
          style={[styles.bar, { backgroundColor: place === page ? active : secondary }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: {
    position: "absolute",
    left: 0,
    right: 0,
    zIndex: 200,
    flexDirection: "row",
    justifyContent: "center",
    gap: 6,
    pointerEvents: "none",
  },
  // The light rim keeps the dark bar in sight on dark clothes.
  bar: { width: 28, height: 4, borderRadius: 4, boxShadow: "0px 0px 0px 1px rgba(255, 255, 255, 0.6)" },
});
