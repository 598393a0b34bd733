import type { TextInputProps, TextStyle, ViewStyle } from "react-native";

/** Takes away what the platform adds to a text field: on Android, a padding and the centring of several lines. */
export const bareFieldStyle = ({ multiline }: TextInputProps): TextStyle => ({
  padding: 0,
  textAlignVertical: multiline ? "top" : "center",
});

/** For the unseen field that lies over the code cells. */
export const unseenFieldStyle: TextStyle = {};

export const selectorStyle: TextStyle = {};

/** Around a field without the focus. On Android a right-aligned or long one would keep a drag, and nothing scroll. */
export const restingRowFieldStyle: ViewStyle = { pointerEvents: "none" };
