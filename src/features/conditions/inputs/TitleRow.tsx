/*
 * Gives the inputs their common heading, with icon and title on the left and whatever the input
 * adds on the right. `ChoiceText` is the usual addition and shows the current choice.
 */
import type { ReactNode } from "react";
import { AppIcon } from "~/ui/icons/AppIcon";
import type { IconName } from "~/ui/icons/iconNames";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { NOT_SPECIFIED } from "../model/ranges";

const { text } = theme.colors;

/**
 * Also the base of the table's entries and of the props of the inputs, so a change here reaches
 * them all.
 */
export type Heading = { title: string; iconName: IconName };

/** Every input starts with one. The children stand at its right end. */
export function TitleRow({ title, iconName, children }: Heading & { children?: ReactNode }) {
  return (
    <Layout flexDirection="row" alignItems="center" justifyContent="space-between" gap={12}>
      <Layout flexDirection="row" alignItems="center" gap={4} style={{ flexShrink: 1 }}>
        <AppIcon icon={iconName} size={20} />
        <Text style={[brokenByPhrase, { flexShrink: 1 }]}>{title}</Text>
      </Layout>
      {children}
    </Layout>
  );
}

/** What is chosen, or in grey that nothing is. */
export function ChoiceText({ choice }: { choice?: string }) {
  // Tests for an empty text and not just a missing one: a formatter that returns "" for no choice
  // also gets the grey `NOT_SPECIFIED`.
  return (
    <Text fontSize={14} align="right" color={choice ? text.primary : text.disable} style={{ flex: 1 }}>
      {choice || NOT_SPECIFIED}
    </Text>
  );
}
