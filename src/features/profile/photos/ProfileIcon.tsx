/*
 * Crops a member's photo to a circle and makes it pressable when a handler is given. The photo and
 * its privacy flag go through to the image, which fills the same square.
 */
import type { ViewProps } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { ProfileImage, type ProfileImageProps } from "./ProfileImage";

type Props = Pick<ProfileImageProps, "profileImage" | "isPrivate"> & {
  size?: number;
  style?: ViewProps["style"];
  onPress?(): void;
  /** What a press does, for screen readers. */
  accessibilityLabel?: string;
};

/** A member's round avatar. */
export function ProfileIcon({ size = 70, style, onPress, accessibilityLabel = "プロフィールを見る", ...photo }: Props) {
  // A radius equal to the size is more than the half needed for a circle, and the hidden overflow
  // does the clipping. The eye and privacy text are off, but a photo that has not passed screening
  // still says so.
  const avatar = (
    <Layout w={size} h={size} borderRadius={size} style={[{ overflow: "hidden" }, style]}>
      <ProfileImage
        {...photo}
        showStatusText
        showPrivateIcon={false}
        showPrivateText={false}
        width={size}
        height={size}
      />
    </Layout>
  );
  if (!onPress) return avatar;
  return (
    <Touchable aria-label={accessibilityLabel} onPress={onPress}>
      {avatar}
    </Touchable>
  );
}
