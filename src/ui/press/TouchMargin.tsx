import type { ReactNode } from "react";
import type { PressableProps } from "react-native";

/** On the phone `hitSlop` widens the touch area by itself. */
export function TouchMargin(_props: Pick<PressableProps, "hitSlop">): ReactNode {
  return null;
}
