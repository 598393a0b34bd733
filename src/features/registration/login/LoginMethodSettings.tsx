/*
 * Shows a settings row with the login method that useLastLoginProvider gives, or a dash when it
 * gives none.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { useLastLoginProvider } from "../sign-up/lastLoginMethod";

const { colors } = theme;

/**
 * The keys are the provider values themselves, so a further provider needs its own label here.
 */
const labels = { Line: "LINE", Apple: "Apple", Phone: "電話番号" };

export function LoginMethodSettings() {
  const provider = useLastLoginProvider();
  return (
    <Layout
      p={16}
      flexDirection="row"
      justifyContent="space-between"
      backgroundColor={colors.background.base}
      borderBottomWidth={0.5}
      borderColor={colors.border.secondary}
    >
      <Text>ログイン方法</Text>
      <Text color={colors.text.secondary}>{provider ? labels[provider] : "-"}</Text>
    </Layout>
  );
}
