import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

/** Where the application stands: a heading, and two lines under it. */
export function Announcement({ title, text }: { title: string; text: string }) {
  return (
    <Layout alignItems="center" gap={16}>
      <Text role="heading" fontSize={26} lineHeight={36} letterSpacing={2} align="center">
        {title}
      </Text>
      <Layout w={32} h={1} backgroundColor={theme.colors.primary} />
      <Text fontSize={14} lineHeight={24} align="center">
        {text}
      </Text>
    </Layout>
  );
}
