// What the sections are made of.
import { makeVar, useReactiveVar } from "@apollo/client";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Container, Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { TertiaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

/**
 * Lives outside the components, so any callback can write to it without props or context. Each
 * note puts a new array in place, because a reactive variable tells its readers only when it gets
 * a different value; pushing into the old array would leave the list as it was. Nothing empties it
 * short of a page load.
 */
const notesVar = makeVar<string[]>([]);

/** Writes what a callback reported into the list "記録". */
export const note = (text: string) => void notesVar([...notesVar(), text]);

/**
 * Gives props to spread into anything pressable, as in {...noting("利用規約")}.
 */
export const noting = (text: string) => ({ onPress: () => note(text) });

/**
 * The notes stand below the scroll view and not in it, so they stay in sight however long the
 * section is.
 */
export function Bench({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_PX, gap: 12 }}>
        <Text role="heading" bold fontSize={20}>
          {title}
        </Text>
        {children}
      </ScrollView>
      <Notes />
    </Container>
  );
}

/**
 * Reads the variable through the hook and so draws again at each note. The position can serve as
 * key because notes are only added at the end; the text could not, as the same note may come
 * twice.
 */
export function Notes() {
  const notes = useReactiveVar(notesVar);
  return (
    <Layout h={88} px={SCREEN_PADDING_PX} py={8} backgroundColor={theme.colors.baseBackground}>
      <Caption>記録</Caption>
      <ScrollView
        role="list"
        aria-label="記録"
        contentContainerStyle={{ flexDirection: "row", flexWrap: "wrap", columnGap: 12 }}
      >
        {notes.map((text, position) => (
          <Text key={position} role="listitem" fontSize={13}>
            {text}
          </Text>
        ))}
      </ScrollView>
    </Layout>
  );
}

export function Caption({ children }: { children: string }) {
  return (
    <Text fontSize={11} color={theme.colors.text.secondary}>
      {children}
    </Text>
  );
}

/** Puts its children side by side, equally wide. */
export function Row({ children }: { children: ReactNode[] }) {
  // Takes an array, so it needs at least two children in JSX. Each gets the same share: three
  // children have a third each, less the gaps.
  return (
    <Layout flexDirection="row" gap={12}>
      {children.map((child, position) => (
        <Layout key={position} flex={1}>
          {child}
        </Layout>
      ))}
    </Layout>
  );
}

/** Puts its children side by side, each as wide as it needs, on as many lines as that takes. */
export function Wrap({ children }: { children: ReactNode }) {
  return (
    <Layout flexDirection="row" alignItems="center" gap={8} style={{ flexWrap: "wrap" }}>
      {children}
    </Layout>
  );
}

export function Opener({ label, ...rest }: { label: string; onPress(): void; disabled?: boolean }) {
  return <TertiaryButton buttonLabel={label} {...rest} />;
}
