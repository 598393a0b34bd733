import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from "react-native";
import { theme } from "../theme/colors";
import { brokenByPhrase, inWholePhrases } from "./fitting/brokenByPhrase";

export type TextProps = NativeTextProps &
  Pick<TextStyle, "color" | "fontSize" | "fontWeight" | "lineHeight" | "letterSpacing"> & {
    bold?: boolean;
    align?: TextStyle["textAlign"];
  };

/**
 * Inside another `Text` it starts again at the default size and colour.
 * In a row it needs `flexShrink: 1`, or on Android it runs out of the row.
 */
export function Text({
  color,
  fontSize,
  bold,
  fontWeight,
  align,
  lineHeight,
  letterSpacing,
  style,
  children,
  ...rest
}: TextProps) {
  const look: TextStyle = {
    color: color ?? theme.colors.text.primary,
    fontSize: fontSize ?? 16,
    fontWeight: fontWeight || (bold ? "bold" : undefined),
    textAlign: align,
    lineHeight: lineHeight || undefined,
    letterSpacing: letterSpacing || undefined,
  };
  const isByPhrase = [style].flat(2).includes(brokenByPhrase);
  const content = isByPhrase ? inWholePhrases(children) : { children };
  return (
    <NativeText textBreakStrategy={isByPhrase ? "balanced" : undefined} {...content} {...rest} style={[look, style]} />
  );
}

export function SmallGrayText({ style, ...rest }: NativeTextProps) {
  return <NativeText {...rest} style={[{ color: theme.colors.baseText }, style]} />;
}
