/*
 * Lays a certified mark and a tag over the round avatar and makes the whole a single press target.
 */
import type { ComponentProps } from "react";
import { CertifiedBadgeIcon } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import topVelmoriaTag from "../../../../assets/images/top-velmoria/topVelmoriaBadge.webp";
import { ProfileIcon } from "./ProfileIcon";

type Props = ComponentProps<typeof ProfileIcon> & { showCertifiedBadge?: boolean; isTopVelmoria?: boolean };

export function ProfileIconWithBadge(props: Props) {
  // The handler and the label are taken out before the rest goes to the inner icon. Otherwise that
  // icon would wrap itself in a second touchable inside this one.
  const { size = 64, showCertifiedBadge, isTopVelmoria, onPress, accessibilityLabel, ...icon } = props;
  // The overlays are siblings of the icon, not its children, because the icon clips to its circle.
  // The tag hangs 4 below the square and would be cut off inside it.
  const avatar = (
    <Layout w={size} h={size}>
      <ProfileIcon {...icon} size={size} />
      {showCertifiedBadge && (
        <Layout position="absolute" top={0} right={0}>
          <CertifiedBadgeIcon size={16} />
        </Layout>
      )}
      {isTopVelmoria && (
        <Layout position="absolute" bottom={-4} left={0} right={0} alignItems="center">
          <Layout p={1} borderRadius={8} backgroundColor="rgba(255, 255, 255, 0.60)">
            <TopVelmoriaTag />
          </Layout>
        </Layout>
      )}
    </Layout>
  );
  if (!onPress) return avatar;
  return (
    <Touchable aria-label={accessibilityLabel ?? "プロフィールを見る"} onPress={onPress}>
      {avatar}
    </Touchable>
  );
}

function TopVelmoriaTag() {
  return <Image source={topVelmoriaTag} accessibilityLabel="TopVelmoria" width={40} height={14} hideLoading />;
}
