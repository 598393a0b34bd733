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
    <Layout
      aria-hidden
      position="absolute"
      bottom={0}
      borderBottomWidth={1}
      borderColor={theme.colors.white}
      style={{ pointerEvents: "none" }}
    >
      <Svg width={width} height={height}>
        <Path d={corners + bow} fill={theme.colors.white} fillRule="evenodd" />
      </Svg>
    </Layout>
  );
}
