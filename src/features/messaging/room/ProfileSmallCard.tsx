/*
 * Draws a centred row with the partner's picture, name, age and prefecture. For an inactive match,
 * a plain icon and a note that the user was deleted take the place of the picture and the personal
 * details.
 */
import type { MatchWithOpponentUser } from "~/api/records";
import { InactiveIcon } from "~/features/profile/photos/PartnerIcon";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIconWithBadge } from "~/features/profile/photos/ProfileIconWithBadge";
import { enumI18n } from "~/member/labels/labels";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { useOpenPartnerProfile } from "../common/useOpenPartnerProfile";
import { displayNameOf } from "../model/matches";

/** Stands at the very top of a conversation. */
export function ProfileSmallCard({ match }: { match: MatchWithOpponentUser }) {
  const openProfile = useOpenPartnerProfile();
  const user = match.opponentUser;
  // Both branches turn on `match.isInactive`, so the picture, the press that opens the profile and
  // the details go together; keep them in step. Only the name is drawn in both cases. `flexShrink`
  // lets the text column give way, so a long name is cut to its one line rather than pushing past
  // the edge.
  return (
    <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={16} px={SCREEN_PADDING_PX} py={20}>
      {match.isInactive ? (
        <InactiveIcon size={60} />
      ) : (
        <ProfileIconWithBadge
          profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
          isPrivate={!!user.isProfileImagePrivate}
          showCertifiedBadge={!!user.isTrustMode}
          isTopVelmoria={!!user.isTopVelmoria}
          onPress={() => openProfile(match)}
        />
      )}
      <Layout gap={4} style={{ flexShrink: 1 }}>
        <Text bold numberOfLines={1}>
          {displayNameOf(match)}
        </Text>
        <Text fontSize={14} color={theme.colors.text.secondary}>
          {match.isInactive
            ? "削除されたユーザーです"
            : `${user.age}歳 ${enumI18n("Prefecture", user.profile.residencePrefecture)}`}
        </Text>
      </Layout>
    </Layout>
  );
}
