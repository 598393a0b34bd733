import { StyleSheet } from "react-native";
import type { ResizedProfileImage } from "~/api/records";
import { Layout } from "~/ui/layout/Layout";
import { useLayout } from "~/ui/layout/useLayout";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import defaultAvatar from "../../../../assets/default-avatar.webp";
import { SecureView } from "../capture/SecureView";
import { detectResizedImageUrlByWidth } from "./photoChoice";
import { PhotoVeil, type VeilOptions } from "./PhotoVeil";
import { PinchZoomImage } from "./PinchZoomImage";

export type ProfileImageProps = VeilOptions & {
  /** Without one, the default avatar is drawn. */
  profileImage?: ResizedProfileImage | null;
  /** The member's `isProfileImagePrivate`. */
  isPrivate?: boolean;
  /** Without a size it fills its parent. */
  width?: number;
  height?: number;
  enablePinchZoom?: boolean;
  alt?: string;
};

/** A member's photo at any size, with what must be said over it. */
export function ProfileImage(props: ProfileImageProps) {
  const { profileImage: photo, isPrivate, width, height, enablePinchZoom, alt, ...veilOptions } = props;
  const measured = useLayout();
  const shownWidth = width ?? (measured.width || undefined);
  const isHidden = !!isPrivate || !!photo?.isPrivate;

  return (
    <Layout w={width ?? "100%"} h={height ?? "100%"} onLayout={width === undefined ? measured.onLayout : undefined}>
      <PinchZoomImage enabled={enablePinchZoom && !isHidden && photo?.status === "Passed"}>
        <SecureView style={styles.fill}>
          <Image
            // Nothing stands in for a photo that could not be loaded: the avatar would say that the member has none.
            source={(photo && detectResizedImageUrlByWidth(photo, shownWidth)) || defaultAvatar}
            recyclingKey={String(photo?.id)}
            accessibilityLabel={alt}
            width="100%"
            height="100%"
            hideLoading
            layoutProps={{ flex: 1, backgroundColor: theme.colors.lightGray }}
          />
          {photo && <PhotoVeil photo={photo} isHidden={isHidden} {...veilOptions} />}
        </SecureView>
      </PinchZoomImage>
    </Layout>
  );
}

const styles = StyleSheet.create({ fill: { width: "100%", height: "100%" } });
