/*
 * Fills the navigation header of a room from its match, with the partner's icon and name as a
 * title that opens the profile, and the call and menu buttons at the right. While there is no
 * match, it leaves the header as it is. The header's parts close over the match, so they are set
 * again whenever a new match object arrives.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import type { MatchWithOpponentUser } from "~/api/records";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { PartnerIcon } from "~/features/profile/photos/PartnerIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { viewportWidth } from "~/ui/theme/sizes";
import { VideoCallButton } from "../../call/VideoCallButton";
import { useOpenPartnerProfile } from "../../common/useOpenPartnerProfile";
import { displayNameOf } from "../../model/matches";
import { MessageRoomMenuButton } from "./MessageRoomMenuButton";

// Android's header does not keep a title of our own from running under its buttons.
const widestTitle = viewportWidth - 160;

export function useRoomHeader(match: MatchWithOpponentUser | undefined) {
  const navigation = useNavigation<RootNavigationProp>();
  // A layout effect runs before painting, so a match that is already there is in the header from
  // the start.
  useLayoutEffect(() => {
    if (!match) return;
    navigation.setOptions({
      // Beside a title of our own, Android would show the system's arrow next to ours.
      headerBackVisible: false,
      // The navigator renders this outside the room's own tree, so the match has to come along in
      // the closure.
      headerTitle: () => <Title match={match} />,
      headerRight: () => (
        <Layout flexDirection="row" alignItems="center" gap={8}>
          <VideoCallButton matchId={match.id} disabled={!!match.isInactive} />
          <MessageRoomMenuButton match={match} />
        </Layout>
      ),
    });
  }, [navigation, match]);
}

/**
 * For an inactive partner the title still shows, but no longer opens the profile. A null
 * isInactive counts as active.
 */
function Title({ match }: { match: MatchWithOpponentUser }) {
  const openProfile = useOpenPartnerProfile();
  // On a screen 390 wide the title gets 390 − 160 = 230. The icon takes 40 and the gap 8, which
  // leaves 182 for the name; a longer one is cut to a single line.
  return (
    <Touchable
      disabled={!!match.isInactive}
      onPress={() => openProfile(match)}
      style={{ flexDirection: "row", alignItems: "center", gap: 8, maxWidth: widestTitle }}
    >
      <PartnerIcon user={match.opponentUser} size={40} isInactive={match.isInactive} />
      <Text role="heading" bold numberOfLines={1} style={{ flexShrink: 1 }}>
        {displayNameOf(match)}
      </Text>
    </Touchable>
  );
}
