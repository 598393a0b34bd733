/*
 * Builds rectangular and circular buttons in layers: the labelled ones set colours on
 * `PrimaryButton`, which, like `CircleButton`, hands a finished look to the bare `Button`, and
 * that draws a `Touchable`. `disabled` travels down the whole chain, since each layer picks its
 * own colours by it and the `Touchable` at the end stops the presses.
 */
import type { ViewStyle } from "react-native";
import { type Length, toDimension, toPadding } from "../layout/length";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";
import { Touchable, type TouchableProps } from "./Touchable";

const { colors } = theme;

export type ButtonProps = TouchableProps & {
  width?: Length;
  height?: number;
  backgroundColor?: string;
  disabledBackgroundColor?: string;
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: string;
  disabledBorderColor?: string;
  /** One to four lengths, such as "8px 20px". */
  padding?: string;
};

/** The bare frame. Like all buttons it has no loading state: whoever waits disables it. */
export function Button({
  width = "100%",
  height = 50,
  backgroundColor = colors.base,
  disabledBackgroundColor = colors.background.disabled,
  borderRadius = 2,
  borderWidth,
  borderColor,
  disabledBorderColor = colors.gray,
  padding,
  style,
  ...rest
}: ButtonProps) {
  // The disabled border colour steps in only where a border colour was given; without one,
  // `borderColor` stays undefined in both states.
  const look: ViewStyle = {
    width: toDimension(width),
    height,
    justifyContent: "center",
    backgroundColor: rest.disabled ? disabledBackgroundColor : backgroundColor,
    borderRadius,
    borderWidth,
    borderColor: borderColor && rest.disabled ? disabledBorderColor : borderColor,
  };
  // Later styles win: the caller's `style` beats the padding, and that beats `look`. `!!` turns an
  // empty string into false, which a style list skips.
  return <Touchable {...rest} style={[look, !!padding && toPadding(padding), style]} />;
}

type LabelledProps = Pick<ButtonProps, "disabled" | "onPress" | "testID"> & { buttonLabel?: string };

type PrimaryButtonProps = LabelledProps &
  Pick<ButtonProps, "children" | "height" | "padding" | "borderRadius"> &
  Pick<ButtonProps, "backgroundColor" | "disabledBackgroundColor" | "borderColor" | "disabledBorderColor"> & {
    color?: string;
    disabledColor?: string;
  };

/**
 * `children` replace the label altogether, and then `color` and `disabledColor` have no effect. An
 * empty `buttonLabel` falls back to "次へ" just as a missing one does. While disabled the border is
 * 0 wide, so `disabledBorderColor` never shows here.
 */
export function PrimaryButton({
  children,
  buttonLabel,
  color = colors.white,
  disabledColor = colors.text.disable,
  backgroundColor = colors.background.primary,
  disabledBackgroundColor = colors.background.primaryDisabled,
  borderColor = colors.primary,
  ...rest
}: PrimaryButtonProps) {
  return (
    <Button
      {...rest}
      backgroundColor={backgroundColor}
      disabledBackgroundColor={disabledBackgroundColor}
      borderColor={borderColor}
      borderWidth={rest.disabled ? 0 : 1}
    >
      {children || (
        <Text
          bold
          align="center"
          numberOfLines={1}
          color={rest.disabled ? disabledColor : color}
          style={{ marginHorizontal: 4 }}
        >
          {buttonLabel || "次へ"}
        </Text>
      )}
    </Button>
  );
}

/**
 * Both backgrounds are the same, so a disabled one is told by its paler label colour and the
 * missing border.
 */
export function SecondaryButton(props: LabelledProps) {
  return (
    <PrimaryButton
      {...props}
      color={colors.text.primary}
      backgroundColor={colors.background.base}
      disabledBackgroundColor={colors.background.base}
      borderColor={colors.border.primary}
    />
  );
}

/**
 * Passes no disabled background, so while disabled it takes `PrimaryButton`'s `primaryDisabled`,
 * whatever `backgroundColor` the caller chose.
 */
export function TertiaryButton({
  backgroundColor = colors.background.light,
  ...rest
}: LabelledProps & { backgroundColor?: string }) {
  return (
    <PrimaryButton {...rest} color={colors.text.primary} backgroundColor={backgroundColor} borderColor="transparent" />
  );
}

/**
 * `padding` is a number here and goes into the style, past `Button`'s own `padding`, which is a
 * string of lengths.
 */
type CircleButtonProps = Omit<ButtonProps, "width" | "height" | "borderRadius" | "padding"> & {
  size?: number;
  padding?: number;
};

/** Holds an icon and no text, so give it an `accessibilityLabel`. */
export function CircleButton({
  size = 50,
  padding = 0,
  backgroundColor = "rgba(0, 0, 0, 0.5)",
  disabledBackgroundColor = colors.disabled,
  style,
  ...rest
}: CircleButtonProps) {
  // A radius as large as the side is more than the half that a circle needs, so it stays round at
  // any `size`.
  return (
    <Button
      {...rest}
      width={size}
      height={size}
      borderRadius={size}
      backgroundColor={backgroundColor}
      disabledBackgroundColor={disabledBackgroundColor}
      style={[{ alignItems: "center", padding }, style]}
    />
  );
}
