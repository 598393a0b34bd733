/*
 * Centres an icon, a title, a message and a retry button in the space it is given. All but
 * `onRetry` may be left out; `WebViewTemplate`, for one, passes only its page's reload.
 */
import type { ReactNode } from "react";
import Svg, { Path } from "react-native-svg";
import { decorative, type IconProps } from "../icons/iconProps";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";
import { SCREEN_PADDING_PX } from "../theme/sizes";
import { RetryButton } from "./RetryButton";

const { colors } = theme;

/**
 * `retryLabel` gets no default here: undefined goes on to `RetryButton`, whose own default then
 * applies. A null `icon` brings the drawn one too, because of `??`.
 */
type Props = { title?: string; message?: string; retryLabel?: string; icon?: ReactNode; onRetry(): void };

/** Stands in place of what could not be loaded. */
export function ErrorRetryView({
  title = "うまく接続できませんでした",
  message = "通信環境の良い場所で再度お試しください",
  retryLabel,
  icon,
  onRetry,
}: Props) {
  return (
    <Layout alignItems="center" justifyContent="center" p={SCREEN_PADDING_PX} style={{ flexGrow: 1 }}>
      {icon ?? <WifiDisconnectedIcon />}
      <Layout mt={16} mb={24} gap={8}>
        <Text bold fontSize={18} align="center">
          {title}
        </Text>
        <Text fontSize={14} lineHeight={21} align="center" color={colors.text.secondary}>
          {message}
        </Text>
      </Layout>
      <RetryButton label={retryLabel} onRetry={onRetry} />
    </Layout>
  );
}

/**
 * Two arcs above a cross, in a view box of 40 by 40. The stroke scales with `size`: at 20 its 2
 * units come out 1 wide.
 */
export function WifiDisconnectedIcon({ size = 40, color = colors.icon.secondary }: IconProps) {
  return (
    <Svg {...decorative} width={size} height={size} viewBox="0 0 40 40">
      <Path
        d="M3 14.5a24.5 24.5 0 0 1 34 0M9.5 21.5a15.2 15.2 0 0 1 21 0M16 26l8 8M24 26l-8 8"
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
