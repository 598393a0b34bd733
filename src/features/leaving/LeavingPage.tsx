// The parts that the screens of suspension and withdrawal are made of.
import type { ReactNode } from "react";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AlertIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;

/**
 * Shared by the body texts of these screens. A component that spreads it and then sets its own
 * style replaces the one in here, so it has to include letters.style again.
 */
export const letters = { fontSize: 14, lineHeight: 21, style: brokenByPhrase };

type PageProps = { title: string; lead?: string; children: ReactNode; foot: ReactNode };

/** `foot` stands at the bottom of the screen, or after the content when that is longer. */
export function LeavingPage({ title, lead, children, foot }: PageProps) {
  // The safe area's inset is added to the foot's padding, which keeps the buttons clear of the
  // system's bar at the bottom.
  const { bottom } = useSafeAreaInsets();
  // Both the scroll content and the layout around the children grow. On a short page that layout
  // takes up the spare height and pushes the foot down; on a long one there is none to take, and
  // the foot follows the content. Handled taps let a button react to the first press while the
  // keyboard is open.
  return (
    <KeyboardAwareScrollView
      bottomOffset={40}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <Layout px={SCREEN_PADDING_PX} pt={24} pb={32} gap={24} style={{ flexGrow: 1 }}>
        <Layout gap={12}>
          <Text role="heading" bold fontSize={20} lineHeight={30}>
            {title}
          </Text>
          {!!lead && <Text {...letters}>{lead}</Text>}
        </Layout>
        {children}
      </Layout>
      <Layout px={SCREEN_PADDING_PX} pb={bottom + SCREEN_PADDING_PX} gap={12}>
        {foot}
        {/* The last screen's buttons stood in the same place, and one of these may withdraw without asking. */}
        <ArrivalCover />
      </Layout>
    </KeyboardAwareScrollView>
  );
}

export function Section({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <Layout gap={8}>
      <Text role="heading" bold>
        {heading}
      </Text>
      {children}
    </Layout>
  );
}

export function Point({ children }: { children: ReactNode }) {
  return <BulletText {...letters}>{children}</BulletText>;
}

/** Within a longer text. */
export function Strong({ text, isWarning }: { text: string; isWarning?: boolean }) {
  // Without the warning flag the colour is undefined, which leaves the choice to Text.
  return (
    <Text {...letters} bold color={isWarning ? colors.text.error : undefined}>
      {text}
    </Text>
  );
}

export function Warning({ text }: { text: string }) {
  // The icon's box is as high as one line of text, so a 16-pixel icon in 21 pixels has 2.5 above
  // and below and stays level with the first line when the text wraps. The flex of 1 confines the
  // text to the width beside the icon.
  return (
    <Layout flexDirection="row" gap={6}>
      <Layout h={letters.lineHeight} justifyContent="center">
        <AlertIcon size={16} color={colors.icon.error} />
      </Layout>
      <Text {...letters} color={colors.text.error} style={[letters.style, { flex: 1 }]}>
        {text}
      </Text>
    </Layout>
  );
}
