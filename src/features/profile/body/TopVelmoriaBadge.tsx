import { TopVelmoriaBadgeIcon, TopVelmoriaLargeBadgeIcon } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BalloonPopup } from "~/ui/notices/BalloonPopup";

type Props = {
  isTopVelmoria: boolean | null | undefined;
  badgeType?: "medium" | "small";
  /** The medium badge then explains itself, once. */
  enablePopup?: boolean;
  iconSize?: number;
};

/** The crown of the two highest ranks. */
export function TopVelmoriaBadge({ isTopVelmoria, badgeType = "medium", enablePopup = false, iconSize }: Props) {
  if (!isTopVelmoria) return null;
  const isMedium = badgeType === "medium";
  return (
    <Layout flexDirection="row" alignItems="center" justifyContent="center">
      <Layout role="img" aria-label="トップヴェルモリア">
        {isMedium ? <TopVelmoriaLargeBadgeIcon size={iconSize} /> : <TopVelmoriaBadgeIcon size={iconSize} />}
      </Layout>
      {isMedium && enablePopup && (
        // Without a width of its own it would be squeezed to the crown's.
        <BalloonPopup style={{ top: -32, right: -14, width: 80 }} tailStyle={{ left: "62%" }}>
          <Text fontSize={12} align="center">
            人気会員
          </Text>
        </BalloonPopup>
      )}
    </Layout>
  );
}
