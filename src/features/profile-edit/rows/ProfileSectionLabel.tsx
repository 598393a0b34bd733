import type { ReactNode } from "react";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

/** Opens a section of the profile form, and keeps it apart from the one above. */
export function ProfileSectionLabel({ isTextOnly = true, children }: { isTextOnly?: boolean; children: ReactNode }) {
  return (
    <Layout mt={32} mb={8} gap={4}>
      {isTextOnly ? <SectionTitle>{children}</SectionTitle> : children}
    </Layout>
  );
}

export function SectionTitle({ children }: { children: ReactNode }) {
  return (
    <Text role="heading" aria-level={2} bold fontSize={18}>
      {children}
    </Text>
  );
}

/** Stands under a `SectionTitle`. */
export function SectionHint({ children }: { children: ReactNode }) {
  return (
    <Text fontSize={12} lineHeight={18} color={theme.colors.text.secondary} style={brokenByPhrase}>
      {children}
    </Text>
  );
}
