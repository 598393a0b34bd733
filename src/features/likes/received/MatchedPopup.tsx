/*
 * Announces a new match in a strip below the header, with the opponent's photo and name and a
 * round button for writing to them. It keeps no state of its own: `Popup` waits five seconds
 * before fading out and reports to `onEnd`, and a press goes to `onPress`.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import type { RecentAcceptMatch } from "~/features/swipe-deck/send/recentAcceptMatch";
import { HeartIcon, RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { Popup } from "~/ui/notices/Popup";
import { CircleButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { NAVIGATION_HEADER_HEIGHT, SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;

/**
 * `Approach` keys the popup by `matchId`, so a second match mounts a new one with its own five
 * seconds instead of what is left of the first.
 */
type Props = RecentAcceptMatch & { onPress(): void; onEnd(): void };

export function MatchedPopup({ profileImage, opponentUserName, onPress, onEnd }: Props) {
  // The same sum that `ApproachHeader` takes as its height, so the strip begins where the header
  // ends: an inset of 47 and a header of 44 give 91.
  const top = useSafeAreaInsets().top + NAVIGATION_HEADER_HEIGHT;
  // The button is only 24 wide, but `hitSlop` adds 10 on each side, for a touch area of 44.
  return (
    <Popup
      fadeOutStartDelay={5000}
      onFadeOut={onEnd}
      style={{ top, left: SCREEN_PADDING_PX, right: SCREEN_PADDING_PX }}
    >
      <AlertBoxContainer type="info" style={{ gap: 10 }}>
        <Layout>
          <ProfileIcon size={34} profileImage={profileImage} />
          <Layout position="absolute" right={0} bottom={0}>
            <HeartIcon size={8} color={colors.icon.primary} fillColor={colors.icon.primary} />
          </Layout>
        </Layout>
        <Layout flex={1} gap={2}>
          <Text fontSize={12} numberOfLines={1}>{`${opponentUserName}さんとマッチング`}</Text>
          <Text fontSize={10} numberOfLines={1}>
            メッセージを送れるのは、あと24時間です。
          </Text>
        </Layout>
        <CircleButton
          accessibilityLabel="メッセージを送る"
          size={24}
          hitSlop={10}
          backgroundColor={colors.primary}
          onPress={onPress}
        >
          <RightIcon size={16} color={colors.white} />
        </CircleButton>
      </AlertBoxContainer>
    </Popup>
  );
}
