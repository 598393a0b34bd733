/*
 * Draws a tinted notice row with an optional picture, title and text, and a pill-shaped button at
 * its end. `AlertBoxWithButton` keeps the props of the box and the texts and spreads the rest into
 * `Pill`, which also gets the font size of the text. Colour and shadow come from one table keyed
 * by `type`; the caller's `style` follows it and so wins.
 */
import type { ReactNode } from "react";
import type { TextStyle, ViewProps, ViewStyle } from "react-native";
import { RightIcon } from "../icons/plain";
import { brokenByPhrase } from "../layout/fitting/brokenByPhrase";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Image, type PictureSource } from "../pictures/Image";
import { Button } from "../press/Button";
import { theme } from "../theme/colors";

const { background, border, icon } = theme.colors;

/**
 * `satisfies` checks each entry as a style but keeps the keys literal, so `AlertBoxType` is the
 * union of these names and a new look needs only an entry here.
 */
const looks = {
  info: { backgroundColor: background.light, boxShadow: "0px 1px 3px rgba(166, 157, 148, 0.4)" },
  infoWithoutShadow: { backgroundColor: background.light },
  error: { backgroundColor: background.error },
  errorWithShadow: { backgroundColor: background.error, boxShadow: "0px 3px 6px rgba(166, 157, 148, 0.4)" },
  warn: { backgroundColor: background.warn },
  inactive: { backgroundColor: background.secondary },
} satisfies Record<string, ViewStyle>;

type AlertBoxType = keyof typeof looks;

type BoxProps = { type?: AlertBoxType; style?: ViewProps["style"] };

/** A row: a text in it needs `flex: 1`. */
export function AlertBoxContainer({ type = "info", style, children }: BoxProps & { children?: ReactNode }) {
  return (
    <Layout flexDirection="row" alignItems="center" px={20} py={8} borderRadius={4} style={[looks[type], style]}>
      {children}
    </Layout>
  );
}

type PillProps = {
  buttonLabel: string;
  /** Adds a chevron to the button. */
  buttonIcon?: boolean;
  buttonBorderColor?: string;
  /**
   * Follows the minimum width in the style list, so it can override it.
   */
  buttonStyle?: ViewProps["style"];
  onPress?(): void;
};

type Props = BoxProps &
  PillProps & {
    imageSource?: PictureSource;
    title?: string;
    text?: string;
    /** Drawn in place of `text`. */
    renderText?: ReactNode;
    /**
     * Sizes `text` and the button's label; the title stays at 14, and `renderText` is not touched
     * by it.
     */
    fontSize?: number;
    fontWeight?: TextStyle["fontWeight"];
  };

export function AlertBoxWithButton(props: Props) {
  // `type` may stay undefined here, and then the container's default applies. Whatever is not
  // named lands in `pill`, so a new prop meant for the box or the texts has to be named too.
  const { type, style, imageSource, title, text, renderText, fontSize = 12, fontWeight = "300", ...pill } = props;
  return (
    <AlertBoxContainer type={type} style={style}>
      <Layout flex={1} flexDirection="row" alignItems="center" gap={10}>
        {!!imageSource && <Image source={imageSource} width={36} height={36} />}
        <Layout flex={1}>
          {!!title && (
            <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
              {title}
            </Text>
          )}
          {renderText ||
            (!!text && (
              <Text fontSize={fontSize} lineHeight={18} fontWeight={fontWeight} style={brokenByPhrase}>
                {text}
              </Text>
            ))}
        </Layout>
        <Pill {...pill} fontSize={fontSize} />
      </Layout>
    </AlertBoxContainer>
  );
}

/**
 * With `buttonIcon` the row has three items, an empty one first, so that `space-evenly` keeps the
 * label near the middle. The chevron is 2 smaller than the letters: 10 for a font size of 12.
 */
function Pill(props: PillProps & { fontSize: number }) {
  const { buttonLabel, buttonIcon, buttonBorderColor = border.primary, buttonStyle, fontSize, onPress } = props;
  // The pill is 28 high, and a `hitSlop` of 8 asks for a touch area of 28 + 2 * 8 = 44.
  return (
    <Button
      width="auto"
      height={28}
      borderRadius={20}
      borderWidth={0.5}
      borderColor={buttonBorderColor}
      hitSlop={8}
      onPress={onPress}
      // A label of more than two characters widens the pill instead of being cut.
      style={[{ minWidth: buttonIcon ? 64 : 48 }, buttonStyle]}
    >
      <Layout px={8} flexDirection="row" alignItems="center" justifyContent="space-evenly">
        {buttonIcon && <Layout />}
        <Text fontSize={fontSize} align="center" numberOfLines={1} style={{ includeFontPadding: false }}>
          {buttonLabel}
        </Text>
        {buttonIcon && <RightIcon size={fontSize - 2} color={icon.active} />}
      </Layout>
    </Button>
  );
}
