/*
 * Draws the Markdown text of a news item as native elements. `MarkdownBody` gives the text to
 * `useMarkdown` with a tokenizer that suits Japanese, a renderer that replaces the package's
 * headings, links, pictures and code blocks, and a fixed set of styles. Links and linked pictures
 * go through `follow`, which picks the way an address is opened. The result is a list of elements,
 * which is why the renderer's methods give their outermost element a key.
 */
import { type ReactNode, useState } from "react";
import { Linking, Text as NativeText, type TextStyle } from "react-native";
import { type MarkedStyles, Renderer, useMarkdown } from "react-native-marked";
import { openURL } from "~/core/links/openURL";
import { isForThePhone } from "~/platform/outside/webPageRule";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { useLayout } from "~/ui/layout/useLayout";
import { copyAndTell } from "~/ui/overlays/copyAndTell";
import { AutoHeightImage } from "~/ui/pictures/AutoHeightImage";
import { pressByKey } from "~/ui/press/pressByKey";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { NewsTokenizer } from "./NewsTokenizer";

const { colors } = theme;

/**
 * Addresses meant for the phone go to the system, the others to the app's own `openURL`. A
 * rejection from either is dropped here, so the press handlers need no error handling.
 */
function follow(address: string) {
  // The phone may have no app for it.
  (isForThePhone(address) ? Linking.openURL(address) : openURL(address)).catch(() => {});
}

/** The package's own renderer hands every link to the system unchecked. */
class NewsRenderer extends Renderer {
  override heading(text: string | ReactNode[], style?: TextStyle) {
    return (
      <NativeText key={this.getKey()} role="heading" selectable style={style}>
        {text}
      </NativeText>
    );
  }

  /**
   * `href` is kept from the system until the press, when `follow` decides; the text itself stays a
   * nested native text, so a link can flow within its line.
   */
  override link(children: string | ReactNode[], href: string, style?: TextStyle) {
    return (
      <NativeText key={this.getKey()} {...pressByKey("link")} role="link" onPress={() => follow(href)} style={style}>
        {children}
      </NativeText>
    );
  }

  // The package's picture measures itself again at every draw, without end.
  override image(uri: string, alt?: string) {
    return <BodyPicture key={this.getKey()} uri={uri} alt={alt} />;
  }

  /**
   * Only the touchable needs the key, as the picture is its single child.
   */
  override linkImage(href: string, uri: string, alt?: string) {
    return (
      <Touchable key={this.getKey()} role="link" onPress={() => follow(href)}>
        <BodyPicture uri={uri} alt={alt} />
      </Touchable>
    );
  }

  /**
   * Drops one closing line break, which would otherwise show as an empty last line and be copied
   * too: "a\nb\n" becomes "a\nb", while further breaks before it stay.
   */
  override code(text: string) {
    return <CodeBlock key={this.getKey()} code={text.replace(/\n$/, "")} />;
  }
}

/**
 * The wrapper fills the available width and reports it, and the measured width is what the picture
 * is sized by. Measuring the wrapper lets the same picture fit wherever the body places it.
 */
function BodyPicture({ uri, alt }: { uri: string; alt?: string }) {
  const { width, onLayout } = useLayout();
  return (
    <Layout w="100%" onLayout={onLayout}>
      <AutoHeightImage source={{ uri }} width={width} accessibilityLabel={alt} />
    </Layout>
  );
}

const copyPill = {
  position: "absolute",
  top: 8,
  right: 4,
  paddingHorizontal: 10,
  paddingVertical: 3,
  borderRadius: 20,
  borderWidth: 0.5,
  borderColor: colors.border.active,
  backgroundColor: colors.white,
} as const;

/**
 * The wide right padding keeps the code from running under the copy pill, which lies over the box
 * by absolute position. The pill copies the same string that is shown.
 */
function CodeBlock({ code }: { code: string }) {
  return (
    <Layout my={8} p={12} pr={68} borderRadius={4} backgroundColor={colors.background.secondary}>
      <Text selectable fontSize={14} lineHeight={21} style={{ fontFamily: "monospace" }}>
        {code}
      </Text>
      <Touchable hitSlop={8} style={copyPill} onPress={() => copyAndTell(code)}>
        <Text fontSize={12}>コピー</Text>
      </Touchable>
    </Layout>
  );
}

const base = { fontSize: 14, lineHeight: 22, color: colors.text.primary };
/**
 * The line height follows the font size, so `heading(20)` gives 28 and `heading(14)` gives 22, the
 * same as body text. The zeros state that no rule or gap lies under a heading.
 */
const heading = (fontSize: number): TextStyle => ({
  ...base,
  fontSize,
  lineHeight: fontSize + 8,
  fontWeight: "bold",
  paddingBottom: 0,
  borderBottomWidth: 0,
});

const styles: MarkedStyles = {
  text: base,
  em: base,
  strong: base,
  strikethrough: base,
  li: base,
  link: { ...base, color: colors.primaryHard, fontStyle: "normal", textDecorationLine: "underline" },
  codespan: { ...base, fontStyle: "normal", backgroundColor: colors.background.secondary },
  h1: heading(20),
  h2: heading(17),
  h3: heading(15),
  h4: heading(14),
  h5: heading(14),
  h6: heading(14),
};

export function MarkdownBody({ text }: { text: string }) {
  // The initializer runs at the first draw only, so the renderer and the tokenizer stay the same
  // objects as long as the body is mounted. Built inline, they would be new at every draw.
  const [renderer] = useState(() => new NewsRenderer());
  const [tokenizer] = useState(() => new NewsTokenizer());
  return useMarkdown(text, { renderer, tokenizer, styles, colorScheme: "light" });
}
