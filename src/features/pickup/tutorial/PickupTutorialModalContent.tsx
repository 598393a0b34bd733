/*
 * Lays the tutorial pages side by side in a row, with a progress bar above and a button at the
 * foot of each page. A button asks the row to move, the row reports its page through onMovePage,
 * and that report drives the bar. The bar therefore follows swipes as well as presses.
 */
import { useRef, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PhotoRow, type PhotoRowHandle } from "~/features/profile/photos/PhotoRow";
import { Layout } from "~/ui/layout/Layout";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { NEW_NAVIGATION_HEADER_HEIGHT, SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { tutorialPages } from "./pages";

/**
 * Six hex digits carry no alpha, so this colour is opaque and covers whatever lies beneath the
 * page.
 */
const BACKDROP_OVER_WHITE = "#4D4A49";

/** Six pages over the sample card. Only the last page's button leads out. */
export function PickupTutorialModalContent({ close }: { close(): void }) {
  const { top, bottom } = useSafeAreaInsets();
  // Each page gets this measured height explicitly. It is 0 until the area around the row has been
  // laid out.
  const [height, setHeight] = useState(0);
  const row = useRef<PhotoRowHandle>(null);
  const [pageIndex, setPageIndex] = useState(0);
  // With six pages, index 4 moves to page 5, while index 5 fails the test (6 < 6) and closes. The
  // page index is not set here; it changes when the row reports the move.
  const goOnFrom = (index: number) => (index + 1 < tutorialPages.length ? row.current?.movePage(index + 1) : close());

  return (
    <Layout flex={1}>
      {/* As high as the pickup's header, so that each page begins where the real card does. */}
      <Layout h={top + NEW_NAVIGATION_HEADER_HEIGHT} px={SCREEN_PADDING_PX} pb={16} justifyContent="flex-end">
        <ProgressBar index={pageIndex} length={tutorialPages.length} />
      </Layout>
      <Layout flex={1} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <PhotoRow ref={row} scrollable animated onMovePage={setPageIndex}>
          {tutorialPages.map(({ Page, hidesCard }, index) => (
            <Layout key={index} h={height} pb={bottom} backgroundColor={hidesCard ? BACKDROP_OVER_WHITE : undefined}>
              <Page />
              <Layout p={SCREEN_PADDING_PX}>
                <PrimaryButton buttonLabel="次へ進む" onPress={() => goOnFrom(index)} />
              </Layout>
            </Layout>
          ))}
        </PhotoRow>
      </Layout>
    </Layout>
  );
}

/**
 * The index counts from zero, so one is added for both the spoken value and the width: of six
 * pages, the first fills about 16.7% and the last 100%.
 */
function ProgressBar({ index, length }: { index: number; length: number }) {
  return (
    <Layout
      role="progressbar"
      aria-label="チュートリアル"
      aria-valuemin={0}
      aria-valuemax={length}
      aria-valuenow={index + 1}
      h={8}
      borderRadius={4}
      backgroundColor={theme.colors.surface.accent.secondary}
    >
      <Layout w={`${(100 / length) * (index + 1)}%`} h={8} borderRadius={4} backgroundColor={theme.colors.primary} />
    </Layout>
  );
}
