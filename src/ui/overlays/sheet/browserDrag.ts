// What a sheet's drag has to settle with the browser. On the phone the gestures see to it by themselves.
import type { ViewStyle } from "react-native";

/** For scrolling content while it is at its top: leaves a downward drag to the sheet. */
export const atTopStyle: ViewStyle = {};
