/*
 * Asks the member to read the guidelines before writing to a partner, and links to the safety
 * centre's page. When the page cannot be opened, the error is reported and no dialog is shown from
 * here.
 */
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { SAFETY_CENTER_PAGE_URL } from "~/core/settings/webAddresses";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

/**
 * Spread into both the paragraph and the link, so that the two stay alike in size and colour.
 */
const small = { fontSize: 12, lineHeight: 18, color: theme.colors.text.secondary };

export function SafetyGuideline() {
  // Aligning to the start keeps the link as wide as its text; stretched, it would take presses
  // across the whole line.
  return (
    <Layout px={SCREEN_PADDING_PX} py={8} alignItems="flex-start">
      <Text {...small} style={brokenByPhrase}>
        ヴェルモリアでは、会員様に安心してご利用いただくためのガイドラインを設けています。お相手とのやりとりをする前に必ず一読し、素敵な出会いを見つけましょう
      </Text>
      <Link
        {...small}
        text="セーフティセンター"
        hitSlop={6}
        onPress={() => openURL(SAFETY_CENTER_PAGE_URL).catch(reportError)}
      />
    </Layout>
  );
}
