/*
 * Shows a partner in one row, with the icon beside the nickname, age and place.
 */
import type { User } from "~/api/records";
import { AgeAndPlace } from "~/features/profile/body/AgeAndPlace";
import { PartnerIcon } from "~/features/profile/photos/PartnerIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";

export function Partner({ user }: { user: User }) {
  // Row and text column may both shrink, so a long nickname is cut to one line and does not push
  // past the edge.
  return (
    <Layout flexDirection="row" alignItems="center" gap={12} style={{ flexShrink: 1 }}>
      <PartnerIcon user={user} size={48} />
      <Layout gap={2} style={{ flexShrink: 1 }}>
        <Text bold fontSize={14} numberOfLines={1}>
          {user.profile.nickname}
        </Text>
        <AgeAndPlace user={user} fontSize={12} />
      </Layout>
    </Layout>
  );
}
