/*
 * Compares the Gold and Platinum plans feature by feature. A fixed table says what each plan
 * gives; every entry becomes a row with the title in the left half and one quarter of the width
 * for each plan. The heads above are two pictures of the same quarter width, so heads and cells
 * line up only while these shares agree. A separate note, placed by the caller, explains the sum
 * named on the ribbon.
 */
import { NUMBER_OF_TICKET_GRANTED, TICKET_VALUE_YEN } from "~/member/tickets/ticketConstants";
import { RankingIcon } from "~/ui/icons/drawn/badges";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { AppealIcon, ChatIcon, CheckIcon, FilterIcon, LockIcon, MessageReadIcon, TriangleIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone } from "~/ui/theme/sizes";
import bonusTickets from "../../../../../assets/icons/paid-plan/add-bonus-10ticket.webp";
import goldHead from "../../../../../assets/icons/paid-plan/gold-table-banner.webp";
import ribbon from "../../../../../assets/icons/paid-plan/platinum-recommend-ribbon-3.webp";
import platinumHead from "../../../../../assets/icons/paid-plan/platinum-table-banner.webp";
import type { Icon } from "./IconDisc";

const { colors } = theme;

/**
 * `yes` is drawn as a check and `partly` as a triangle, with `detail` in small type below.
 */
type Status = { mark: "yes" | "partly"; detail?: string };
/**
 * A feature without `gold` leaves that cell empty, while `platinum` is required. `canHaveBonus`
 * only permits the bonus marks; the table's caller has to switch them on as well.
 */
type Feature = { Icon: Icon; title: string; gold?: Status; platinum: Status; canHaveBonus?: boolean };

/**
 * A full feature may go without a detail, but a partial one must say what the limit is.
 */
const yes = (detail?: string): Status => ({ mark: "yes", detail });
const partly = (detail: string): Status => ({ mark: "partly", detail });

/**
 * A count of 10 gives a check with "月10枚" under it.
 */
const monthly = (count: number) => yes(`月${count}枚`);

/**
 * The titles serve as React keys and have to differ from one another.
 */
const features: Feature[] = [
  { Icon: ChatIcon, title: "メッセージ・通話", gold: yes(), platinum: yes() },
  {
    Icon: TicketIcon,
    title: "チケットプレゼント",
    gold: monthly(NUMBER_OF_TICKET_GRANTED.GOLD_PLAN_MONTHLY),
    platinum: monthly(NUMBER_OF_TICKET_GRANTED.PLATINUM_PLAN_MONTHLY),
    canHaveBonus: true,
  },
  { Icon: FilterIcon, title: "検索機能の拡充", gold: partly("一部"), platinum: yes("全部") },
  { Icon: RankingIcon, title: "トップピックスの\nいいね", platinum: yes("1回/日無料") },
  { Icon: AppealIcon, title: "アピール機能", gold: partly("チケット要"), platinum: yes("月1回無料") },
  { Icon: MessageReadIcon, title: "メッセージの既読確認", platinum: yes() },
  { Icon: LockIcon, title: "写真の完全非公開", platinum: yes() },
];

/**
 * Each entry is spread into the cells of its column. The name is also the spoken label of the head
 * picture, which has no text of its own for a screen reader.
 */
const columns = {
  gold: { name: "ゴールド", ground: "#FDFAF1" },
  platinum: { name: "プラチナ", ground: "#F5F5F7" },
};

export function PlanComparisonTable({ shouldShowBonusTicketInfo = false }: { shouldShowBonusTicketInfo?: boolean }) {
  // The ribbon is positioned absolutely, 23 above the top of the head row and over the right-hand
  // quarter, so it takes no room and moves nothing. It hangs into the gap under the heading.
  return (
    <Layout mt={16} gap={16}>
      <Text bold>有料プランでできること</Text>
      <Layout>
        <Layout flexDirection="row" justifyContent="flex-end">
          <Image source={goldHead} accessibilityLabel={columns.gold.name} {...headPicture} />
          <Image source={platinumHead} accessibilityLabel={columns.platinum.name} {...headPicture} />
          <Layout position="absolute" top={-23} right={0} w="25%" alignItems="center">
            <Image source={ribbon} accessibilityLabel="3万お得" width={70} height={45} hideLoading />
          </Layout>
        </Layout>
        {features.map((feature) => (
          <FeatureRow key={feature.title} {...feature} hasBonus={shouldShowBonusTicketInfo && !!feature.canHaveBonus} />
        ))}
      </Layout>
    </Layout>
  );
}

