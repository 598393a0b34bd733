/*
 * Lists what the ladies' plan offers, one row per entry of a fixed table: an icon on a disc, then
 * a title over a description. It takes no props and keeps no state, so a change to the list is a
 * change to the table alone.
 */
import { RankingIcon } from "~/ui/icons/drawn/badges";
import { FilterIcon, FootprintsIcon, LockIcon, MessageReadIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { IconDisc } from "./IconDisc";

/**
 * The title doubles as the row's React key, so no two entries may share one. A line break inside a
 * description is kept on screen.
 */
const features = [
  {
    Icon: FootprintsIcon,
    title: "足あとの表示・非表示を切り替え可能",
    description: "プロフィール閲覧時に、お相手へ足あとを残すかどうかを自由に設定できます",
  },
  { Icon: MessageReadIcon, title: "メッセージの既読確認", description: "メッセージの既読・未読がわかります" },
  { Icon: FilterIcon, title: "いいねを絞り込み", description: "お相手からのいいねを好みの条件で絞って表示できます" },
  {
    Icon: RankingIcon,
    title: "トップピックスへのいいね無料",
    description: "毎日1名トップピックスにチケットなしでいいねできます",
  },
  {
    Icon: LockIcon,
    title: "写真の完全非公開",
    description: "顔写真の公開設定を自由に変更できます\n（公開、マッチングしたら公開、完全非公開）",
  },
];

export function LadiesPlanFeatures() {
  // The text column takes the width left beside the disc, which makes long descriptions wrap
  // instead of pushing past the edge. The last row ends with a divider too.
  return (
    <Layout gap={4}>
      <Text bold>レディースプランでできること</Text>
      <Layout>
        {features.map(({ Icon, title, description }) => (
          <Layout key={title}>
            <Layout py={12} flexDirection="row" alignItems="center" gap={12}>
              <IconDisc Icon={Icon} size={40} />
              <Layout flex={1} gap={2}>
                <Text bold fontSize={14}>
                  {title}
                </Text>
                <Text fontSize={12} lineHeight={18} color={theme.colors.text.secondary} style={brokenByPhrase}>
                  {description}
                </Text>
              </Layout>
            </Layout>
            <Divider thickness={0.7} />
          </Layout>
        ))}
      </Layout>
    </Layout>
  );
}
