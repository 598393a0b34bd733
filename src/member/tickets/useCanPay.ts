import { useApolloClient } from "@apollo/client";
import { sleepByPromise } from "~/core/sleep";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { heldBalance, useTicket } from "./TicketProvider";

const longestWaitMs = 3000;

/**
 * For every price, at the press. A balance that is not known or seems too small is read once more before anybody is
 * told that tickets lack. When that fails, or none is known in time, the purchase may go out: the server has the last
 * word.
 */
export function useCanPay() {
  const client = useApolloClient();
  const { refetchTicketCount } = useTicket();

  return async function canPay(price: number) {
    const balance = () => heldBalance(client).totalTicketCount;
    if (price <= (balance() ?? 0)) return true;
    const read = () => Promise.race([refetchTicketCount(), sleepByPromise(longestWaitMs)]);
    return withLoadingAndBackIgnored(read).then(
      () => price <= (balance() ?? price),
      () => true,
    );
  };
}
