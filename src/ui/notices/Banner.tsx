/*
 * Shows a remote picture at a fixed size as one touchable area, with a small "PR" mark in its top
 * left corner for an advertisement.
 */
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Image } from "../pictures/Image";
import { Touchable } from "../press/Touchable";
import { theme } from "../theme/colors";

type Props = {
  imageUrl: string;
  /**
   * Width and height size both the touchable and the picture. With `cover`, a picture of another
   * ratio is cropped, not stretched.
   */
  width: number;
  height: number;
  /** What the picture says, for those who cannot see it. */
  accessibilityLabel: string;
  /**
   * Adds the mark, which has to come after the picture in the tree to be drawn over it.
   */
  isAd?: boolean;
  onPress?(): void;
};

export function Banner({ imageUrl, width, height, accessibilityLabel, isAd, onPress }: Props) {
  return (
    <Touchable
      aria-label={accessibilityLabel}
      activeOpacity={0.8}
      onPress={onPress}
      style={{ width, height, borderRadius: 4, overflow: "hidden" }}
    >
      <Image source={{ uri: imageUrl }} width={width} height={height} contentFit="cover" />
      {isAd && (
        <Layout
          position="absolute"
          top={2}
          left={2}
          px={4}
          py={1}
          borderRadius={4}
          backgroundColor={theme.colors.background.base}
          style={{ opacity: 0.9 }}
        >
          <Text fontSize={12} fontWeight="600">
            PR
          </Text>
        </Layout>
      )}
    </Touchable>
  );
}
