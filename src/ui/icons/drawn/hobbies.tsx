// The hobby categories that the plain icons have no picture for.
import Svg, { Circle, Ellipse, G, Path, Rect } from "react-native-svg";
import { theme } from "../../theme/colors";
import { decorative, type IconProps } from "../iconProps";
import { Drawing, pen } from "./Drawing";

const { icon } = theme.colors;

/**
 * The star is only an outline, while the head and shoulders inside are filled with the same
 * colour.
 */
export function ActorIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[20, 20]} size={size}>
      <Path d="M10 1.2l3.2 4.9 5.7 1.6-3.7 4.6.3 5.9-5.5-2.1-5.5 2.1.3-5.9-3.7-4.6 5.7-1.6z" {...pen(color, 1.25)} />
      <Circle cx={10} cy={8.6} r={1.7} fill={color} />
      <Path d="M7 13.9a3 2.9 0 0 1 6 0z" fill={color} />
    </Drawing>
  );
}

/**
 * The ellipses have no centre of their own and lie on the origin. `rotate` therefore turns each
 * toe in place before `translate` moves it; swapped, the toes would swing away. They mirror each
 * other about 10: 3 and 17, 7.2 and 12.8.
 */
export function AnimalIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[20, 18]} size={size}>
      <G {...pen(color, 1.25)}>
        <Ellipse rx={1.5} ry={2} transform="translate(3 8.2) rotate(-25)" />
        <Ellipse rx={1.6} ry={2.3} transform="translate(7.2 3.7) rotate(-10)" />
        <Ellipse rx={1.6} ry={2.3} transform="translate(12.8 3.7) rotate(10)" />
        <Ellipse rx={1.5} ry={2} transform="translate(17 8.2) rotate(25)" />
        <Path d="M10 8.8c-1.7 0-2.4 1.3-3.2 2.3s-2.1 1.6-2.1 3.2c0 1.4 1 2.3 2.3 2.3 1.2 0 1.9-.6 3-.6s1.8.6 3 .6c1.3 0 2.3-.9 2.3-2.3 0-1.6-1.3-2.2-2.1-3.2S11.7 8.8 10 8.8z" />
      </G>
    </Drawing>
  );
}

/**
 * The brush overrides the pen's width with 1.5. Its tip and the dabs of paint stand in a second
 * group, because the pen's empty fill would leave them invisible.
 */
export function ArtIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[19, 19]} size={size}>
      <G {...pen(color, 1.2)}>
        <Path d="M12.8 2.6A7.8 7.8 0 1 0 9.2 17.3c1.3 0 1.8-1 1.3-2-.5-1.1.1-2.1 1.3-2.1h1.9c2 0 3.3-1.4 3.3-3.5 0-.8-.1-1.5-.3-2.2" />
        <Path d="M17.5 1.8l-5.2 6" strokeWidth={1.5} />
      </G>
      <G fill={color}>
        <Path d="M12.3 8.7c.5 1.9-1.6 3.1-4 2.6 1-.8.6-2 1.4-2.9.8-.8 2-.6 2.6.3z" />
        <Circle cx={9.2} cy={4.9} r={1} />
        <Circle cx={5.8} cy={6.4} r={1} />
        <Circle cx={4.6} cy={9.9} r={1} />
        <Circle cx={6.2} cy={13.2} r={1} />
      </G>
    </Drawing>
  );
}

/**
 * A single open line runs from the hook round the hanger and back to the neck at (10, 7.2).
 * Closing it with `z` would add a stroke up to the tip of the hook.
 */
export function FashionIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[20, 16]} size={size}>
      <Path
        d="M7.9 3.4a2.1 2.1 0 1 1 3.1 1.85c-.6.35-1 .8-1 1.55v.4l8.1 5.1a1.2 1.2 0 0 1-.65 2.2H2.55a1.2 1.2 0 0 1-.65-2.2L10 7.2"
        {...pen(color, 1.25)}
      />
    </Drawing>
  );
}

/** The figure keeps its 20 points, whatever the size of its frame. */
export function LifeStyleIcon({ size = 24, color = "#3E3A39" }: IconProps) {
  // Without a `viewBox` a unit is a point counted from the upper left: a frame of 24 leaves space
  // on the right and below, and one under 19 cuts the figure. `color` reaches the heart and the
  // bolt, while the phone keeps its dark line.
  return (
    <Svg {...decorative} width={size} height={size}>
      <Path d="M10.7 10.7L8 14.6h1.7l-.4 2.7 2.7-3.9h-1.7z" fill={color} />
      <Path
        d="M4.3 12.3C2.6 10.6 1.2 8.9 1.2 6.4A4.7 4.7 0 0 1 10 4a4.7 4.7 0 0 1 8.8 2.4c0 2.5-1.4 4.2-3.1 5.9"
        {...pen(color, 1.25)}
      />
      <G {...pen("#3E3A39", 1.2)}>
        <Rect x={6.6} y={9.3} width={6.8} height={9.4} rx={1.4} />
        <Path d="M9 8.2h2" />
      </G>
    </Svg>
  );
}

/**
 * The circle shares its middle with its neighbours: 5.7 down like the square beside it, 14.8
 * across like the one below.
 */
export function MoreIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[20, 21]} size={size}>
      <G {...pen(color, 1.3)}>
        <Rect x={2} y={2.5} width={6.4} height={6.4} rx={1.5} />
        <Circle cx={14.8} cy={5.7} r={3.4} />
        <Rect x={2} y={12.1} width={6.4} height={6.4} rx={1.5} />
        <Rect x={11.6} y={12.1} width={6.4} height={6.4} rx={1.5} />
      </G>
    </Drawing>
  );
}

/**
 * The short lines at 5.7, 10 and 14.3 cut the frame's 17.2 units into four equal parts of 4.3,
 * along both strips.
 */
export function MovieIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[20, 21]} size={size}>
      <G {...pen(color, 1.3)}>
        <Rect x={1.4} y={2.3} width={17.2} height={16.4} rx={2} />
        <Path d="M1.4 5.7h17.2M5.7 2.3v3.4M10 2.3v3.4M14.3 2.3v3.4M1.4 15.3h17.2M5.7 15.3v3.4M10 15.3v3.4M14.3 15.3v3.4" />
        <Path d="M8.4 8.3l3.9 2.2-3.9 2.2z" />
      </G>
    </Drawing>
  );
}

/**
 * The wide box is fitted by its width: at 24 the shoe is about 14 high, with some 5 points blank
 * above and below.
 */
export function SportIcon({ size = 24, color = icon.active }: IconProps) {
  return (
    <Drawing box={[19, 11]} size={size}>
      <G {...pen(color, 1.15)}>
        <Path d="M1.7 1.6C2.9 3.4 5.9 3.5 7 .7c2 2.3 4.4 4 8.4 4.9 1.9.4 3 1.3 3 2.5 0 1.4-1.7 2.3-4.2 2.3H2c-.9 0-1.4-.6-1.4-1.4 0-2.7.2-5.2 1.1-7.4z" />
        <Path d="M.7 7.6c4.3 0 9.3 1.3 17.4-.4M9.2 2.9L8 4.4M11.7 4.4l-1.1 1.4" />
      </G>
    </Drawing>
  );
}
