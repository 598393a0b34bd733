/*
 * Shows the benefits of the Gold or Platinum plan, followed by a line with two faces on how long
 * members took to find a partner. The plan type picks a title and a list from a fixed table, and
 * each entry becomes one row with its icon. Ticket counts come from shared constants, while the
 * other wording is written out here.
 */
import { NUMBER_OF_TICKET_GRANTED } from "~/member/tickets/ticketConstants";
import { RankingIcon } from "~/ui/icons/drawn/badges";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { ChatIcon, FilterIcon, HeartIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone } from "~/ui/theme/sizes";
import man from "../../../../../assets/images/paidPlan/profile_icon_man.webp";
import woman from "../../../../../assets/images/paidPlan/profile_icon_woman.webp";
import { type Icon, IconDisc } from "./IconDisc";

const { colors } = theme;

/**
 * `note` is a smaller second line for a condition on the benefit.
 */
type Benefit = { Icon: Icon; text: string; note?: string };

const messages = { Icon: ChatIcon, text: "マッチングしたお相手とのメッセージ・通話" };
/**
 * A count of 10 gives "毎月10枚チケットプレゼント".
 */
const monthlyTickets = (count: number) => ({ Icon: TicketIcon, text: `毎月${count}枚チケットプレゼント` });

/**
 * The keys of this table are also the values that `PlanBenefits` accepts as `type`. Within one
 * list the texts must differ, because they serve as React keys.
 */
const plans = {
  GOLD: {
    title: "ゴールドプラン特典",
    benefits: [
      messages,
      { Icon: FilterIcon, text: "さがすの絞り込み（一部）" },
      monthlyTickets(NUMBER_OF_TICKET_GRANTED.GOLD_PLAN_MONTHLY),
    ],
  },
  PLATINUM: {
    title: "プラチナプラン特典",
    benefits: [
      messages,
      { Icon: FilterIcon, text: "さがすの並び替え・絞り込み（全て）" },
      {
        Icon: RankingIcon,
        text: "トップピックスの最大50名を全閲覧・いいね可能",
        note: "いいねを送るには別途ヴェルモリアチケットが必要です",
      },
      monthlyTickets(NUMBER_OF_TICKET_GRANTED.PLATINUM_PLAN_MONTHLY),
    ],
  },
};

/** What a men's plan grants, and what members have made of it. */
export function PlanBenefits({ type }: { type: keyof typeof plans }) {
  const { title, benefits } = plans[type];
  return (
    <Layout gap={24}>
      <Layout gap={6}>
        <Text bold>{title}</Text>
        <Layout gap={4}>
          {benefits.map((benefit) => (
            <DescText key={benefit.text} {...benefit} />
          ))}
        </Layout>
      </Layout>
      <DescAchievement />
    </Layout>
  );
}

function DescText({ Icon, text, note }: Benefit) {
  // `!!note` turns the text into a boolean. Otherwise an empty note would itself be rendered
  // outside a `Text`, which React Native does not allow.
  return (
    <Layout flexDirection="row" alignItems="center" gap={8}>
      <IconDisc Icon={Icon} size={32} />
      <Layout flex={1}>
        <Text fontSize={14} lineHeight={20} style={brokenByPhrase}>
          {text}
        </Text>
        {!!note && (
          <Text fontSize={12} lineHeight={17} color={colors.text.secondary} style={brokenByPhrase}>
            {note}
          </Text>
        )}
      </Layout>
    </Layout>
  );
}

function DescAchievement() {
  // On a narrow phone the side padding, the gap and the font shrink, which leaves more width for
  // the sentence beside the fixed-size faces.
  return (
    <Layout px={isNarrowPhone ? 0 : 4} flexDirection="row" alignItems="center" gap={isNarrowPhone ? 6 : 8}>
      <Face source={woman} />
      <HeartIcon size={16} color={colors.icon.primary} fillColor={colors.icon.primary} />
      <Face source={man} />
      <Text bold fontSize={isNarrowPhone ? 13 : 14} lineHeight={22} style={{ flex: 1 }}>
        平均
        <Text bold fontSize={20} color={colors.primaryHard}>
          4
        </Text>
        {"ヶ月でハイクラス層との\nお付き合いに発展しています"}
      </Text>
    </Layout>
  );
}

function Face({ source }: { source: PictureSource }) {
  // A radius of 24 is half of the 48 by 48 picture, which makes the frame a circle.
  const frame = { borderRadius: 24, borderWidth: 1, borderColor: colors.icon.primary };
  return <Image source={source} width={48} height={48} hideLoading style={frame} />;
}
