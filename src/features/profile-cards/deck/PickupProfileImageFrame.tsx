import { useId } from "react";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

/** One band for each pixel of the shadow. They overlap, so it is darkest right under the bow. */
const bandOpacities = [0.035, 0.033, 0.03, 0.026, 0.023, 0.02, 0.016, 0.013, 0.01, 0.008, 0.005, 0.003];
const shadowDepth = bandOpacities.length;

/** Ends the photo of a deck card in a bow that throws a shadow. It hangs over its parent's lower edge. */
export function PickupProfileImageFrame({ width = 340 }: { width?: number }) {
  const fadingBlack = useId();
  const dip = width / 17;
  const bend = (width * 7) / 34;
  const height = dip + shadowDepth;

  const bow = (from: number, to: number, y: number) => {
    const control = from < to ? bend : width - bend;
    return `C${from} ${y} ${control} ${y + dip} ${width / 2} ${y + dip}S${to} ${y} ${to} ${y}`;
  };
  const edge = `M${width} 0${bow(width, 0, 0)}`;

  return (
    <Layout
      aria-hidden
      position="absolute"
      bottom={-shadowDepth}
      w={width}
      h={height}
      borderBottomWidth={1}
      borderColor={theme.colors.white}
      style={{ pointerEvents: "none" }}
    >
      <Svg width={width} height={height} style={{ flexShrink: 0 }}>
        <Defs>
          {/* In the fill, not in a mask: Android draws a mask through bitmaps of its own. */}
          <LinearGradient id={fadingBlack} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={0}>
            <Stop offset={0} stopColor="#000" stopOpacity={0.2} />
            <Stop offset={0.03} stopColor="#000" />
            <Stop offset={0.97} stopColor="#000" />
            <Stop offset={1} stopColor="#000" stopOpacity={0.2} />
          </LinearGradient>
        </Defs>
        <Path d={`${edge}V${height}H${width}Z`} fill={theme.colors.white} />
        {bandOpacities.map((opacity, place) => (
          <Path
            key={opacity}
            d={`${edge}V${place + 1}${bow(0, width, place + 1)}Z`}
            fill={`url(#${fadingBlack})`}
            fillOpacity={opacity}
          />
        ))}
      </Svg>
    </Layout>
  );
}
