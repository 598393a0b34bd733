/*
 * Lays out a card body as a column: a photo area of fixed height, an optional band over the top,
 * then the name box and the sections, whose props both come from one hook. Layout events flow
 * outwards from here. The width of the photo area sizes the photo and its bow, the sizes of the
 * photo and name areas go to a shared reactive variable, and the caller hears the layout of the
 * whole body.
 */
import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import type { AnyUser } from "~/api/records";
import { PickupCardNameBox } from "~/features/profile/body/NameBox";
import { PickupCardContent } from "~/features/profile/body/PickupCardContent";
import { useProfileInfo } from "~/features/profile/body/useProfileInfo";
import { MemberPhotos } from "~/features/profile/photos/MemberPhotos";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { PickupProfileImageFrame } from "./PickupProfileImageFrame";
import { noteCardArea } from "./swipeCardStyle";
import { TrustModeBadge } from "./TrustModeBadge";

export type DeckCardUser = AnyUser & { isTrustModePick?: boolean | null };

type Props = {
  user: DeckCardUser;
  isMyProfile?: boolean;
  showRankPopup: boolean;
  showTrustModeBadge: boolean;
  onCardLayout?(event: LayoutChangeEvent): void;
};

const photoHeight = 380;

/** The body of a deck card: photos, name box and sections. */
export function ProfileCard({ user, isMyProfile = false, showRankPopup, showTrustModeBadge, onCardLayout }: Props) {
  const { profileNameInfo, profileDetailInfo } = useProfileInfo({ user, isMyProfile, markCertifiedJob: false });
  // It starts at the width that it will almost always measure, so that the photo does not jump.
  const [photoWidth, setPhotoWidth] = useState(viewportWidth - 2 * SCREEN_PADDING_PX);

  function measurePhotos({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A zero width is dropped, so a covered screen keeps the last good width and the photo and its
    // frame do not collapse. The height needs no state, as it is the constant given to the area
    // itself.
    if (layout.width > 0) setPhotoWidth(layout.width);
    noteCardArea("cardImageArea", layout);
  }

  // The band's negative left and right cancel the screen padding that `UserProfileCard` puts
  // around this body, so it reaches the card's edges. Being absolute, it pushes nothing down.
  return (
    <Layout backgroundColor={theme.colors.base} style={{ flexGrow: 1 }} onLayout={onCardLayout}>
      <Layout h={photoHeight} onLayout={measurePhotos}>
        <MemberPhotos
          profileImages={user.resizedProfileImages}
          isPrivate={user.isProfileImagePrivate}
          width={photoWidth}
          height={photoHeight}
          scrollable={false}
          enablePinchZoom
          edge={<PickupProfileImageFrame width={photoWidth} />}
        />
      </Layout>
      {showTrustModeBadge && user.isTrustModePick && (
        <Layout position="absolute" top={-11} left={-SCREEN_PADDING_PX} right={-SCREEN_PADDING_PX}>
          <TrustModeBadge isTrustModePick />
        </Layout>
      )}
      <Layout py={16}>
        <Layout pb={22} onLayout={({ nativeEvent }) => noteCardArea("cardProfileArea", nativeEvent.layout)}>
          <PickupCardNameBox {...profileNameInfo} showRankPopup={showRankPopup} />
        </Layout>
        <PickupCardContent {...profileDetailInfo} isMyProfile={isMyProfile} />
      </Layout>
    </Layout>
  );
}
