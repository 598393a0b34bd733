// The list's own paging snaps to its children, among them the spacers that stand for pages not drawn. The browser
// follows such a spacer when it moves, and lets a quick swipe fly past several pages. These stops never move.
import { StyleSheet, View } from "react-native";
import { viewportWidth } from "~/ui/theme/sizes";

export const pagingOf: typeof import("./paging").pagingOf = (pageCount) => ({
  style: { scrollSnapType: "x mandatory" } as object,
  ListHeaderComponent: <Stops count={pageCount} />,
});

function Stops({ count }: { count: number }) {
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, page) => (
        <View key={page} style={styles.stop} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: "absolute", flexDirection: "row", pointerEvents: "none" },
  stop: { width: viewportWidth, height: 1, ...({ scrollSnapAlign: "start", scrollSnapStop: "always" } as object) },
});
