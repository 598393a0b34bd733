import { createContext, type ReactNode, useContext, useEffect } from "react";
import { CurrentTicketDocument, useCurrentTicketQuery } from "~/api/generated";
import { useCurrentUser } from "../current/CurrentUserProvider";
import { readAfterChange, readAgain } from "../current/serverReads";

const TicketContext = createContext({
  purchasedTicketCount: 0,
  bonusTicketCount: 0,
  totalTicketCount: 0,
  /** For after the server has taken or given tickets. A failure reaches the caller. */
  refetchTicketCount: async () => {},
});

export function TicketProvider({ children }: { children: ReactNode }) {
  const { currentUser } = useCurrentUser();
  const { data, client } = useCurrentTicketQuery({ skip: !currentUser });
  const balance = data?.currentTicket;
  const purchasedTicketCount = balance?.purchaseTicket ?? 0;
  const bonusTicketCount = balance?.bonusTicket ?? 0;

  // Whatever changed the record may have changed the balance too. The reads end when the same balance comes twice.
  useEffect(() => {
    if (currentUser) readAgain(client, CurrentTicketDocument).catch(() => {});
  }, [currentUser, purchasedTicketCount, bonusTicketCount, client]);

  async function refetchTicketCount() {
    await readAfterChange(client, CurrentTicketDocument);
  }

  const totalTicketCount = purchasedTicketCount + bonusTicketCount;
  return (
    <TicketContext value={{ purchasedTicketCount, bonusTicketCount, totalTicketCount, refetchTicketCount }}>
      {children}
    </TicketContext>
  );
}

/** All counts are 0 until the server has told the balance. */
export const useTicket = () => useContext(TicketContext);
