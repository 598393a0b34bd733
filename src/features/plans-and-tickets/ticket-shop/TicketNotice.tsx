/*
 * Shows the notes on tickets as bullets in one colour: the kinds of ticket, their validity periods
 * and the rules of use.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { Bullets } from "../pieces/Bullets";
import { TICKET_VALIDITY } from "../pieces/ticketValidity";

const color = theme.colors.text.secondary;

/**
 * The validity lead must stay last, because TicketNotice draws the periods it introduces right
 * below this list, indented by 16.
 */
const kinds = [
  "「購入チケット」とは、会員様が購入したチケットを指します",
  "「ボーナスチケット」とは、ヴェルモリアから無料で付与されたチケットを指します",
  TICKET_VALIDITY.lead,
];

const rules = [
  "チケットは、有効期限が近いものから消費されます",
  "購入チケットは、返金できません",
  "購入手続き完了後の会員様都合によるキャンセル（退会時を含む）はできません",
  "Apple ID決済で購入したチケットは、iOS版ヴェルモリアでのみ利用できます",
];

export function TicketNotice() {
  return (
    <Layout py={24} gap={16}>
      <Layout gap={8}>
        <Text bold>ヴェルモリアチケットについて</Text>
        <Text fontSize={12}>※必ずお読みください</Text>
      </Layout>
      <Layout gap={4}>
        <Bullets lines={kinds} color={color} />
        <Bullets lines={TICKET_VALIDITY.periods} color={color} pl={16} />
        <Bullets lines={rules} color={color} />
      </Layout>
    </Layout>
  );
}
