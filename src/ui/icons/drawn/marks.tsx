/*
 * Draws small status and action marks, each with its own default size and colours and no state.
 * Most pass a coordinate box and a size to `Drawing` and paint their shapes back to front, so a
 * later shape covers an earlier one. Line work takes its stroke from `pen`, and a fill set on the
 * shape itself wins over an inherited one. A few are built from `Layout` boxes or a bare `Svg`
 * instead, and these have to spread `decorative` themselves.
 */
import Svg, { Circle, G, Path, Rect } from "react-native-svg";
import { Layout } from "../../layout/Layout";
import { theme } from "../../theme/colors";
import { decorative, type FilledIconProps, type IconProps } from "../iconProps";
import { CheckIcon } from "../plain";
import { Drawing, pen } from "./Drawing";

const { icon, white } = theme.colors;

/** The figure keeps its 16 points; a larger size only adds room at its right and below. */
export function AlertCircle({ size = 16, color = icon.error }: IconProps) {
  // Without a viewBox the coordinates are plain points. The circle reaches down to about 15.8, so
  // a size such as 12 would cut it off.
  return (
    <Svg {...decorative} width={size} height={size}>
      <Circle cx={8.0013} cy={8.5013} r={7.33333} fill={color} />
      <Rect x={7.16406} y={2.94141} width={1.66667} height={8.88889} rx={0.833333} fill="#fff" />
      <Rect x={7.16406} y={12.3867} width={1.66667} height={1.66667} rx={0.833333} fill="#fff" />
    </Svg>
  );
}

export function CheckCircleIcon({
  size,
  color = white,
  fillColor,
  checkSize,
}: FilledIconProps & { checkSize?: number }) {
  // A size of 0 also becomes 24. The check then gets 14, which `CheckIcon` draws with its thick
  // line. A side of 10 or less leaves no room for the check, so it needs a `checkSize`.
  const side = size || 24;
  return (
    <Layout
      {...decorative}
      w={side}
      h={side}
      borderRadius={side / 2}
      backgroundColor={fillColor || icon.primary}
      alignItems="center"
      justifyContent="center"
    >
      <CheckIcon size={checkSize || side - 10} color={color} />
    </Layout>
  );
}

export function ErrorIcon({ size = 16 }: Pick<IconProps, "size">) {
  return (
    <Drawing box={[16, 16]} size={size}>
      <G {...pen("#DB4E3B", 0.667)}>
        <Circle cx={8} cy={8} r={7} fill="#fff" />
        <Path d="M5.333 5.333l5.334 5.334M10.667 5.333l-5.334 5.334" />
      </G>
    </Drawing>
  );
}

export function WatchIcon({ size = 24, color = icon.active, fillColor = "#fff" }: FilledIconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Circle cx={12} cy={12} r={11} fill={fillColor} stroke={color} />
      <Path d="M12 5.5v7h7" {...pen(color, 1)} />
    </Drawing>
  );
}

/**
 * The side arcs run from 9.5 to 14.5 and bend inwards, which makes the notches. Without a
 * `transform` the ticket lies flat, centred on 12, 12.
 */
function Ticket({ color, transform }: { color: string; transform?: string }) {
  return (
    <G transform={transform}>
      <Path
        d="M3 5h18a2 2 0 0 1 2 2v2.5a2.5 2.5 0 0 0 0 5V17a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2v-2.5a2.5 2.5 0 0 0 0-5V7a2 2 0 0 1 2-2z"
        fill={color}
      />
      <Path d="M15.5 7v10" {...pen("#fff", 1.2)} strokeDasharray="1.6 2.6" />
    </G>
  );
}

export function TicketIcon({ size = 24, color = icon.primary }: IconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Ticket color={color} />
    </Drawing>
  );
}

/**
 * The transform reads from right to left: the ticket's centre goes to the origin, is shrunk and
 * turned there, then moves to 12, 13, the middle of the 24 by 26 box. The height keeps that ratio,
 * so a size of 48 is 52 high.
 */
export function DateTicketIcon({ size = 24 }: IconProps) {
  return (
    <Drawing box={[24, 26]} size={size} height={(size * 26) / 24}>
      <Ticket color="#FFE17D" transform="translate(12 13) rotate(-40) scale(.98) translate(-12 -12)" />
    </Drawing>
  );
}

/**
 * The pencil is drawn upright around the origin with its tip down; the turn of 45 degrees brings
 * the tip to the lower left.
 */
export function EditIcon({ size = 24, color = "#3E3A39" }: IconProps) {
  return (
    <Drawing box={[24, 25]} size={size} height={size + 1}>
      <G {...pen(color, 1.5)} transform="translate(11.5 12.7) rotate(45)">
        <Path d="M-2.4 7.5v-17a2.4 2.4 0 0 1 4.8 0v17L0 12.5zM-2.4 7.5h4.8M-2.4-2.5h4.8M2.4-8h1.6a1.5 1.5 0 0 1 1.5 1.5v6" />
      </G>
    </Drawing>
  );
}

