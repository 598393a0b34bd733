import { writeToSupport } from "~/core/links/writeToSupport";
import { settings } from "~/core/settings/environment";
import { Container, Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { restart, restartAdvice } from "./lastResort";

/** Stands in place of the whole app when drawing it has failed, so it must need no provider. */
export function FallbackComponent() {
  return (
    <Container alignItems="center" justifyContent="center" backgroundColor={theme.colors.white}>
      <Layout w="100%" px={SCREEN_PADDING_PX} gap={16} alignItems="center" style={{ maxWidth: 400 }}>
        <Text role="heading" bold fontSize={18}>
          エラーが発生しました
        </Text>
        <Text fontSize={14} lineHeight={22} align="center">
          {restartAdvice}
        </Text>
        <Link text={settings.supportEmail} fontSize={14} hitSlop={8} onPress={writeToSupport} />
        <Layout w={220} mt={16}>
          <PrimaryButton buttonLabel="アプリを再起動" borderRadius={25} onPress={restart} />
        </Layout>
      </Layout>
    </Container>
  );
}
