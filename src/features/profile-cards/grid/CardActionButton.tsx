import type { ApproachType, UserApproachStatusEnum } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { SuperLikeIcon } from "~/ui/icons/drawn/likes";
import { HeartIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { Loading } from "~/ui/waiting/LoadingOverLay";

const { colors } = theme;

type Props = {
  type: "accept" | "superLike";
  disabled?: boolean;
  /** The like that was sent already, after which a disabled higher-like button is named. */
  disabledApproachType?: ApproachType | UserApproachStatusEnum | null;
  /** The button spins and takes no press until this has ended. Telling a failure is up to the action. */
  onPress(): Promise<unknown>;
};

function labelOf({ type, disabled, disabledApproachType }: Props) {
  if (type === "accept") return disabled ? "いいね返し済み" : "いいねを返す";
  if (!disabled) return "上位いいね";
  if (disabledApproachType === "HyperLike") return "ハイパーいいね済み";
  return disabledApproachType === "UltraLike" ? "ウルトラいいね済み" : "スーパーいいね済み";
}

/** The bar at the foot of a `ProfileCardWithAction`. */
export function CardActionButton(props: Props) {
  const { type, disabled, onPress } = props;
  const { run, busy } = useOneAtATime(onPress);
  const label = labelOf(props);
  const heartColor = disabled ? colors.icon.secondary : colors.icon.primary;

  return (
    <Button
      accessibilityLabel={label}
      aria-busy={busy}
      height={28}
      hitSlop={8}
      borderRadius={4}
      backgroundColor={type === "accept" ? colors.background.light : colors.like.superLike.background}
      disabledBackgroundColor={colors.lightGray}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={() => run().catch(reportError)}
    >
      {busy ? (
        <Loading size="small" />
      ) : (
        <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={4}>
          {type === "accept" ? (
            <HeartIcon size={16} color={heartColor} fillColor={heartColor} />
          ) : (
            <SuperLikeIcon size={16} disabled={disabled} />
          )}
          {/* The longest labels do not fit a narrow phone's card at the full size. */}
          <Text bold fontSize={label.length > 7 ? 12 : 14} align="center" numberOfLines={1} style={{ flexShrink: 1 }}>
            {label}
          </Text>
        </Layout>
      )}
    </Button>
  );
}
