/*
 * Draws the small marks of the photo slots and profile editing as vector pictures. Coordinates
 * refer to the fixed `box`, so `size` scales a mark without touching its paths.
 */
import { Circle, Path } from "react-native-svg";
import { Drawing, pen } from "~/ui/icons/drawn/Drawing";
import { theme } from "~/ui/theme/colors";

const { icon, white } = theme.colors;

/**
 * Both strokes run from 9.5 to 22.5, which centres them on 16.
 */
export function Plus({ size = 32 }: { size?: number }) {
  return (
    <Drawing box={[32, 32]} size={size}>
      <Circle cx={16} cy={16} r={16} fill={white} />
      <Path d="M16 9.5v13M9.5 16h13" {...pen(icon.active, 1.6)} />
    </Drawing>
  );
}

/**
 * Radius 11 leaves a margin of one unit inside the box.
 */
export function RemoveIcon({ size = 24 }: { size?: number }) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Circle cx={12} cy={12} r={11} fill={icon.secondary} />
      <Path d="M8.2 8.2l7.6 7.6M15.8 8.2l-7.6 7.6" {...pen(white, 1.6)} />
    </Drawing>
  );
}

export function ProfileEditIcon() {
  return (
    <Drawing box={[24, 24]} size={24}>
      <Circle cx={12} cy={12} r={12} fill={white} />
      <Path d="M7 17l.8-3.4 6.6-6.6a1.84 1.84 0 0 1 2.6 2.6l-6.6 6.6zM13.2 8.2l2.6 2.6" {...pen(icon.primary, 1.3)} />
    </Drawing>
  );
}
