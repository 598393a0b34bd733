import { Layout } from "~/ui/layout/Layout";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { LEAD_BLOCK_WIDTH } from "./widths";

/** Above and below what stands beside the badge: enlarged letters would grow under it. */
export const BADGE_ROOM = 18;

type Props = { source: PictureSource; label: string; width: number; overhang: number };

/** Hangs over a card's upper edge, so it stands beside the box that clips the card and not in it. */
export function SpecialBadge({ source, label, width, overhang }: Props) {
  return (
    <Layout
      position="absolute"
      top={-overhang}
      left={LEAD_BLOCK_WIDTH}
      right={0}
      alignItems="center"
      pointerEvents="none"
    >
      <Image source={source} accessibilityLabel={label} width={width} height={30} contentFit="contain" hideLoading />
    </Layout>
  );
}
