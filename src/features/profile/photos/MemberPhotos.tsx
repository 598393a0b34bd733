import type { ReactNode } from "react";
import type { ResizedProfileImage } from "~/api/records";
import { Layout } from "~/ui/layout/Layout";
import { viewportHeight, viewportWidth } from "~/ui/theme/sizes";
import defaultAvatar from "../../../../assets/default-avatar.webp";
import { getProfileImageFromImageSource, getProfileImagesForDisplay } from "./photoChoice";
import { PhotoRow, type PhotoRowProps } from "./PhotoRow";
import { ProfileImage, type ProfileImageProps } from "./ProfileImage";
import { ProfileImageFrame } from "./ProfileImageFrame";

type Props = Pick<PhotoRowProps, "scrollable" | "showPaginationTop"> &
  Pick<ProfileImageProps, "isMyProfile" | "isPrivate" | "enablePinchZoom"> & {
    /** As the server sent them. */
    profileImages: readonly ResizedProfileImage[] | null | undefined;
    isMatched?: boolean;
    /** Without a size, a square as wide as the window. */
    width?: number;
    height?: number;
    /** Lies over the photos' lower edge in place of the plain bow. */
    edge?: ReactNode;
  };

/** The photos of one member that this viewer may see, paged by a tap on their right or left half. */
export function MemberPhotos(props: Props) {
  const {
    profileImages,
    isMatched,
    width = viewportWidth,
    height,
    edge,
    scrollable,
    showPaginationTop,
    ...look
  } = props;
  const { allImages } = getProfileImagesForDisplay(profileImages, look.isMyProfile);
  const photos = allImages.length > 0 ? allImages : [getProfileImageFromImageSource(defaultAvatar)];

  const pageHeight = height ?? viewportWidth;
  const photoHeight = height ?? Math.max(viewportHeight / 2, pageHeight);

  return (
    <Layout w={width}>
      <PhotoRow
        // Other photos start at the first. The same ones, read again after a like, stay where they are.
        key={photos.map(({ id }) => id).join()}
        width={width}
        scrollable={scrollable}
        enableTapPageMove
        showPagination
        showPaginationTop={showPaginationTop}
      >
        {photos.map((photo, place) => (
          <Layout key={photo.id} h={pageHeight} style={{ overflow: "hidden" }}>
            <ProfileImage
              {...look}
              profileImage={photo}
              isMatchedUser={isMatched}
              showStatusText
              width={width}
              height={photoHeight}
              alt={allImages.length > 0 ? `写真 ${place + 1}/${photos.length}` : "写真なし"}
            />
          </Layout>
        ))}
      </PhotoRow>
      {edge ?? <ProfileImageFrame width={width} />}
    </Layout>
  );
}
