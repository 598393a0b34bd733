/*
 * Draws a top tab's label, bold while focused, with an optional dot beside it.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

export function TopTabLabel({ label, isFocused, hasDot }: { label: string; isFocused: boolean; hasDot: boolean }) {
  return (
    <View>
      <Text bold={isFocused} align="center" numberOfLines={1}>
        {label}
      </Text>
      {hasDot && <View testID="TopTabDot" style={styles.dot} />}
    </View>
  );
}

/**
 * The dot lies outside the layout, so showing it does not shift the label. With right at -10 and a
 * width of 8, it begins 2 past the label's edge.
 */
const styles = StyleSheet.create({
  dot: {
    position: "absolute",
    top: 0,
    right: -10,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colors.error,
  },
});
