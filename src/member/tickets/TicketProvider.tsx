import { useReactiveVar } from "@apollo/client";
import { createContext, type ReactNode, useContext, useEffect } from "react";
import { CurrentTicketDocument, type CurrentTicketQuery, useCurrentTicketQuery } from "~/api/generated";
import { useCurrentUser } from "../current/CurrentUserProvider";
import { type Client, memberAnswersVar, readAfterChange } from "../current/serverReads";

type Balance = { purchasedTicketCount?: number; bonusTicketCount?: number; totalTicketCount?: number };

function balanceOf(answer: CurrentTicketQuery | null | undefined): Balance {
  if (!answer?.currentTicket) return {};
  const purchasedTicketCount = answer.currentTicket.purchaseTicket ?? 0;
  const bonusTicketCount = answer.currentTicket.bonusTicket ?? 0;
  return { purchasedTicketCount, bonusTicketCount, totalTicketCount: purchasedTicketCount + bonusTicketCount };
}

/** The balance as it is now, for code that has waited since it was drawn. */
export const heldBalance = (client: Client) =>
  balanceOf(client.readQuery<CurrentTicketQuery>({ query: CurrentTicketDocument }));

const readBalance = (client: Client) => readAfterChange<CurrentTicketQuery>(client, CurrentTicketDocument);

type Tickets = Balance & {
  /** For after the server has taken or given tickets. A failure reaches the caller. */
  refetchTicketCount(): Promise<void>;
};

const TicketContext = createContext<Tickets>({ refetchTicketCount: async () => {} });

export function TicketProvider({ children }: { children: ReactNode }) {
  const { isUserLoaded } = useCurrentUser();
  const memberAnswers = useReactiveVar(memberAnswersVar);
  const { data, client } = useCurrentTicketQuery({ fetchPolicy: "cache-only" });
  const balance = balanceOf(data);
  const { purchasedTicketCount, bonusTicketCount } = balance;

  // Tickets are also bought in the browser and given by the operator, which leaves the member's record as it was.
  // The reads end when the same balance comes twice.
  useEffect(() => {
    if (isUserLoaded) readBalance(client).catch(() => {});
  }, [isUserLoaded, memberAnswers, purchasedTicketCount, bonusTicketCount, client]);

  async function refetchTicketCount() {
    await readBalance(client);
  }

  return <TicketContext value={{ ...balance, refetchTicketCount }}>{children}</TicketContext>;
}

/** The counts are missing until the server has told the balance. Whether a price can be paid is for `useCanPay`. */
export const useTicket = () => useContext(TicketContext);
