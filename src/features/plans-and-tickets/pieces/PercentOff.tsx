/*
 * Shows a discount in the error colour, with the unit nested so that it runs on from the number.
 */
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

const color = theme.colors.text.error;

export function PercentOff({ percent, unitSize = 11 }: { percent: number; unitSize?: number }) {
  return (
    <Text bold fontSize={13} lineHeight={16} color={color}>
      {percent}
      <Text bold fontSize={unitSize} color={color}>
        %OFF
      </Text>
    </Text>
  );
}
