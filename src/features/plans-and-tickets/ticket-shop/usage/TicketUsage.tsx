/*
 * Lists what tickets can be used for, one card with a picture and a description per use. The cards
 * are plain data in `usages`, built once when the module loads; TicketUsage leaves out those that
 * do not apply to the member, and DescCard draws the rest.
 */
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone } from "~/ui/theme/sizes";
import backPickup from "../../../../../assets/images/paidTicket/illust_back_pickup.webp";
import higherLike from "../../../../../assets/images/paidTicket/illust_higher_like.webp";
import messageLike from "../../../../../assets/images/paidTicket/illust_message_like.webp";
import reMatch from "../../../../../assets/images/paidTicket/illust_re_match.webp";
import searchUser from "../../../../../assets/images/paidTicket/illust_search_user.webp";
import topPicks from "../../../../../assets/images/paidTicket/illust_top_picks.webp";

const { TOP_PICKS } = STANDARDIZED_TERMS;

/**
 * Leaving out `isForMen` shows the use to everyone.
 */
type Usage = { title: string; image: PictureSource; desc: string; isForMen?: boolean };

/**
 * The titles also serve as React keys, so no two may be the same. Ticket costs are taken from the
 * shared constants, so these texts follow when a cost changes. A `\n` forces a line break at that
 * place.
 */
const usages: Usage[] = [
  {
    title: "さがすでのいいね",
    image: searchUser,
    desc: "探したお相手にいいねを送ることができます。ランクの数と連動します",
  },
  {
    title: `${TOP_PICKS}でのいいね`,
    image: topPicks,
    desc: `人気会員にいいねを送ることができます。${TOP_PICKS}は日毎に更新されます。プロフィール詳細の閲覧や、いいねを送るにはプラチナプランになる必要があります`,
  },
  {
    title: "メッセージ付きいいね",
    image: messageLike,
    desc: `通常のいいねに加えてチケット${costs.MESSAGE_LIKE}枚使用で、\nお相手へのメッセージをいいねに添えられます。\n気になるお相手や人気のお相手にアピールしましょう`,
    isForMen: true,
  },
  {
    title: "上位いいね",
    image: higherLike,
    desc: `通常のいいねに加えてチケット${costs.SUPER_LIKE}枚~使用で、\nお相手に優先表示される特別ないいねを送れます。\n気になるお相手や人気のお相手にアピールしましょう`,
  },
  { title: "ピックアップを1枚戻す", image: backPickup, desc: "ピックアップ・お相手からのいいね画面で適用できます" },
  {
    title: "再マッチング",
    image: reMatch,
    desc: `ヴェルモリアチケットを${costs.RE_MATCH}枚利用すると、お相手と再マッチングされます。メッセージ送信期限は24時間です`,
  },
];

export function TicketUsage() {
  const { isMan } = useCurrentUser();
  // For a member who is not a man the entry marked `isForMen` yields false, which React does not
  // draw, so five of the six cards remain.
  return (
    <Layout mt={8} gap={16}>
      <Text bold>ヴェルモリアチケットでできること</Text>
      {usages.map((usage) => (isMan || !usage.isForMen) && <DescCard key={usage.title} {...usage} />)}
    </Layout>
  );
}

/**
 * Every picture gets the same box of 156 by 60, which keeps the cards alike. On a narrow phone the
 * side padding shrinks from 20 to 12 to leave the description more room.
 */
function DescCard({ title, image, desc }: Usage) {
  return (
    <Layout
      px={isNarrowPhone ? 12 : 20}
      py={20}
      gap={16}
      alignItems="center"
      borderWidth={0.5}
      borderRadius={8}
      borderColor={theme.colors.border.secondary}
    >
      <Text bold fontSize={14}>
        {title}
      </Text>
      <Image source={image} width={156} height={60} hideLoading />
      <Text align="center" fontSize={12} lineHeight={19} style={brokenByPhrase}>
        {desc}
      </Text>
    </Layout>
  );
}
