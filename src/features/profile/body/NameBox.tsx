/*
 * Stacks a member's name and badges over short lines of facts, each with its icon. Values arrive
 * ready to show. Job, income and school take up no room when they are empty, while the line with
 * age and residence is drawn in any case.
 */
import { AppIcon } from "~/ui/icons/AppIcon";
import { NewUserBadge } from "~/ui/icons/drawn/badges";
import type { IconName } from "~/ui/icons/iconNames";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import type { ProfileNameInfo } from "./profileContent";
import { TopVelmoriaBadge } from "./TopVelmoriaBadge";

/** Who this is, at a glance: the block under the photos. */
export function PickupCardNameBox(props: ProfileNameInfo & { showRankPopup?: boolean }) {
  // `showRankPopup` does not touch the layout; it is only passed on to the badge beside the name.
  const { nickname, isNewUser, isTopVelmoria, age, residence, jobLine, income, school, showRankPopup } = props;
  return (
    <Layout gap={4}>
      <Layout flexDirection="row" alignItems="center" gap={6} mb={4}>
        {isNewUser && (
          <Layout role="img" aria-label="新規登録">
            <NewUserBadge size={28} />
          </Layout>
        )}
        <Text role="heading" bold fontSize={22.8} lineHeight={28.5} numberOfLines={1} style={{ flex: 1 }}>
          {nickname}
        </Text>
        <TopVelmoriaBadge isTopVelmoria={isTopVelmoria} enablePopup={showRankPopup} />
      </Layout>
      <Fact icon="identifyNotYetBadge" texts={[`${age}歳`, residence]} />
      {!!jobLine && <Fact icon="jobCertifyNotYetBadge" texts={[jobLine]} />}
      {!!income && <Fact icon="incomeConfirmNotYetBadge" texts={[income]} />}
      {!!school && <Fact icon="graduation" texts={[school]} />}
    </Layout>
  );
}

/**
 * The texts are their own keys, so two in one line must differ. Each is held to a single line and
 * may shrink, so long ones are cut off instead of pushing past the edge.
 */
function Fact({ icon, texts }: { icon: IconName; texts: string[] }) {
  return (
    <Layout flexDirection="row" alignItems="center" gap={8}>
      <AppIcon icon={icon} size={16} color={theme.colors.icon.active} />
      {texts.map((text) => (
        <Text key={text} fontSize={16.8} numberOfLines={1} style={{ flexShrink: 1 }}>
          {text}
        </Text>
      ))}
    </Layout>
  );
}
