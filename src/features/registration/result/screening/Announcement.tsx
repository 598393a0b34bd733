import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

// The longest line has 23 letters. On a narrow phone its last one would stand alone in a third line.
const fontSize = Math.min(14, Math.floor((viewportWidth - 2 * SCREEN_PADDING_PX) / 23));

/** Where the application stands: a heading, and two lines under it. */
export function Announcement({ title, text }: { title: string; text: string }) {
  return (
    <Layout alignItems="center" gap={16}>
      <Text role="heading" fontSize={26} lineHeight={36} letterSpacing={2} align="center">
        {title}
      </Text>
      <Layout w={32} h={1} backgroundColor={theme.colors.primary} />
      <Text fontSize={fontSize} lineHeight={24} align="center">
        {text}
      </Text>
    </Layout>
  );
}
