/*
 * Draws underlined text that acts as a link, in one of two builds: a `Text` that takes the press
 * itself, or a `Touchable` around a `Text`. Both share the same look, which loses its underline
 * and colour when disabled.
 */
import type { TextStyle } from "react-native";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";
import { pressByKey } from "./pressByKey";
import { Touchable, type TouchableProps } from "./Touchable";

type Props = {
  text: string;
  color?: string;
  fontSize?: number;
  lineHeight?: number;
  disabled?: boolean;
  onPress?(): void;
  /** The text itself takes the press, so that the link can stand inside a longer text. */
  inline?: boolean;
  /**
   * This and `hitSlop` belong to the `Touchable`, so they do nothing with `inline`.
   */
  touchableOpacityStyleProps?: TouchableProps["style"];
  hitSlop?: TouchableProps["hitSlop"];
};

export function Link(props: Props) {
  const { text, color = theme.colors.text.secondary, fontSize, lineHeight, disabled, onPress } = props;
  const look = { color: disabled ? theme.colors.text.disable : color, fontSize, lineHeight };
  const underline: TextStyle = { textDecorationLine: disabled ? "none" : "underline" };

  // A view inside a text cannot wrap with the words around it, hence no `Touchable` here. Its work
  // is done by hand: the role, the disabled state, and taking `onPress` away while disabled.
  if (props.inline) {
    return (
      <Text
        {...look}
        {...pressByKey("link")}
        role="link"
        aria-disabled={disabled}
        suppressHighlighting
        onPress={disabled ? undefined : onPress}
        style={[underline, { includeFontPadding: false }]}
      >
        {text}
      </Text>
    );
  }
  return (
    <Touchable
      role="link"
      disabled={disabled}
      onPress={onPress}
      hitSlop={props.hitSlop}
      style={props.touchableOpacityStyleProps}
    >
      <Text {...look} style={underline}>
        {text}
      </Text>
    </Touchable>
  );
}
