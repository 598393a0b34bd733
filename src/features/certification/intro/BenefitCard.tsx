/*
 * Draws one bordered card with a tag, an optional icon, a title, a description and an optional
 * button. The content comes from a Benefit, while the tag and its look are decided by whoever lays
 * out the cards.
 */
import type { ReactNode } from "react";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { HEADING_FONT_SIZE, NOTE_FONT_SIZE } from "./fontSizes";

const { background, border, text } = theme.colors;

export type Benefit = {
  icon?: ReactNode;
  title: string;
  description: string;
  button?: { label: string; onPress(): void };
};

/**
 * The tag is kept out of Benefit because it depends on the card's place in a list, not on the
 * benefit itself.
 */
type Props = Benefit & { tag: string; isTagLit?: boolean; descriptionMaxWidth?: number };

/** One card of an introduction: a benefit, or a step on the way to it. */
export function BenefitCard({ tag, isTagLit, icon, title, description, button, descriptionMaxWidth }: Props) {
  // Without isTagLit the tag is dark text on a light ground; lit, it is white on the primary
  // colour. An omitted descriptionMaxWidth leaves the text at full width.
  return (
    <Layout
      px={12}
      pt={12}
      pb={16}
      gap={8}
      alignItems="center"
      borderWidth={1}
      borderRadius={4}
      borderColor={border.secondary}
    >
      <Layout px={8} py={2} borderRadius={4} backgroundColor={isTagLit ? background.primary : background.light}>
        <Text fontSize={12} fontWeight="600" color={isTagLit ? text.white : text.primary}>
          {tag}
        </Text>
      </Layout>
      {icon}
      <Text fontSize={HEADING_FONT_SIZE} fontWeight="600" lineHeight={25} align="center" style={brokenByPhrase}>
        {title}
      </Text>
      <Text
        fontSize={NOTE_FONT_SIZE}
        lineHeight={21}
        style={[brokenByPhrase, { width: "100%", maxWidth: descriptionMaxWidth }]}
      >
        {description}
      </Text>
      {button && (
        <PrimaryButton
          buttonLabel={button.label}
          color={text.primary}
          backgroundColor={background.light}
          borderColor="transparent"
          borderRadius={4}
          onPress={() => button.onPress()}
        />
      )}
    </Layout>
  );
}
