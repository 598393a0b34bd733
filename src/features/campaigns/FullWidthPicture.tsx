/*
 * Draws a picture over the full width, its height following from the ratio: 300 wide at a ratio of
 * 2 gives 150.
 */
import { Image, type ImageProps } from "~/ui/pictures/Image";

type Props = Pick<ImageProps, "source" | "contentFit" | "accessibilityLabel"> & {
  /** Width divided by height. */
  aspectRatio: number;
};

export function FullWidthPicture({ aspectRatio, ...picture }: Props) {
  return (
    <Image {...picture} width="100%" height="100%" hideLoading layoutProps={{ w: "100%", style: { aspectRatio } }} />
  );
}