/**
 * The picture is stretched to fill a quarter of the row at a height of 35, whatever its own
 * proportions. The constant stands below the component that uses it, which works because it is
 * read only at rendering, after the module has loaded.
 */
const headPicture = {
  width: "100%",
  height: 35,
  contentFit: "fill",
  hideLoading: true,
  layoutProps: { w: "25%" },
} as const;

/**
 * One `hasBonus` governs the banner under the title and the "+10枚" in both cells, so they appear
 * together or not at all.
 */
function FeatureRow({ Icon, title, gold, platinum, hasBonus }: Feature & { hasBonus: boolean }) {
  return (
    <>
      <Layout flexDirection="row" style={{ minHeight: 56 }}>
        <Layout w="50%" py={8} flexDirection="row" alignItems="center" gap={8}>
          <Icon size={20} color={colors.icon.primary} />
          <Layout flex={1} gap={2}>
            <Text fontSize={isNarrowPhone ? 13 : 14} lineHeight={19}>
              {title}
            </Text>
            {hasBonus && (
              <Image
                source={bonusTickets}
                accessibilityLabel="今なら10枚増量中"
                width="95%"
                height={22}
                contentFit="contain"
                contentPosition="left"
                hideLoading
              />
            )}
          </Layout>
        </Layout>
        <StatusCell {...columns.gold} status={gold} hasBonus={hasBonus} />
        <StatusCell {...columns.platinum} status={platinum} hasBonus={hasBonus} />
      </Layout>
      <Divider thickness={0.7} />
    </>
  );
}

/**
 * Spoken in place of the icons. A partial Gold feature is read as "ゴールド: 制限があります".
 */
const spokenMarks = { yes: "利用できます", partly: "制限があります" };

function StatusCell({
  name,
  ground,
  status,
  hasBonus,
}: {
  name: string;
  ground: string;
  status?: Status;
  hasBonus: boolean;
}) {
  // The coloured ground is drawn even without a status, so that the column runs unbroken past
  // features the plan lacks.
  return (
    <Layout w="25%" py={8} alignItems="center" justifyContent="center" backgroundColor={ground}>
      {status && (
        <Layout
          accessible
          role="img"
          aria-label={`${name}: ${spokenMarks[status.mark]}`}
          h={24}
          justifyContent="center"
        >
          {status.mark === "yes" ? (
            <CheckIcon color={colors.primaryHard} />
          ) : (
            <TriangleIcon size={18} color={colors.icon.secondary} />
          )}
        </Layout>
      )}
      {!!status?.detail && <Text fontSize={11}>{status.detail}</Text>}
      {hasBonus && (
        <Text bold fontSize={12} color={colors.text.error}>
          +10枚
        </Text>
      )}
    </Layout>
  );
}

export function PlanComparisonNote() {
  // Only the yen value follows the constant. The 186 tickets and the "3万" are plain words, here
  // and in the ribbon's label, so a new ticket value means going over those too.
  return (
    <Layout px={16} py={12}>
      <Text fontSize={11} lineHeight={17} color={colors.text.secondary}>
        {`※「3万お得」は、ゴールドプランの特典に加えて、プラチナプランに含まれる特典を通常利用した場合にかかるチケット枚数186枚 (1枚あたり${TICKET_VALUE_YEN}円換算) を合算した金額です。 なお、チケット単価は当社内で設定された通常販売価格に基づいて算出しています。実際の提供内容や価格は変更となる場合があります \n※毎月のチケットプレゼントの有効期限は1ヶ月です`}
      </Text>
    </Layout>
  );
}
