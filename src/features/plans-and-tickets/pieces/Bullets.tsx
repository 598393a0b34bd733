/*
 * Lists short texts as bullets under one shared look; the gap goes to the surrounding layout, the
 * rest to each bullet.
 */
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import type { TextProps } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";

type Props = Pick<TextProps, "fontSize" | "color" | "letterSpacing"> & {
  /**
   * Each text is also its React key, so no two may be equal.
   */
  lines: readonly string[];
  gap?: number;
  pl?: number;
};

export function Bullets({ lines, gap = 4, fontSize = 14, ...look }: Props) {
  return (
    <Layout gap={gap}>
      {lines.map((line) => (
        <BulletText key={line} fontSize={fontSize} style={brokenByPhrase} {...look}>
          {line}
        </BulletText>
      ))}
    </Layout>
  );
}
