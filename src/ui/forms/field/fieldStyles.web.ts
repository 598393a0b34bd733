import type { TextStyle } from "react-native";

type FieldStyles = typeof import("./fieldStyles");

// These are styles of the browser's own, which the toolkit's types do not know.
const browserStyle = (style: object) => style as TextStyle;

// The browser frames a focused field in black, keeps it 20 characters wide, and does not let it grow.
export const bareFieldStyle: FieldStyles["bareFieldStyle"] = ({ multiline, numberOfLines }) =>
  browserStyle({ outlineStyle: "none", minWidth: 0, fieldSizing: multiline && !numberOfLines ? "content" : "fixed" });

// With its text out of reach, a tap on any cell puts the caret after the last digit.
export const unseenFieldStyle: FieldStyles["unseenFieldStyle"] = browserStyle({
  outlineStyle: "none",
  textIndent: -1000,
});

// Left alone, a select box is a small grey thing. The border keeps its arrow away from the edge.
export const selectorStyle: FieldStyles["selectorStyle"] = browserStyle({
  height: 54,
  paddingHorizontal: 16,
  borderWidth: 0,
  borderRightWidth: 16,
  borderColor: "transparent",
  borderRadius: 8,
  backgroundColor: "transparent",
  fontFamily: "System",
  fontSize: 16,
  cursor: "pointer",
});

export const restingRowFieldStyle: FieldStyles["restingRowFieldStyle"] = {};
