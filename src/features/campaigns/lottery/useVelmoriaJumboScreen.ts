/*
 * Supplies the lottery page with the current round, taken from the phone's clock, and the member's
 * ticket count for each round, read from the server on each look.
 */
import { useApolloClient } from "@apollo/client";
import { useState } from "react";
import {
  GetUserVelmoriaJumboTicketsCountByRoundDocument,
  type GetUserVelmoriaJumboTicketsCountByRoundQuery,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { readAgain } from "~/member/current/serverReads";
import { lotteryAt } from "./rounds";

export function useVelmoriaJumboScreen() {
  const client = useApolloClient();
  // Fixed while the page is open.
  const [lottery] = useState(() => lotteryAt(new Date()));
  // A missing key means not read yet, which TicketCount shows as no number; an answer without a
  // count is stored as 0.
  const [ticketsByRound, setTickets] = useState<Partial<Record<number, number>>>({});

  async function readTickets(round: number) {
    const answer = await readAgain<GetUserVelmoriaJumboTicketsCountByRoundQuery>(
      client,
      GetUserVelmoriaJumboTicketsCountByRoundDocument,
      { input: { round } },
    );
    // Merged into the held counts, so the answer for round 2 keeps that of round 1.
    setTickets((held) => ({ ...held, [round]: answer.getUserVelmoriaJumboTicketsCountByRound?.count ?? 0 }));
  }
  // Round 2 is asked after round 1 has answered, so a failure in round 1 also ends the second
  // read.
  useOnEachLook(
    () =>
      void readTickets(1)
        .then(() => readTickets(2))
        .catch(reportError),
  );

  return { ...lottery, ticketsByRound };
}
