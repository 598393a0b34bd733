/*
 * Explains the higher grades of like: how they rank on the receiver's screen, how often each may
 * be sent, and what each costs and brings. A constant table pairs each grade with its ticket price
 * and its points, and every entry of it is drawn by `GradeItem`, which looks up icon and label by
 * grade. The screen holds no state.
 */
import { ScrollView } from "react-native";
import type { HigherGrade } from "~/features/send-like/model/approachTypes";
import { gradeLooks } from "~/features/send-like/model/gradeLooks";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { AppIcon } from "~/ui/icons/AppIcon";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import picture from "../../../../assets/images/higher-like/illust_higher_like.webp";

/**
 * `grade` is both the key into `gradeLooks` and the React key of the entry, so a grade may stand
 * in the table only once.
 */
type Grade = { grade: HigherGrade; price: number; points: string[] };

/**
 * Entries are drawn in this order, which climbs in priority: the points of each grade place it
 * before the ones above it. The prices follow the ticket constants, but the points are plain text
 * and must be altered by hand if the ranking changes.
 */
const grades: Grade[] = [
  { grade: "SuperLike", price: costs.SUPER_LIKE, points: ["お相手からのいいね画面でいいねよりも優先的に表示"] },
  {
    grade: "HyperLike",
    price: costs.HYPER_LIKE,
    points: [
      "お相手からのいいね画面でいいね、スーパーいいねよりも優先的に表示",
      "スキップしたお相手画面で優先的に表示",
    ],
  },
  {
    grade: "UltraLike",
    price: costs.ULTRA_LIKE,
    points: [
      "お相手からのいいね画面で最も優先的に表示",
      "スキップしたお相手画面でハイパーいいねよりも優先的に表示",
      "何度でも同じお相手に送ることが可能",
    ],
  },
];

/**
 * What is left between the paddings of both sides: with a viewport of 390 and a padding of 16 it
 * is 358, and the picture is then 179 high.
 */
const pictureWidth = viewportWidth - 2 * SCREEN_PADDING_PX;

export function HigherLikeDescriptionScreen() {
  return (
    <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_PX, paddingBottom: 120, gap: 28 }}>
      <Image source={picture} width={pictureWidth} height={pictureWidth / 2} hideLoading />
      <Layout gap={16}>
        <Text bold lineHeight={24} align="center">
          {"お相手からのいいね画面で\n優先的に表示します"}
        </Text>
        <Text lineHeight={24} style={brokenByPhrase}>
          お相手からのいいね画面でスーパー＜ハイパー＜ウルトラの優先度で表示され、どのいいねが送られたかお相手に通知します
        </Text>
        <Text fontSize={14} lineHeight={21} style={brokenByPhrase}>
          同じ段階のいいねは同じお相手に
          <Text bold fontSize={14} lineHeight={21}>
            1度しか送ることができません
          </Text>
          {"\n(ウルトラいいねのみ何度でも送ることが可能です)"}
        </Text>
      </Layout>
      <Layout gap={8}>
        <Text role="heading" bold lineHeight={24}>
          それぞれの上位いいね
        </Text>
        <Layout p={16} gap={24} borderWidth={1} borderRadius={4} borderColor={theme.colors.like.superLike.background}>
          {grades.map((item) => (
            <GradeItem key={item.grade} {...item} />
          ))}
        </Layout>
      </Layout>
    </ScrollView>
  );
}

/**
 * Takes the fields of one table entry as its props. The bullets' left padding of 28 is the icon's
 * 20 plus the gap of 8, so they start below the label. Each point is its own React key, so a grade
 * must not list the same text twice.
 */
function GradeItem({ grade, price, points }: Grade) {
  const { icon, label } = gradeLooks[grade];
  return (
    <Layout gap={4}>
      <Layout flexDirection="row" alignItems="center" gap={8}>
        <AppIcon icon={icon} size={20} />
        <Text bold>{label}</Text>
        <Layout flexDirection="row" alignItems="center" gap={2}>
          <Text fontSize={10}>チケット</Text>
          <AppIcon icon="ticket" size={11} color={theme.colors.icon.primary} />
          <Text bold fontSize={12}>
            {price}
          </Text>
          <Text fontSize={10}>枚</Text>
        </Layout>
      </Layout>
      {points.map((point) => (
        <BulletText key={point} pl={28} fontSize={14} lineHeight={21} style={brokenByPhrase}>
          {point}
        </BulletText>
      ))}
    </Layout>
  );
}
