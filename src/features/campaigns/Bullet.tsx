import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text, type TextProps } from "~/ui/layout/Text";

/** A line after a "・", whose further lines keep clear of the mark. */
export function Bullet({ children, ...look }: TextProps) {
  return (
    <Layout flexDirection="row">
      <Text {...look}>・</Text>
      <Text {...look} style={[brokenByPhrase, { flex: 1 }]}>
        {children}
      </Text>
    </Layout>
  );
}
