/*
 * Draws the small badge that marks a field as required, in the error colours and on a single line.
 */
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

export function RequiredLabel() {
  return (
    <Layout ml={4} px={4} py={2} borderRadius={5} backgroundColor={theme.colors.background.error}>
      <Text fontSize={10} fontWeight="600" align="center" color={theme.colors.text.error} numberOfLines={1}>
        必須
      </Text>
    </Layout>
  );
}
