// What the forms that collect documents have in common.
import type { ReactNode } from "react";
import type { ScreeningImageFailedReasonEnum } from "~/api/generated";
import { AlertIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text, type TextProps } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { HEADING_FONT_SIZE, NOTE_FONT_SIZE } from "../intro/fontSizes";
import { PrivacyNotice } from "../intro/PrivacyNotice";

const { colors } = theme;

/** The scrolling page of a form. Its children are its blocks. */
export function FormPage({ bottomOffset = 80, children }: { bottomOffset?: number; children: ReactNode }) {
  // The gap of 40 falls between direct children, so pieces that belong closer together must be
  // wrapped into one.
  return (
    <ScreenTemplate enableScrollView enableScroll enableKeyboardAvoidingView bottomOffset={bottomOffset}>
      <Layout pt={24} pb={60} gap={40}>
        {children}
      </Layout>
    </ScreenTemplate>
  );
}

/** The last two blocks of every form. */
export function FormEnd({ label, disabled, onPress }: { label: string; disabled: boolean; onPress(): void }) {
  // A fragment adds no box of its own, so inside FormPage the notice and the button are two
  // children and get the page's gap between them.
  return (
    <>
      <PrivacyNotice isUnderForm />
      <PrimaryButton buttonLabel={label} disabled={disabled} onPress={() => onPress()} />
    </>
  );
}

/**
 * The defaults stand before the spread, so a caller can replace size, weight and line height.
 * `style` is taken out and put after brokenByPhrase, so a caller's style adds to the phrase
 * breaking instead of replacing the whole style.
 */
export function Heading({ style, ...text }: TextProps) {
  return (
    <Text fontSize={HEADING_FONT_SIZE} fontWeight="600" lineHeight={24} {...text} style={[brokenByPhrase, style]} />
  );
}

/**
 * Follows the same order as Heading: a caller's props win over the defaults, and its style is
 * added to the phrase breaking.
 */
export function Note({ style, ...text }: TextProps) {
  return (
    <Text
      fontSize={NOTE_FONT_SIZE}
      lineHeight={21}
      color={colors.text.secondary}
      {...text}
      style={[brokenByPhrase, style]}
    />
  );
}

export function Frame({ children }: { children: ReactNode }) {
  return (
    <Layout px={12} py={16} gap={8} borderWidth={1} borderRadius={4} borderColor={colors.border.secondary}>
      {children}
    </Layout>
  );
}

/**
 * `color` applies to the name below the drawing, not to the drawing.
 */
type PaperProps = { source: PictureSource; label: string; width?: number; color?: string };

/** The drawing of a kind of paper above its name. */
export function Document({ source, label, width = 80, color }: PaperProps) {
  // The drawing's box keeps the proportions 80 to 54, so a width of 120 gives a height of 81. A
  // source with other proportions is fitted inside without being cropped.
  return (
    <Layout alignItems="center" gap={4}>
      <Image source={source} width={width} height={(width * 54) / 80} contentFit="contain" hideLoading />
      <Text fontSize={10} align="center" color={color}>
        {label}
      </Text>
    </Layout>
  );
}

/**
 * Partial, so a form can give texts for just the reasons it has something to say about.
 */
export type FailedReasonMessages = Partial<Record<ScreeningImageFailedReasonEnum, string>>;

type ReasonProps = { reason: ScreeningImageFailedReasonEnum | undefined; messages: FailedReasonMessages };

/** Why the last document was refused; nothing for a reason without a text. */
export function FailedReasonBox({ reason, messages }: ReasonProps) {
  // No reason and a reason without a text both come out as undefined here, and an empty text
  // counts as none too.
  const message = reason && messages[reason];
  if (!message) return null;
  return (
    <AlertBoxContainer type="error" style={{ gap: 8 }}>
      <AlertIcon size={18} color={colors.icon.error} />
      <Text bold fontSize={14} lineHeight={21} style={[brokenByPhrase, { flex: 1 }]}>
        {message}
      </Text>
    </AlertBoxContainer>
  );
}
