import { TicketIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";

/** The tickets that filling a row in for the first time will earn. */
export function TicketBonusIcon({ value }: { value: number }) {
  return (
    <Layout ml={4} flexDirection="row" alignItems="center" gap={2}>
      <TicketIcon size={20} />
      <Text fontWeight="600">+{value}</Text>
    </Layout>
  );
}
