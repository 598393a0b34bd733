/*
 * Draws a round header button whose icon and spoken name come from one table, looked up by `icon`.
 * `isActive` shows in three ways at once: the icon's colour, the filled circle and the words read
 * aloud.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { FilterIcon, SortIcon } from "../icons/plain";
import { theme } from "../theme/colors";
import { Touchable, type TouchableProps } from "./Touchable";

const { colors } = theme;

/**
 * A new entry here widens the `icon` prop by itself, as its type is taken from these keys.
 */
const kinds = { filter: { Icon: FilterIcon, name: "絞り込み" }, sort: { Icon: SortIcon, name: "並び替え" } };

type Props = Pick<TouchableProps, "style" | "testID"> & {
  icon: keyof typeof kinds;
  /** Something other than the default is set. */
  isActive: boolean;
  iconSize?: number;
  activeColor?: string;
  onPress(): void;
  /** Drawn over the circle, such as a dot. */
  children?: ReactNode;
};

/** The filter or sort button of a header. */
export function RoundHeaderButton(props: Props) {
  const { icon, isActive, iconSize = 22, activeColor = colors.primaryHard, style, children, ...rest } = props;
  const { Icon, name } = kinds[icon];
  // The touch area is 32 + 2 × 8 = 48 each way. `children` need an absolute position, or they
  // would share the centred column and push the icon aside.
  return (
    <Touchable
      {...rest}
      aria-label={isActive ? `${name} 設定中` : name}
      hitSlop={8}
      style={[styles.circle, isActive && styles.filled, style]}
    >
      <Icon size={iconSize} color={isActive ? activeColor : colors.icon.active} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: "center", justifyContent: "center" },
  filled: { backgroundColor: colors.background.light },
});
