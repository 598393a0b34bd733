import type { ViewStyle } from "react-native";

/** For a view from whose edge something slides in. */
export const clipped: ViewStyle = { overflow: "hidden" };
