/*
 * Draws a small coloured tag of an icon and a text. The type picks icon, text colour and fill from
 * one table, and `size` sets the letters, the icon and the spacing around them.
 */
import type { ComponentType, ReactNode } from "react";
import { WatchIcon } from "../icons/drawn/marks";
import { AlertIcon, CheckIcon, InfoIcon } from "../icons/plain";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

const { colors } = theme;

/**
 * One name for a value and a type, so callers can write `StatusLabelType.Info` or plain "Info".
 */
export const StatusLabelType = { Campaign: "Campaign", Info: "Info", Waiting: "Waiting", Error: "Error" } as const;
export type StatusLabelType = keyof typeof StatusLabelType;

/**
 * `CampaignMark` can stand here before its declaration because functions are hoisted; a `const`
 * would not be ready when this table is built.
 */
const looks: Record<StatusLabelType, { Icon: ComponentType<{ size: number }>; ink: string; fill: string }> = {
  Campaign: { Icon: CampaignMark, ink: colors.text.white, fill: colors.primary },
  Info: { Icon: InfoIcon, ink: colors.text.primary, fill: colors.background.light },
  Waiting: { Icon: WatchIcon, ink: colors.text.primary, fill: colors.background.light },
  Error: { Icon: AlertIcon, ink: colors.text.primary, fill: colors.background.error },
};

export type StatusLabelProps = {
  type: StatusLabelType;
  text: string;
  /**
   * At 12 the gap is 4, the side padding 8 and the vertical padding 2, which stops at 0 from size
   * 10 down.
   */
  size?: number;
  /** Replaces the type's icon. */
  icon?: ReactNode;
};

export function StatusLabel({ type, text, size = 12, icon }: StatusLabelProps) {
  const { Icon, ink, fill } = looks[type];
  return (
    <Layout
      flexDirection="row"
      alignItems="center"
      gap={size - 8}
      px={size - 4}
      py={Math.max(size - 10, 0)}
      borderRadius={4}
      backgroundColor={fill}
      style={{ flexShrink: 1 }}
    >
      <Layout>{icon ?? <Icon size={size} />}</Layout>
      <Text bold fontSize={size} color={ink} style={{ flexShrink: 1 }}>
        {text}
      </Text>
    </Layout>
  );
}

/**
 * The check is 4 smaller than `size` and has a padding of 2 around it, so at 12 the disc is 8 + 2
 * + 2 = 12 wide, like the other icons.
 */
function CampaignMark({ size }: { size: number }) {
  return (
    <Layout p={2} borderRadius={size} backgroundColor={colors.white}>
      <CheckIcon size={size - 4} color={colors.icon.primary} />
    </Layout>
  );
}
