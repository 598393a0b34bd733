import { reportError } from "~/core/crash/crashReporter";
import { useTicket } from "./TicketProvider";

/** For after every answer of what can cost tickets: one that was lost may have been charged too. */
export function useRefreshBalance() {
  const { refetchTicketCount } = useTicket();
  return () => void refetchTicketCount().catch(reportError);
}
