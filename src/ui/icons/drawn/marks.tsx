import Svg, { Circle, Path } from "react-native-svg";
import { theme } from "../../theme/colors";
import { decorative, type FilledIconProps, type IconProps } from "../iconProps";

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
