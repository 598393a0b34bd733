// The ways to answer someone: the likes, which grow around the same nested hearts, and the skip.
import { G, Path, type PathProps, Rect } from "react-native-svg";
import { theme } from "../../theme/colors";
import type { FilledIconProps, IconProps } from "../iconProps";
import { Drawing, pen } from "./Drawing";

/**
 * Shared by the components below as default inks and grounds, read once when the module loads.
 */
const { icon, background, white } = theme.colors;

type Disablable = { disabled?: boolean };
type Tones = { ink: string; pale: string };
type Place = { x: number; y: number; width: number };

/**
 * Replaces both tones of a disabled like, so colours handed in by the caller have no effect while
 * it is disabled.
 */
const grey: Tones = { ink: icon.secondary, pale: background.primaryDisabled };

/** Centred on `x` and `y`, nine tenths as high as wide. */
function Heart({ x, y, width, ...rest }: PathProps & Place) {
  // The path is drawn around the origin, 20 units wide and 18 high, so `width / 20` is its scale:
  // a width of 18 gives 0.9. The scale applies before the move, which keeps `x` and `y` in the
  // units of the box. `rest` comes last, so a `transform` in it would replace the placing.
  return (
    <Path
      d="M-1.1 8.6C-5.6 4.9-10 1.2-10-3.4-10-6.6-7.6-9-4.7-9-2.8-9-1-8 0-6.3 1-8 2.8-9 4.7-9 7.6-9 10-6.6 10-3.4 10 1.2 5.6 4.9 1.1 8.6Q0 9.4-1.1 8.6z"
      transform={`translate(${x} ${y}) scale(${width / 20})`}
      {...rest}
    />
  );
}

/**
 * Painted from back to front around one centre, so the order matters: the full heart last would
 * hide the others. A width of 18 gives hearts of 18, 13.5 and 9.
 */
function NestedHearts({ x, y, width, ink, pale }: Place & Tones) {
  return (
    <>
      <Heart x={x} y={y} width={width} fill={ink} />
      <Heart x={x} y={y} width={width * 0.75} fill={pale} />
      <Heart x={x} y={y} width={width * 0.5} fill={ink} />
    </>
  );
}

/**
 * Both parts of the ring take their tilt from here and must get the same `y`, or they come apart.
 * The turn happens around the origin first, then the move to the middle of the 24 box; the right
 * end comes out higher.
 */
const tiltedAround = (y: number) => `translate(12 ${y}) rotate(-18)`;

/**
 * Two ellipses in one path, where `evenodd` leaves the inner one open. The inner one sits 0.2
 * higher, so the band is 0.9 thick at the top and 1.3 at the bottom.
 */
function RingBehind({ y, color }: { y: number; color: string }) {
  return (
    <Path
      d="M-12.4 0a12.4 4.2 0 1 0 24.8 0 12.4 4.2 0 1 0-24.8 0zM-11-.2a11 3.1 0 1 0 22 0 11 3.1 0 1 0-22 0z"
      transform={tiltedAround(y)}
      fill={color}
      fillRule="evenodd"
    />
  );
}

/**
 * Has to be painted after the hearts, while the other part goes before them; that is what makes
 * the ring seem to pass around.
 */
function RingInFront({ y, color }: { y: number; color: string }) {
  return <Path d="M-8.3 2.5Q-.8 3.7 7.2 2.6-.6 5.7-8.3 2.5z" transform={tiltedAround(y)} fill={color} />;
}

export function SuperLikeIcon({ size = 18, disabled }: Pick<IconProps, "size"> & Disablable) {
  return (
    <Drawing box={[18, 18]} size={size}>
      <NestedHearts x={9} y={9.2} width={18} {...(disabled ? grey : { ink: "#DB4E3B", pale: "#FFEBE7" })} />
    </Drawing>
  );
}

