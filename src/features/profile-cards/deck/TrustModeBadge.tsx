import { CertifiedBadgeIcon } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

/** The band over a card that was dealt as a reward for the viewer's certificates. */
export function TrustModeBadge({ isTrustModePick }: { isTrustModePick?: boolean | null }) {
  if (!isTrustModePick) return null;
  return (
    <Layout
      w="100%"
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={4}
      py={4}
      backgroundColor={theme.colors.cachemire[100]}
    >
      <CertifiedBadgeIcon size={18} />
      <Text fontSize={14} fontWeight="600" align="center">
        証明済み特典ピックアップ
      </Text>
    </Layout>
  );
}
