/*
 * Draws an outlined button with a reload icon and a label, and calls `onRetry` without arguments
 * when pressed. `ErrorRetryView` passes its label on even when undefined, which brings the default
 * one.
 */
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { decorative, type IconProps } from "../icons/iconProps";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Button } from "../press/Button";
import { theme } from "../theme/colors";

const { colors } = theme;

type Props = { label?: string; onRetry(): void };

export function RetryButton({ label = "再試行", onRetry }: Props) {
  // A `hitSlop` of 4 asks for a touch area of 40 + 2 * 4 = 48 in height.
  return (
    <Button
      width="auto"
      height={40}
      padding="0px 24px"
      borderRadius={20}
      borderWidth={1}
      borderColor={colors.border.primary}
      hitSlop={4}
      // Callers hand in a query's `refetch`, which would take the press event for its variables.
      onPress={() => onRetry()}
    >
      <Layout flexDirection="row" alignItems="center" gap={8}>
        <ReloadIcon />
        <Text bold fontSize={14} numberOfLines={1} style={{ includeFontPadding: false }}>
          {label}
        </Text>
      </Layout>
    </Button>
  );
}

/**
 * The default colour is also that of `Text`, so icon and label match.
 */
export function ReloadIcon({ size = 16, color = colors.text.primary }: IconProps) {
  return <RefreshCw {...decorative} size={size} color={color} />;
}
