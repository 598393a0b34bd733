import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { OnlineStatus } from "~/api/generated";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

/** Gold for everybody: a page does not give its member's rank away. */
const gold = "#CCAC54";

/** Lies behind the header's white icons, so every page begins with it. */
export function TopBand({ onlineStatus }: { onlineStatus?: OnlineStatus | null }) {
  const { top } = useSafeAreaInsets();
  return (
    <Layout h={40 + top} pb={8} alignItems="center" justifyContent="flex-end" backgroundColor={gold}>
      {!!onlineStatus && <OnlineStatusBadgeWithText status={onlineStatus} />}
    </Layout>
  );
}

const offline = theme.colors.gray;

/** The server may come to know more states than these. */
const statusLooks: Partial<Record<string, { color: string; label: string }>> = {
  Online: { color: "#2DB63B", label: "オンライン" },
  RecentlyOnline: { color: "#EBBA1C", label: "最近オンライン" },
  Offline: { color: offline, label: "オフライン" },
};

function OnlineStatusBadgeWithText({ status }: { status: OnlineStatus }) {
  const look = statusLooks[status];
  return (
    <Layout
      flexDirection="row"
      alignItems="center"
      gap={4}
      px={8}
      py={2}
      borderRadius={16}
      backgroundColor="rgba(0, 0, 0, 0.2)"
    >
      <Layout
        w={12}
        h={12}
        borderRadius={6}
        borderWidth={1}
        borderColor={theme.colors.white}
        backgroundColor={look?.color ?? offline}
      />
      {look && (
        <Text fontSize={14} lineHeight={20} color={theme.colors.white}>
          {look.label}
        </Text>
      )}
    </Layout>
  );
}
