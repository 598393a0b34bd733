import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

/** `size` sets the padding and the corner radius; the text sets the width and the height. */
type Shape = { size?: number; px?: number; py?: number };
type Look = Shape & { fontSize?: number; color?: string; backgroundColor?: string; fontFamily?: string };

/** Shows a zero too: whoever has nothing to count leaves the badge out. */
export function Badge({ count, ...look }: Look & { count: number }) {
  return <Pill {...look} text={count >= 100 ? "99+" : String(count)} spoken={`未読${count}件`} />;
}

export function BadgeNotify(shape: Shape) {
  return <Pill {...shape} text="!" fontSize={10} backgroundColor={theme.colors.background.primary} />;
}

function Pill({
  text,
  spoken,
  size = 20,
  px,
  py,
  fontSize = 12,
  color = theme.colors.white,
  backgroundColor = theme.colors.icon.primary,
  fontFamily,
}: Look & { text: string; spoken?: string }) {
  return (
    <Layout
      px={px ?? size * 0.4}
      py={py ?? size * 0.2}
      borderRadius={size}
      backgroundColor={backgroundColor}
      alignItems="center"
      justifyContent="center"
    >
      <Text
        fontSize={fontSize}
        // The line of a Japanese font is so tall that a single digit would stand in an upright oval.
        lineHeight={Math.ceil(fontSize * 1.2)}
        fontWeight="600"
        color={color}
        numberOfLines={1}
        aria-label={spoken}
        style={{ fontFamily, includeFontPadding: false }}
      >
        {text}
      </Text>
    </Layout>
  );
}
