/*
 * Shows a caption, a ticket icon and the number of tickets left. Without a count it shows a dash,
 * while a count of 0 is shown as 0.
 */
import { TicketIcon } from "../icons/drawn/marks";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";

export function RemainingTicketLabel({ ticketCount = "-" }: { ticketCount?: number | "-" }) {
  return (
    <Layout testID="RemainingTicketLabel" flexDirection="row" alignItems="center" justifyContent="center" gap={4}>
      <Text bold fontSize={10}>
        残チケット
      </Text>
      <Layout flexDirection="row" alignItems="center" gap={2}>
        <TicketIcon size={12} />
        <Text bold fontSize={12}>
          {ticketCount}
        </Text>
      </Layout>
    </Layout>
  );
}
