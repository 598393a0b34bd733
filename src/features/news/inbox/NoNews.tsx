/*
 * Shows a centred line saying there is no news, in list and detail alike.
 */
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

export function NoNews() {
  return (
    <Text align="center" fontSize={14} color={theme.colors.text.secondary} style={{ marginTop: 40 }}>
      お知らせはありません
    </Text>
  );
}
