/*
 * Shows a full-screen notice with the logo while the service is down for maintenance; it takes no
 * props and offers no controls, so it stays until its parent stops rendering it.
 */
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import logo from "../../../assets/logo.webp";

export function MaintenanceScreen() {
  // The message is a string in braces because a line break typed in plain JSX text would collapse
  // into a space.
  return (
    <SafeAreaContainer px={12} justifyContent="center" backgroundColor={theme.colors.baseBackground}>
      <Image source={logo} width="100%" height={180} contentFit="contain" hideLoading layoutProps={{ mb: 100 }} />
      <Text role="heading" bold fontSize={20} align="center">
        メンテナンス中...
      </Text>
      <Text
        fontSize={14}
        lineHeight={22}
        align="center"
        color={theme.colors.darkGray}
        style={[brokenByPhrase, { marginTop: 20 }]}
      >
        {"ただいまシステムメンテナンス中です。\n残り数分で終了予定ですので、しばらくお待ちください。"}
      </Text>
    </SafeAreaContainer>
  );
}
