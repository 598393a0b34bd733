/*
 * Centres an icon on a round disc. The radius is half the size and the icon half the size plus 2:
 * a disc of 32 holds an icon of 18, one of 40 an icon of 22.
 */
import type { ComponentType } from "react";
import type { IconProps } from "~/ui/icons/iconProps";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

const { background, icon } = theme.colors;

export type Icon = ComponentType<IconProps>;

export function IconDisc({ Icon, size }: { Icon: Icon; size: 32 | 40 }) {
  return (
    <Layout
      w={size}
      h={size}
      borderRadius={size / 2}
      alignItems="center"
      justifyContent="center"
      backgroundColor={background.light}
    >
      <Icon size={size / 2 + 2} color={icon.primary} />
    </Layout>
  );
}
