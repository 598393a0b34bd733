import Svg, { Circle, Path, Rect } from "react-native-svg";
import { Layout } from "../../layout/Layout";
import { theme } from "../../theme/colors";
import { decorative, type FilledIconProps, type IconProps } from "../iconProps";
import { CheckIcon } from "../plain";

/** The figure keeps its 16 points; a larger size only adds room at its right and below. */
export function AlertCircle({ size = 16, color = theme.colors.icon.error }: IconProps) {
  return (
    <Svg {...decorative} width={size} height={size}>
      <Circle cx={8.0013} cy={8.5013} r={7.33333} fill={color} />
      <Rect x={7.16406} y={2.94141} width={1.66667} height={8.88889} rx={0.833333} fill="#fff" />
      <Rect x={7.16406} y={12.3867} width={1.66667} height={1.66667} rx={0.833333} fill="#fff" />
    </Svg>
  );
}

export function CheckCircleIcon({ size, color, fillColor, checkSize }: FilledIconProps & { checkSize?: number }) {
  const side = size || 24;
  return (
    <Layout
      {...decorative}
      w={side}
      h={side}
      borderRadius={side / 2}
      backgroundColor={fillColor || theme.colors.icon.primary}
      alignItems="center"
      justifyContent="center"
    >
      <CheckIcon size={checkSize || side - 10} color={color} />
    </Layout>
  );
}

export function ErrorIcon({ size = 16 }: Pick<IconProps, "size">) {
  const ink = { stroke: "#DB4E3B", strokeWidth: 0.667 };
  return (
    <Svg {...decorative} width={size} height={size} viewBox="0 0 16 16">
      <Circle cx={8} cy={8} r={7} fill="#fff" {...ink} />
      <Path d="M5.333 5.333l5.334 5.334M10.667 5.333l-5.334 5.334" strokeLinecap="round" {...ink} />
    </Svg>
  );
}

export function WatchIcon({ size = 24, color = theme.colors.icon.active, fillColor = "#fff" }: FilledIconProps) {
  return (
    <Svg {...decorative} width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11} fill={fillColor} stroke={color} />
      <Path d="M12 5.5v7h7" fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

export function TicketIcon({ size = 24, color = theme.colors.icon.primary }: IconProps) {
  return (
    <Svg {...decorative} width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M3 5h18a2 2 0 0 1 2 2v2.5a2.5 2.5 0 0 0 0 5V17a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2v-2.5a2.5 2.5 0 0 0 0-5V7a2 2 0 0 1 2-2z"
        fill={color}
      />
      <Path d="M15.5 7v10" stroke="#fff" strokeWidth={1.2} strokeLinecap="round" strokeDasharray="1.6 2.6" />
    </Svg>
  );
}
