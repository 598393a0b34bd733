import { AppIcon } from "../icons/AppIcon";
import type { IconName } from "../icons/iconNames";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";

export type InnerLabelProps = {
  /** Stands at the left inside the row, and moves the value to the right. */
  innerLabel?: string;
  innerIcon?: IconName;
  iconSize?: number;
  /** Of the inner label and the value: 14 with an inner label, 16 without. */
  fontSize?: number;
};

export const rowFontSize = ({ innerLabel, fontSize }: InnerLabelProps) => fontSize ?? (innerLabel ? 14 : 16);

export function InnerLabel(props: InnerLabelProps) {
  const { innerLabel, innerIcon, iconSize = 18 } = props;
  if (!innerLabel) return null;
  return (
    <Layout flexDirection="row" alignItems="center" gap={4}>
      {innerIcon && <AppIcon icon={innerIcon} size={iconSize} />}
      <Text fontSize={rowFontSize(props)}>{innerLabel}</Text>
    </Layout>
  );
}