export function EllipseBadgeIcon({
  size = 24,
  fillColor = icon.primary,
  strokeWidth = 1,
}: Omit<FilledIconProps, "color"> & { strokeWidth?: number }) {
  // A stroke lies half outside its circle, so the radius gives up half the stroke: size 24 with a
  // stroke of 1 gives 11.5, and the edge just touches the box.
  const radius = size / 2;
  return (
    <Drawing box={[size, size]} size={size}>
      <Circle
        cx={radius}
        cy={radius}
        r={radius - strokeWidth / 2}
        fill={fillColor}
        stroke={white}
        strokeWidth={strokeWidth}
      />
    </Drawing>
  );
}

/**
 * Always 12 wide and 8 high, two bars of 2 with a gap of 4; the props change nothing.
 */
export function EqualIcon(_: IconProps) {
  const bar = <Layout w={12} h={2} borderRadius={1} backgroundColor="#D9D9D9" />;
  return (
    <Layout {...decorative} w={12} gap={4}>
      {bar}
      {bar}
    </Layout>
  );
}

/**
 * The arrows are drawn for a 24 box. At 0.6 they take 14.4, and the shift of 4.8 centres them;
 * their stroke shrinks along, from 2.3 to 1.38.
 */
export function ExchangeIcon({ size, color }: IconProps) {
  return (
    <Drawing box={[24, 24]} size={size || 24}>
      <Circle cx={12} cy={12} r={11} fill="#CF9E6D" />
      <Path
        d="M3 12a9 9 0 0 1 9-9 9.75 9.75 0 0 1 6.74 2.74L21 8M21 3v5h-5M21 12a9 9 0 0 1-9 9 9.75 9.75 0 0 1-6.74-2.74L3 16M8 16H3v5"
        transform="translate(4.8 4.8) scale(.6)"
        {...pen(color || white, 2.3)}
      />
    </Drawing>
  );
}

/**
 * The height follows the 10 by 11 box, so a size of 20 is 22 high.
 */
export function FullSeatIcon({ size = 10 }: Pick<IconProps, "size">) {
  return (
    <Drawing box={[10, 11]} size={size} height={(size * 11) / 10}>
      <G fill="#DB4E3B">
        <Path d="M6.2 1.7a1.8 1.8 0 1 1 0 3.2 3.2 3.2 0 0 0 0-3.2zM6.5 5.9C8.6 5.6 10 7 10 9.2H7.9a4.3 4.3 0 0 0-1.4-3.3z" />
        <Circle cx={3.6} cy={3.4} r={2.1} />
        <Path d="M0 9.8a3.6 3.6 0 0 1 7.2 0v.2H0z" />
      </G>
    </Drawing>
  );
}

/**
 * The letters are strokes, not text, so they depend on no font.
 */
export function NewBubbleIcon({ size = 24, color = icon.error }: IconProps) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Path
        d="M4 4.5h16a4 4 0 0 1 4 4V13a4 4 0 0 1-4 4H8l-4.5 3.5.5-3.5a4 4 0 0 1-4-4V8.5a4 4 0 0 1 4-4z"
        fill={color}
      />
      <Path
        d="M3.3 13.4V8.1l3.7 5.3V8.1M12.4 8.1h-3v5.3h3M9.4 10.7H12M14.2 8.1l1.5 5.3 1.8-5 1.8 5 1.5-5.3"
        {...pen("#fff", 1.25)}
      />
    </Drawing>
  );
}

export function PlusIcon({ size = 16, color = "#FFF", fillColor = "#CF9E6D" }: FilledIconProps) {
  return (
    <Drawing box={[16, 16]} size={size}>
      <Circle cx={8} cy={8} r={7.333} fill={fillColor} />
      <Path d="M8 4.58v6.84M4.23 8h7.54" {...pen(color, 0.667)} />
    </Drawing>
  );
}

export function RecommendSparkleIcon({ size = 20 }: Pick<IconProps, "size">) {
  // Reaches 1 up and down from the origin, so each scale below is half the height of its star: 7
  // gives one 14 high. Here `size` is the height, and the width is 19 twentieths of it.
  const sparkle = "M0-1Q.16-.16.9 0 .16.16 0 1-.16.16-.9 0-.16-.16 0-1z";
  return (
    <Drawing box={[19, 20]} size={(size * 19) / 20} height={size}>
      <Path d={sparkle} transform="translate(11.8 7) scale(7)" fill="#FFE45D" />
      <Path d={sparkle} transform="translate(4.4 12.6) scale(4.8)" fill="#B07635" />
      <Path d={sparkle} transform="translate(14.5 16.6) scale(3.4)" fill="#F1A46D" />
    </Drawing>
  );
}

export function UpIcon({ size = 15, color = "#3E3A39" }: IconProps) {
  return (
    <Drawing box={[15, 15]} size={size}>
      <Path d="M1.2 10.6l6.3-6.3 6.3 6.3" {...pen(color, 1.1)} />
    </Drawing>
  );
}
