/*
 * Gives the rows their common frame: full width, with the children pushed to both ends.
 */
import type { ReactNode } from "react";
import type { ViewProps } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

/** The `style` of a row that has a line below it. */
export const ruledBelow = { borderBottomWidth: 1, borderColor: theme.colors.border.secondary } as const;

/**
 * The caller's `style` comes last and so wins: `PressableRow` raises the minimum height from 50 to
 * `ROW_HEIGHT` this way.
 */
export function ProfileItemBoxContainer({ style, children }: { style?: ViewProps["style"]; children: ReactNode }) {
  return (
    <Layout
      w="100%"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      style={[{ minHeight: 50 }, style]}
    >
      {children}
    </Layout>
  );
}
