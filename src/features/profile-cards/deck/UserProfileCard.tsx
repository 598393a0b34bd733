import type { ReactNode } from "react";
import type { LayoutChangeEvent } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { type DeckCardUser, ProfileCard } from "./ProfileCard";
import { RankBackground, RankBackgroundForTrustMode } from "./RankBackground";

type Props = {
  user: DeckCardUser;
  isMyProfile?: boolean;
  /** The card on top of the deck. */
  isActive: boolean;
  backgroundStyle?: { height: number };
  renderCardHeader(): ReactNode;
  /** Told the layout of the body, which is the card without its header. */
  onCardLayout?(event: LayoutChangeEvent): void;
  /** The header shows the trust-mode band, so the body does not. */
  showTrustModeBadge?: boolean | null;
};

/** One page of a swipe deck. It is as high as its content: the deck scrolls it. */
export function UserProfileCard(props: Props) {
  const { user, isMyProfile, isActive, backgroundStyle, renderCardHeader, onCardLayout, showTrustModeBadge } = props;
  const Background = user.isTrustModePick || user.isTrustMode ? RankBackgroundForTrustMode : RankBackground;
  return (
    <Layout backgroundColor={theme.colors.base} style={{ flexGrow: 1 }}>
      <Layout position="absolute" top={0} left={0}>
        {/* Gold for everybody: a card does not give its member's rank away. */}
        <Background width={viewportWidth} height={backgroundStyle?.height} rank="Star5" />
      </Layout>
      <Layout px={SCREEN_PADDING_PX} style={{ flexGrow: 1, marginBottom: "30%" }}>
        {renderCardHeader()}
        <ProfileCard
          user={user}
          isMyProfile={isMyProfile}
          showRankPopup={isActive}
          showTrustModeBadge={!showTrustModeBadge}
          onCardLayout={onCardLayout}
        />
      </Layout>
    </Layout>
  );
}
