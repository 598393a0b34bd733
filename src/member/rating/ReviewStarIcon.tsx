/*
 * Draws one star of the rating row, in the primary color when active and in gray otherwise.
 */
import Svg, { Path } from "react-native-svg";
import { decorative } from "~/ui/icons/iconProps";
import { theme } from "~/ui/theme/colors";

export function ReviewStarIcon({ isActive }: { isActive: boolean }) {
  // Fill and stroke share it, so the stroke enlarges the star instead of outlining it.
  const color = isActive ? theme.colors.primary : theme.colors.gray;
  return (
    <Svg width={36} height={36} viewBox="0 0 36 36" {...decorative}>
      {/* The stroke rounds the points. */}
      <Path
        d="M18 2.3l5.4 9.9 11.1 2.1-7.8 8.2 1.5 11.2-10.2-4.9-10.2 4.9 1.5-11.2-7.8-8.2 11.1-2.1z"
        fill={color}
        stroke={color}
        strokeWidth={3}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
