/*
 * Draws the pickup tab's icon as a vector, with outlines in the given colour, which the tab bar
 * sets to its current tint, over a white fill.
 */
import Svg, { G, Path, Rect } from "react-native-svg";
import { decorative } from "~/ui/icons/iconProps";
import { theme } from "~/ui/theme/colors";

/** A hand that points up, above its cuff. */
export function PickupIcon({ color = theme.colors.icon.secondary }: { color?: string }) {
  // Fill and stroke sit on the group and are inherited by its shapes. The cuff ends at 18.5 + 3.75
  // = 22.25, which leaves room for its outline within 24.
  return (
    <Svg {...decorative} width={24} height={24} viewBox="0 0 24 24">
      <G fill={theme.colors.white} stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M9.5 18.5c-1.6-1.3-3.4-3.7-4.7-5.8a1.5 1.5 0 0 1 2.3-1.9L8.7 12.4V3.4a1.6 1.6 0 0 1 3.2 0V8.5a1.3 1.3 0 0 1 2.6 0v.7a1.3 1.3 0 0 1 2.6 0v.8a1.25 1.25 0 0 1 2.5 0v3.5c0 2-.7 3.7-1.9 5z" />
        <Path d="M11.9 8.5V11M14.5 9.2V11.3M17.1 10v1.6" />
        <Rect x={8} y={18.5} width={11.2} height={3.75} rx={1.5} />
      </G>
    </Svg>
  );
}
