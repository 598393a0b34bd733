import type { ReactNode } from "react";
import { Pressable, type PressableProps, type ViewProps } from "react-native";
import { pressByKey } from "./pressByKey";
import { TouchMargin } from "./TouchMargin";

export type TouchableProps = Omit<PressableProps, "children" | "style"> & {
  children?: ReactNode;
  style?: ViewProps["style"];
  activeOpacity?: number;
};

// Screen readers and the Tab key go straight to the controls inside.
const passedOver = { accessible: false, tabIndex: -1 } as const;

/**
 * What everything that is pressed is made of.
 * In the browser a button must not stand in another: give the outer one the role "none".
 */
export function Touchable({ children, style, activeOpacity = 0.7, role = "button", ...rest }: TouchableProps) {
  return (
    <Pressable
      {...(role === "none" && passedOver)}
      {...pressByKey(role)}
      {...rest}
      role={role}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      <TouchMargin hitSlop={rest.hitSlop} />
      {children}
    </Pressable>
  );
}
