/*
 * Draws one small status box: a title above an icon and a label, with a "+" on the corner while
 * pressing it leads somewhere. The content is built once and then wrapped either in a plain layout
 * or in a touchable, depending on whether a handler was given. One derived flag governs both the
 * "+" and the highlighted style, so the two appear and vanish together.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { PlusBoldIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

type Props = {
  title: string;
  icon: ReactNode;
  label: string;
  variant?: "outlined" | "filled";
  /** Without it the box only tells. */
  onPress?(): void;
  disabled?: boolean;
};

/** While it can be pressed, it carries a "+" and stands out by its border or its fill. */
export function StatusBox({ title, icon, label, variant = "outlined", onPress, disabled }: Props) {
  // A handler alone is not enough: a disabled box keeps its touchable but loses the highlight and
  // the "+".
  const isInviting = !!onPress && !disabled;
  // React Native skips `false` in a style array, so an uninviting box simply keeps the base style.
  const style = [styles.box, isInviting && styles[variant]];
  // Labels longer than three characters get the smaller font to stay on their one line: "999" is
  // drawn at 14, "1000" at 11.
  const content = (
    <>
      <Text fontSize={11} lineHeight={16} numberOfLines={1} color={colors.text.secondary}>
        {title}
      </Text>
      <Layout flexDirection="row" alignItems="center" gap={3}>
        {icon}
        <Text bold fontSize={label.length > 3 ? 11 : 14} lineHeight={20} numberOfLines={1}>
          {label}
        </Text>
      </Layout>
      {isInviting && (
        <Layout style={styles.plus}>
          <PlusBoldIcon size={10} color={colors.white} />
        </Layout>
      )}
    </>
  );

  if (!onPress) return <Layout style={style}>{content}</Layout>;
  return (
    <Touchable disabled={disabled} onPress={onPress} style={style}>
      {content}
    </Touchable>
  );
}

/**
 * The base style holds a transparent border of the same width as the outlined one, so gaining or
 * losing the outline does not move the content.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    paddingVertical: 8,
    gap: 4,
    alignItems: "center",
    borderRadius: 6,
    borderWidth: 1,
    borderColor: "transparent",
  },
  outlined: { borderColor: colors.border.secondary },
  filled: { backgroundColor: colors.background.light },
  plus: {
    position: "absolute",
    top: -6,
    right: -5,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.background.primary,
  },
});
