/*
 * Finds out whether the member is due a notice of today's lottery ticket and shows it at a free
 * moment. The first effect asks the server after a pause and keeps the answer in state. The second
 * waits until the screen is focused and uncovered, then opens the modal and logs it. A counter
 * shared by the screens that use the hook keeps them from announcing the same ticket twice.
 */
import { useApolloClient } from "@apollo/client";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import {
  GetShouldOpenVelmoriaJumboModalDocument,
  type GetShouldOpenVelmoriaJumboModalQuery,
  GetUserVelmoriaJumboTicketsCountDocument,
  type GetUserVelmoriaJumboTicketsCountQuery,
  InsertVelmoriaJumboModalLogDocument,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { memberVar } from "~/core/signIn/memberVar";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import type { Client } from "~/member/current/serverReads";
import { isScreenCoveredNow, useIsScreenCovered } from "~/ui/overlays/screenCovered";
import { openTicketModal } from "./ticketModal";

const PAUSE_BEFORE_CHECK_MS = 1000;
const PAUSE_BEFORE_MODAL_MS = 100;

/** How many announcements were made. Two screens can hold the same ticket, and only the first tells of it. */
const announcementsVar = memberVar(0);

type DueTicket = { count: number; announcementsBefore: number };

async function readDueTicket(client: Client): Promise<DueTicket | undefined> {
  // Noted before the queries go out, so an announcement made meanwhile is noticed. Two screens may
  // both note 0; the first raises it to 1, and the second finds 1 and drops its ticket.
  const announcementsBefore = announcementsVar();
  // If either query fails, both answers are lost and no ticket is kept.
  const [due, tickets] = await Promise.all([
    client.query<GetShouldOpenVelmoriaJumboModalQuery>({
      query: GetShouldOpenVelmoriaJumboModalDocument,
      fetchPolicy: "no-cache",
    }),
    client.query<GetUserVelmoriaJumboTicketsCountQuery>({
      query: GetUserVelmoriaJumboTicketsCountDocument,
      fetchPolicy: "no-cache",
    }),
  ]);
  if (!due.data.getShouldOpenVelmoriaJumboModal) return undefined;
  return { count: tickets.data.getUserVelmoriaJumboTicketsCount?.count ?? 0, announcementsBefore };
}

/** Asks once in the calling screen's life for today's lottery ticket, and tells of it when nothing else is in the way. */
export function useGetVelmoriaJumboTicketModal() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const isLotteryOn = !!useCurrentUser().featureFlags.featureFlagVelmoriaJumbo;
  const hasAsked = useRef(false);
  const [ticket, setTicket] = useState<DueTicket>();

  useEffect(() => {
    if (!isLotteryOn || hasAsked.current) return;
    const timer = setTimeout(() => {
      // Set only when the timer fires, so a pause cut short leaves the question open for the next
      // run. A failed read is not repeated.
      hasAsked.current = true;
      readDueTicket(client).then(setTicket, reportError);
    }, PAUSE_BEFORE_CHECK_MS);
    return () => clearTimeout(timer);
  }, [isLotteryOn, client]);

  const isFocused = useIsFocused();
  const isCovered = useIsScreenCovered();
  useEffect(() => {
    if (!ticket || !isFocused || isCovered) return;
    const timer = setTimeout(() => {
      // Asked afresh, because the rendered values may lag behind. When something is in the way the
      // ticket stays, and a change of focus or cover starts the wait again.
      if (!navigation.isFocused() || isScreenCoveredNow()) return;
      // Dropped in either case, whether this screen announces it or another already has.
      setTicket(undefined);
      if (announcementsVar() !== ticket.announcementsBefore) return;
      announcementsVar(ticket.announcementsBefore + 1);
      openTicketModal(ticket.count);
      client.mutate({ mutation: InsertVelmoriaJumboModalLogDocument }).catch(reportError);
    }, PAUSE_BEFORE_MODAL_MS);
    return () => clearTimeout(timer);
  }, [ticket, isFocused, isCovered, navigation, client]);
}
