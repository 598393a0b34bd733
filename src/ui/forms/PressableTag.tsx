/*
 * Draws one option as a rounded tag, which screen readers meet as a check box or, with
 * `showRadio`, as a radio button. It keeps no choice of its own: the owner says through `active`
 * whether the tag is chosen, and a press hands the option's value back to the owner.
 */
import { tick } from "~/platform/window/haptics";
import { Text, type TextProps } from "../layout/Text";
import { Touchable, type TouchableProps } from "../press/Touchable";
import { theme } from "../theme/colors";
import type { Option } from "./option";
import { RadioMark } from "./RadioSelect";

const { background, border, icon, text } = theme.colors;

type Props<Value> = Option<Value> &
  Pick<TouchableProps, "style"> & {
    active?: boolean;
    /**
     * Greys the text only; border and background still follow `active`.
     */
    disabled?: boolean;
    /** For a list in which only one tag can be chosen. */
    showRadio?: boolean;
    labelStyle?: TextProps["style"];
    /** Also called for an active tag: whether that takes the value away is the screen's choice. */
    onPress(value: Value): void;
  };

export function PressableTag<Value>(props: Props<Value>) {
  const { label, value, active = false, disabled, showRadio, labelStyle, style, onPress } = props;

  function press() {
    tick();
    onPress(value);
  }

  // The caller's `style` comes last and wins over the tag's own. SectionedTagList relies on that
  // to replace the vertical padding of 4 with a fixed height of 28.
  return (
    <Touchable
      role={showRadio ? "radio" : "checkbox"}
      aria-checked={active}
      disabled={disabled}
      activeOpacity={1}
      hitSlop={4}
      onPress={press}
      style={[
        {
          flexDirection: "row",
          alignItems: "center",
          gap: 4,
          maxWidth: "100%",
          paddingVertical: 4,
          paddingHorizontal: 8,
          borderWidth: 1,
          borderRadius: 20,
          borderColor: active ? icon.primary : border.secondary,
          backgroundColor: active ? background.light : background.base,
        },
        style,
      ]}
    >
      {showRadio && <RadioMark isSelected={active} size={20} backgroundColor={background.base} />}
      <Text
        color={disabled ? text.disable : text.primary}
        numberOfLines={1}
        style={[{ flexShrink: 1, includeFontPadding: false }, labelStyle]}
      >
        {label}
      </Text>
    </Touchable>
  );
}
