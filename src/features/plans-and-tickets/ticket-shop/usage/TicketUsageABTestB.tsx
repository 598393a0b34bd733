/*
 * Shows what tickets buy as small cards under headings, each card reading like an equation: so
 * many tickets equal this icon. TicketUsageABTestB chooses the groups and cards for the member,
 * Group draws a heading with its row of cards and caption, and DescCard draws one card. Icons
 * travel as components and not as elements, so the same one can be drawn at 28 in a heading and at
 * 36 in a card.
 */
import type { ComponentType, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { MessageLikeIcon, SuperLikeIcon } from "~/ui/icons/drawn/likes";
import { EqualIcon, ExchangeIcon, TicketIcon } from "~/ui/icons/drawn/marks";
import { AppealIcon, HeartIcon, UndoSkipIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import ticketCanDo from "../../../../../assets/images/paidTicket/illust_ticket_can_do.webp";

const { background, border, icon, text } = theme.colors;

type Sized = { size: number };
/**
 * An icon fits here if `size` is all it needs. Like and PickBack wrap icons that are also given
 * colours.
 */
type Icon = ComponentType<Sized>;

/**
 * Line and fill share one colour, which makes the heart solid. Defined outside the components,
 * these wrappers keep their identity between renders, so React does not mount the icons anew each
 * time.
 */
const Like = ({ size }: Sized) => <HeartIcon size={size} color={icon.primary} fillColor={icon.primary} />;
const PickBack = ({ size }: Sized) => <UndoSkipIcon size={size} color={icon.primary} />;

/** What tickets buy, with the number that each thing takes. */
export function TicketUsageABTestB() {
  const { isMan, featureFlags } = useCurrentUser();
  // The appeal group needs both a man and the feature flag, while the message card needs only a
  // man. For other members the second group holds a single card, which stays at the start of its
  // row. A "+" marks tickets that come on top of a usual like, and "~" marks a lowest number.
  return (
    <Layout mt={8} pb={12} gap={16}>
      <Image
        source={ticketCanDo}
        accessibilityLabel="ヴェルモリアチケットでできること"
        width="100%"
        height={80}
        contentFit="contain"
        hideLoading
      />
      <Layout gap={28}>
        <Group
          Icon={Like}
          title="各ページでのいいね"
          caption="ピックアップされたお相手へのいいねでは、チケットは消費されません"
        >
          <DescCard title="通常会員へ" quantity="3" Icon={Like} />
          <DescCard title="トップヴェルモリアへ" quantity="5" Icon={Like} />
        </Group>
        <Group Icon={SuperLikeIcon} title="いろんないいね" caption="通常のいいねに加えてチケットが必要です">
          {isMan && <DescCard title="メッセージ付き" quantity={`+${costs.MESSAGE_LIKE}`} Icon={MessageLikeIcon} />}
          <DescCard title="優先表示" quantity={`+${costs.SUPER_LIKE}~`} Icon={SuperLikeIcon} />
        </Group>
        {isMan && featureFlags.featureFlagAppeal && (
          <Group Icon={AppealIcon} title="アピール">
            <DescCard title="優先表示" quantity={costs.APPEAL} Icon={AppealIcon} />
          </Group>
        )}
        <Group Icon={PickBack} title="繋がりを復活">
          <DescCard title="スキップを戻す" quantity={costs.UNDO_SKIP} Icon={PickBack} />
          <DescCard title="再マッチング" quantity={costs.RE_MATCH} Icon={ExchangeIcon} />
        </Group>
      </Layout>
    </Layout>
  );
}

function Group({
  Icon,
  title,
  caption,
  children,
}: {
  /**
   * The capital letter matters: JSX takes a lower-case tag for a built-in element and would not
   * use this prop.
   */
  Icon: Icon;
  title: string;
  caption?: string;
  children: ReactNode;
}) {
  // `!!` turns an empty caption into false, so that no bare string reaches the layout.
  return (
    <Layout gap={10}>
      <Layout flexDirection="row" alignItems="center" gap={8}>
        <Icon size={28} />
        <Text bold fontSize={20}>
          {title}
        </Text>
      </Layout>
      <Layout flexDirection="row" justifyContent="space-between">
        {children}
      </Layout>
      {!!caption && (
        <Text fontSize={12} lineHeight={18} color={text.secondary} style={brokenByPhrase}>
          {caption}
        </Text>
      )}
    </Layout>
  );
}

/**
 * `quantity` is a string where it carries a sign, as in the "+" costs, and may otherwise be the
 * bare number from the constants.
 */
function DescCard({ title, quantity, Icon }: { title: string; quantity: string | number; Icon: Icon }) {
  return (
    <Layout style={styles.card}>
      <Layout py={6} backgroundColor={background.light}>
        <Text bold align="center" fontSize={14}>
          {title}
        </Text>
      </Layout>
      <Layout py={16} flexDirection="row" alignItems="center" justifyContent="space-evenly">
        <Layout flexDirection="row" alignItems="center" gap={4}>
          <TicketIcon size={18} />
          <Text bold fontSize={18}>
            {quantity}
            <Text bold fontSize={12}>
              枚
            </Text>
          </Text>
        </Layout>
        <EqualIcon />
        <Icon size={36} />
      </Layout>
    </Layout>
  );
}

/**
 * Two cards of 49% leave 2% of the row between them. Once the row is wider than about 510, the
 * maximum of 250 takes over and the gap grows instead of the cards.
 */
const styles = StyleSheet.create({
  card: {
    width: "49%",
    maxWidth: 250,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: border.secondary,
  },
});
