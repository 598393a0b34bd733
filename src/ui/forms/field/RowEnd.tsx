import type { ReactNode } from "react";
import { Layout } from "../../layout/Layout";
import { Text } from "../../layout/Text";

/** What a caller puts after a row's value: a text, or a mark such as that of a bonus ticket. */
export function RowEnd({ fontSize, children }: { fontSize?: number; children: ReactNode }) {
  // A mark inside a text would stand on the baseline, above the middle of the row.
  return (
    <Layout pl={3}>{typeof children === "string" ? <Text fontSize={fontSize}>{children}</Text> : children}</Layout>
  );
}
