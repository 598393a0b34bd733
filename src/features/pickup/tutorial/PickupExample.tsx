/*
 * Draws a sample card: a photo with its frame and page marks, the name box under it and a rank
 * background behind both. The photo area reports its height on layout, and that height, kept in
 * state, sets when the background appears and how tall it is. The name box takes its props from
 * the profile hook.
 */
import { useState } from "react";
import { PickupProfileImageFrame } from "~/features/profile-cards/deck/PickupProfileImageFrame";
import { RankBackground } from "~/features/profile-cards/deck/RankBackground";
import { PickupCardNameBox } from "~/features/profile/body/NameBox";
import { useProfileInfo } from "~/features/profile/body/useProfileInfo";
import { ProfileImage } from "~/features/profile/photos/ProfileImage";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import type { PickupCard } from "../day/model/day";

const { colors } = theme;
/**
 * Leaves the padding free on both sides: with a padding of 16, a viewport 390 wide would give a
 * photo 358 wide.
 */
const photoWidth = viewportWidth - 2 * SCREEN_PADDING_PX;
/**
 * Four fixed marks with the first one lit, since this card always shows the first photo.
 */
const pageMarks = [colors.icon.active, colors.icon.secondary, colors.icon.secondary, colors.icon.secondary];

/** A card outside the deck. It fills its space; on a small phone the photo gives way, not the name. */
export function PickupExample({ user }: { user: PickupCard }) {
  const { profileNameInfo } = useProfileInfo({ user });
  // Zero means not yet measured, so no background is drawn on the first render. An unshrunk photo
  // area reports 396, which makes the background 380 high; a shrunk one makes it shorter too.
  const [photoHeight, setPhotoHeight] = useState(0);
  return (
    <Layout flex={1} p={SCREEN_PADDING_PX} pb={16} backgroundColor={colors.base}>
      {photoHeight > 0 && (
        <Layout position="absolute" top={0} left={0}>
          <RankBackground width={viewportWidth} height={photoHeight - 16} rank="Star5" />
        </Layout>
      )}
      <Layout
        h={396}
        mb={12}
        style={{ flexShrink: 1 }}
        onLayout={({ nativeEvent }) => setPhotoHeight(nativeEvent.layout.height)}
      >
        <ProfileImage profileImage={user.resizedProfileImages[0]} width={photoWidth} />
        <PickupProfileImageFrame width={photoWidth} />
        <Layout position="absolute" left={0} right={0} bottom={24} flexDirection="row" justifyContent="center" gap={8}>
          {pageMarks.map((color, place) => (
            <Layout key={place} w={24} h={4} borderRadius={2} backgroundColor={color} />
          ))}
        </Layout>
      </Layout>
      <PickupCardNameBox {...profileNameInfo} />
    </Layout>
  );
}
