/*
 * Shows the row of banners and advertisements as a horizontal list, and reports presses and first
 * sightings back to `useBanners`. `BannerArea` chooses between an empty placeholder, nothing and
 * the list, while `BannerCarousel` remembers which advertisements have already been seen.
 */
import { useRef } from "react";
import { FlatList, type ViewToken } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { Banner } from "~/ui/notices/Banner";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import type { RowEntry } from "./bannerRow";
import { useBanners } from "./useBanners";

/**
 * Shared by the placeholder and the list, so the page does not move when the entries arrive.
 */
const HEIGHT = 108;

export function BannerArea() {
  const { entries, press, countImpression } = useBanners();
  // The menu below would otherwise slide away under the finger.
  if (!entries) return <Layout h={HEIGHT} />;
  // Both answers are in and there is nothing to show, so no room is kept.
  if (entries.length === 0) return null;
  return <BannerCarousel banners={entries} onPress={press} onFirstSeen={countImpression} />;
}

/** `position` counts from 1. */
type Listener = (entry: RowEntry, position: number) => void;
type Props = { banners: RowEntry[]; onPress: Listener; onFirstSeen: Listener };

/**
 * A tile counts as seen once half of it is in view.
 */
const seenWhenHalfVisible = { itemVisiblePercentThreshold: 50 };

function BannerCarousel({ banners, onPress, onFirstSeen }: Props) {
  // Kept in a ref because a change must not render anything. It lasts as long as the list stays
  // mounted; a new mount counts afresh.
  const seenIds = useRef(new Set<RowEntry["id"]>());

  // FlatList does not expect this handler to change between renders, hence the wrapper. It passes
  // the tiles now in view, including those it has passed before, so repeats must be filtered here.
  const noteSeen = useSteadyCallback(({ viewableItems }: { viewableItems: ViewToken<RowEntry>[] }) => {
    for (const { item, index } of viewableItems) {
      // Banners from the server carry no `advertisement` and are passed over, as are
      // advertisements with an empty name.
      if (index === null || !item.advertisement?.name || seenIds.current.has(item.id)) continue;
      seenIds.current.add(item.id);
      // The position counts all tiles: an advertisement that follows one banner is reported as 2.
      onFirstSeen(item, index + 1);
    }
  });

  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ height: HEIGHT, flexGrow: 0 }}
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, alignItems: "center", gap: 8 }}
      data={banners}
      keyExtractor={({ id }) => String(id)}
      viewabilityConfig={seenWhenHalfVisible}
      onViewableItemsChanged={noteSeen}
      renderItem={({ item, index }) => (
        <Banner
          imageUrl={item.imageUrl}
          width={item.width ?? 250}
          height={84}
          isAd={item.isAd}
          accessibilityLabel={item.label}
          onPress={() => onPress(item, index + 1)}
        />
      )}
    />
  );
}
