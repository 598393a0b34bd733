import { useLayoutEffect, useRef } from "react";
import { useTicket } from "~/member/tickets/TicketProvider";

/** For a press, not for drawing. It knows the balance of that moment, also when a sheet has kept it since it opened. */
export function useCanPay() {
  const { totalTicketCount } = useTicket();
  const balance = useRef(totalTicketCount);
  useLayoutEffect(() => {
    balance.current = totalTicketCount;
  });
  return (price: number | undefined) => price !== undefined && price <= balance.current;
}
