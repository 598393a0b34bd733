import Svg, { Path } from "react-native-svg";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

/** Covers the two lower corners of its parent in white, so that the photo in it ends in a bow. */
export function ProfileImageFrame({ width = 340 }: { width?: number }) {
  const height = (width * 20) / 340;
  const bend = (width * 70) / 340;
  const corners = `M0 0V${height}H${width}V0`;
  const bow = `C${width} 0 ${width - bend} ${height} ${width / 2} ${height}S0 0 0 0Z`;
  return (
    <Layout aria-hidden position="absolute" bottom={0} pb={1} style={{ pointerEvents: "none" }}>
      <Svg width={width} height={height}>
        <Path d={corners + bow} fill={theme.colors.white} fillRule="evenodd" />
      </Svg>
      {/* It overlaps the bow and what follows below: an edge at a fraction of a pixel would let the photo through. */}
      <Layout position="absolute" bottom={-1} w={width} h={3} backgroundColor={theme.colors.white} />
    </Layout>
  );
}
