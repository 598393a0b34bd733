import type { ReactNode } from "react";
import { Pressable, type PressableProps, type ViewProps } from "react-native";
import { TouchMargin } from "./TouchMargin";

export type TouchableProps = Omit<PressableProps, "children" | "style"> & {
  children?: ReactNode;
  style?: ViewProps["style"];
  activeOpacity?: number;
};

/**
 * What everything that is pressed is made of.
 * In the browser a button must not stand in another: give the outer one the role "none".
 */
export function Touchable({ children, style, activeOpacity = 0.7, role = "button", ...rest }: TouchableProps) {
  return (
    <Pressable {...rest} role={role} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}>
      <TouchMargin hitSlop={rest.hitSlop} />
      {children}
    </Pressable>
  );
}
