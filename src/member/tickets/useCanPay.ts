import { useApolloClient } from "@apollo/client";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { heldBalance, useTicket } from "./TicketProvider";

/**
 * For every price, at the press. A balance that is not known or seems too small is read once more before anybody is
 * told that tickets lack. When that fails, the purchase may go out: the server has the last word.
 */
export function useCanPay() {
  const client = useApolloClient();
  const { refetchTicketCount } = useTicket();

  return async function canPay(price: number) {
    const suffices = () => price <= (heldBalance(client).totalTicketCount ?? 0);
    return suffices() || withLoadingAndBackIgnored(refetchTicketCount).then(suffices, () => true);
  };
}
