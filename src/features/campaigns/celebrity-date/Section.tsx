/*
 * Stacks an optional heading, an optional body text and any children in one column with an even
 * gap.
 */
import type { ReactNode } from "react";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";

export const bodyText = { fontSize: 16, lineHeight: 26, fontWeight: "300" } as const;

type Props = { head?: string | null; body?: string | null; gap?: number; children?: ReactNode };

/**
 * An empty string counts as absent, like null: `!!` turns it into false, so no bare string lands
 * outside a Text, which React Native refuses.
 */
export function Section({ head, body, gap = 12, children }: Props) {
  return (
    <Layout gap={gap}>
      {!!head && (
        <Text role="heading" bold fontSize={18} lineHeight={26} style={brokenByPhrase}>
          {head}
        </Text>
      )}
      {!!body && (
        <Text {...bodyText} style={brokenByPhrase}>
          {body}
        </Text>
      )}
      {children}
    </Layout>
  );
}
