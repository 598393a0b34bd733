/*
 * Shows a member's age and prefecture in one row, with a place icon between them.
 */
import type { AnyUser } from "~/api/records";
import { enumI18n } from "~/member/labels/labels";
import { PlaceIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

const color = theme.colors.text.secondary;

/** The line under a nickname. */
export function AgeAndPlace({ user, fontSize = 14 }: { user: AnyUser | undefined; fontSize?: number }) {
  // Without a user the age is left empty and 歳 stands alone. Only the prefecture may shrink, so a
  // long one is cut off while the age stays whole.
  return (
    <Layout flexDirection="row" alignItems="center" gap={2}>
      <Text fontSize={fontSize} color={color} style={{ marginRight: 6 }}>
        {`${user?.age ?? ""}歳`}
      </Text>
      <PlaceIcon size={fontSize} color={color} />
      <Text fontSize={fontSize} color={color} numberOfLines={1} style={{ flexShrink: 1 }}>
        {enumI18n("Prefecture", user?.profile.residencePrefecture)}
      </Text>
    </Layout>
  );
}
