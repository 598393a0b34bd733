/*
 * Builds pill-shaped buttons on the bare `Button` in two families. `RoundButton` has a fixed
 * height and takes its colours and icon from the caller; `WidePill` grows with its text and is
 * given fixed colours by the primary and secondary pills. The label is drawn here, so each family
 * also chooses its colour while disabled.
 */
import type { ReactNode } from "react";
import { Layout } from "../layout/Layout";
import { Text, type TextProps } from "../layout/Text";
import { theme } from "../theme/colors";
import { Button, type ButtonProps } from "./Button";

const { colors } = theme;

type PillProps = Pick<ButtonProps, "onPress" | "disabled"> & { label: string };

type RoundButtonProps = PillProps &
  Pick<ButtonProps, "backgroundColor" | "borderColor" | "borderWidth" | "style"> & {
    labelBold?: boolean;
    color?: string;
    renderIcon?(): ReactNode;
  };

/** A low pill in the caller's colours, as wide as its container makes it. */
export function RoundButton({
  label,
  labelBold,
  color = colors.white,
  backgroundColor,
  borderColor = backgroundColor,
  borderWidth = 0.5,
  renderIcon,
  ...rest
}: RoundButtonProps) {
  // The border defaults to the background colour and so blends in. With neither given it is
  // "transparent" rather than undefined, because `Button` turns to `disabledBorderColor` only when
  // it has some border colour. Of the height of 36, the padding takes 16 and the default border 1,
  // which leaves 19 for the text's line of 18.
  return (
    <Button
      {...rest}
      width="auto"
      height={36}
      padding="8px 20px"
      borderRadius={20}
      backgroundColor={backgroundColor}
      disabledBackgroundColor={colors.background.base}
      borderWidth={borderWidth}
      borderColor={borderColor ?? "transparent"}
      disabledBorderColor={colors.border.secondary}
    >
      <Layout flexDirection="row" alignItems="center" justifyContent="center">
        {renderIcon?.()}
        <Layout w={4} />
        <Text
          fontSize={14}
          lineHeight={18}
          bold={labelBold}
          color={rest.disabled ? colors.text.disable : color}
          numberOfLines={1}
          style={{ flexShrink: 1, includeFontPadding: false }}
        >
          {label}
        </Text>
      </Layout>
    </Button>
  );
}

type WidePillProps = PillProps & ButtonProps & { color: string; labelStyle?: TextProps["style"] };

/**
 * "auto" has to come through `style`, which outranks `Button`'s default height of 50; a caller's
 * `style` comes later still and may set a height again. `padding` and `borderRadius` follow
 * `rest`, so they cannot be changed by props.
 */
function WidePill({ label, color, labelStyle, style, ...rest }: WidePillProps) {
  return (
    <Button {...rest} padding="10px 20px" borderRadius={20} style={[{ height: "auto" }, style]}>
      <Text fontSize={14} align="center" color={rest.disabled ? colors.text.secondary : color} style={labelStyle}>
        {label}
      </Text>
    </Button>
  );
}

export function RoundPrimaryButton(props: PillProps) {
  return (
    <WidePill
      {...props}
      color={colors.white}
      backgroundColor={colors.background.primary}
      disabledBackgroundColor={colors.background.primaryDisabled}
    />
  );
}

/**
 * Names no background, so `Button`'s defaults apply, both enabled and disabled.
 */
export function RoundSecondaryButton(props: PillProps & Pick<WidePillProps, "style" | "labelStyle">) {
  return (
    <WidePill
      {...props}
      color={colors.text.primary}
      borderWidth={0.5}
      borderColor={colors.border.primary}
      disabledBorderColor={colors.border.secondary}
    />
  );
}

/** The action of a modal card. It cannot be disabled: one that sends holds its own lock. */
export function SubmitButton({ label, onPress }: Omit<PillProps, "disabled">) {
  return <RoundPrimaryButton label={label} onPress={onPress} />;
}