export function HyperLikeIcon({
  size = 24,
  color = "#DB3B56",
  fillColor = "#FFE1E2",
  disabled,
}: FilledIconProps & Disablable) {
  const tones = disabled ? grey : { ink: color, pale: fillColor };
  return (
    <Drawing box={[24, 24]} size={size}>
      <RingBehind y={12.6} color={tones.ink} />
      <NestedHearts x={12} y={12.2} width={19.6} {...tones} />
      <RingInFront y={12.6} color={tones.pale} />
    </Drawing>
  );
}

export function UltraLikeIcon({
  size = 24,
  color = "#DB3B98",
  fillColor = "#FFEBE7",
  disabled,
}: FilledIconProps & Disablable) {
  const tones = disabled ? grey : { ink: color, pale: "#FFDFEC" };
  // One place for the outline and the hearts, so that they stay concentric. The hearts are painted
  // over the inner half of the stroke, and only its outer half shows.
  const heart = { x: 12, y: 14.8, width: 19.6 };
  return (
    <Drawing box={[24, 24]} size={size}>
      <Path
        d="M3.4 11C1.9 8 3.3 5.3 5.3 3.1c0 1.2.5 2 1.4 2.4C7.1 3 9.6 2.7 10.9 0c2.6 1.2 4 2.9 4.2 4.9 1.2-.4 1.9-1.4 2.1-2.7 3 2 4.9 5.4 3.4 8.8z"
        fill={tones.ink}
      />
      <RingBehind y={15.2} color={tones.ink} />
      <Heart {...heart} fill="none" stroke={disabled ? grey.pale : fillColor} strokeWidth={0.8} />
      <NestedHearts {...heart} {...tones} />
      <RingInFront y={15.2} color={tones.pale} />
    </Drawing>
  );
}

export function MessageLikeIcon({ size = 20, color }: IconProps) {
  // With a colour given, envelope and flap both take it and melt into one silhouette, so the seal
  // turns grey to stay visible on it.
  const seal = color ? { ink: "#E5E5E4", pale: color } : { ink: "#DB4E3B", pale: "#FFEBE7" };
  return (
    <Drawing box={[32, 32]} size={size}>
      <Rect x={1.336} y={4} width={29.333} height={23.264} rx={1.8} fill={color || "#CF9E6D"} />
      <Path
        d="M1.336 5.8a1.8 1.8 0 0 1 1.8-1.8h25.733a1.8 1.8 0 0 1 1.8 1.8v1L16 18.5 1.336 6.8z"
        fill={color || "#E3C4A5"}
      />
      <NestedHearts x={16} y={17} width={12} {...seal} />
    </Drawing>
  );
}

/**
 * The hearts set no fill of their own and inherit the group's.
 */
export function ThreeHeartsIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <G fill={color}>
        <Heart x={5.7} y={16.8} width={9.4} />
        <Heart x={12} y={7.4} width={11} />
        <Heart x={18.3} y={16.8} width={9.4} />
      </G>
    </Drawing>
  );
}

export function SkipIcon({ size = 24, color = icon.secondary, fillColor = white }: FilledIconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Path
        d="M12 8.6l5.6-5.6A2.4 2.4 0 0 1 21 6.4L15.4 12l5.6 5.6a2.4 2.4 0 0 1-3.4 3.4L12 15.4 6.4 21A2.4 2.4 0 0 1 3 17.6L8.6 12 3 6.4A2.4 2.4 0 0 1 6.4 3z"
        {...pen(color, 1.5)}
        fill={fillColor}
      />
    </Drawing>
  );
}

export function SkippedUsersIcon({ size = 20, color = "#3E3A39" }: IconProps) {
  return (
    <Drawing box={[19, 19]} size={size}>
      <Path d="M8.2 2.6L1.4 8.5l6.8 5.9v-3.5c4.1-.2 7 1.4 9.4 5.3C17.4 10.3 14.5 6.4 8.2 6z" {...pen(color, 0.9)} />
    </Drawing>
  );
}
