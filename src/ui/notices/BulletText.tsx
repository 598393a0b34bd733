/*
 * Sets a text beside a dot, or beside what `renderBullet` returns, in two columns, so that wrapped
 * lines do not run under the bullet.
 */
import type { ReactNode } from "react";
import type { ViewProps } from "react-native";
import { Layout } from "../layout/Layout";
import { Text, type TextProps } from "../layout/Text";
import { theme } from "../theme/colors";

type Props = TextProps & {
  /** Replaces the dot. */
  renderBullet?(): ReactNode;
  pl?: number;
  containerStyle?: ViewProps["style"];
};

/**
 * The dot's padding follows `fontSize`, not `lineHeight`. At 16 its centre lies 2.3 + 7.3 + 1,
 * about 10.6, below the top, close to the middle of a line of 20.
 */
export function BulletText({
  color = theme.colors.baseText,
  fontSize = 16,
  lineHeight = 20,
  renderBullet,
  pl = 0,
  containerStyle,
  ...text
}: Props) {
  return (
    <Layout flexDirection="row" pl={pl} style={containerStyle}>
      <Layout>
        {renderBullet ? (
          renderBullet()
        ) : (
          <Layout mt={2.3} mr={2} p={fontSize / 2.2}>
            <Layout w={2} h={2} borderRadius={1} backgroundColor={color} />
          </Layout>
        )}
      </Layout>
      <Layout w="95%" justifyContent="center" style={{ flexShrink: 1 }}>
        <Text {...text} color={color} fontSize={fontSize} lineHeight={lineHeight} />
      </Layout>
    </Layout>
  );
}
