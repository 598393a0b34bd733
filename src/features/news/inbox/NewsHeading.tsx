/*
 * Draws the head of a news item, shared by the list and the detail screen: a chip for its label,
 * the date and the title. The label is looked up in a fixed table for its words and colors, and
 * whatever the table leaves open falls back to a default.
 */
import type { News } from "~/api/records";
import { formatFronDate } from "~/core/dates/dates";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

/**
 * Partial, so a lookup may come back undefined and must be treated that way. An entry without
 * `ground` takes the light gray of the label component.
 */
const chips: Partial<Record<string, { text: string; ground?: string; ink?: string }>> = {
  Campaign: { text: "キャンペーン", ground: colors.background.light },
  Important: { text: "重要", ground: colors.primary, ink: colors.text.white },
  Notification: { text: "通知" },
  Support: { text: "サポート" },
  Update: { text: "アップデート" },
  Survey: { text: "アンケート" },
};

/**
 * A missing label and an unknown one both find no entry: the chip then is a gray box without
 * words. The minimum height equals one line plus its padding, 14 + 2 × 3 = 20.
 */
function NewsListItemLabel({ label }: Pick<News, "label">) {
  const chip = chips[label ?? ""];
  return (
    <Layout px={4} py={3} borderRadius={2} backgroundColor={chip?.ground ?? colors.lightGray} style={{ minHeight: 20 }}>
      <Text bold fontSize={10} lineHeight={14} color={chip?.ink}>
        {chip?.text}
      </Text>
    </Layout>
  );
}

/** Chip, date and title. As a row of the list, the title is small and cut after two lines. */
export function NewsHeading({ news: { label, createdAt, title }, isRow }: { news: News; isRow?: boolean }) {
  // Without a creation date the date text is left out altogether, as `new Date` would have nothing
  // to format.
  return (
    <Layout gap={8}>
      <Layout flexDirection="row" justifyContent="space-between" alignItems="center">
        <NewsListItemLabel label={label} />
        {!!createdAt && (
          <Text fontSize={10} color={colors.text.secondary}>
            {formatFronDate(new Date(createdAt), "yyyy年M月d日")}
          </Text>
        )}
      </Layout>
      {isRow ? (
        <Text fontSize={14} lineHeight={21} numberOfLines={2} style={brokenByPhrase}>
          {title}
        </Text>
      ) : (
        <Text role="heading" bold fontSize={18} lineHeight={26} style={brokenByPhrase}>
          {title}
        </Text>
      )}
    </Layout>
  );
}
