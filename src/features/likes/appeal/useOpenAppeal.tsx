import { useApolloClient } from "@apollo/client";
import {
  ExecuteAppealDocument,
  ExecuteFreeAppealDocument,
  ExecuteInitialSubscriptionFreeAppealDocument,
  GetMyRunningAppealDocument,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { serverMessage } from "~/core/serverErrors";
import { memberVar } from "~/core/signIn/memberVar";
import { openInsufficientTicketModal } from "~/features/send-like/sheet/insufficientTicketModal";
import type { Client } from "~/member/current/serverReads";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { useTicket } from "~/member/tickets/TicketProvider";
import { useCanPay } from "~/member/tickets/useCanPay";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { APPEAL_SHEET_HEIGHT, AppealBottomSheetContent } from "./AppealBottomSheetContent";
import { countOf, type FreeAppeals, readFreeAppeals, readRunningAppeal } from "./appealReads";

/** The sheet is being opened, or an appeal is being started. */
const isBusyVar = memberVar(false);

/** The sheet belongs over the first tab, or over the day's cards, which slide over that tab by themselves. */
const routesUnderSheet = ["PickupTab", "SearchUser", "TopPicks", "Recommend", "Pickup"];

async function oneAtATime(action: () => Promise<void>) {
  if (isBusyVar()) return;
  isBusyVar(true);
  try {
    await action();
  } catch (error) {
    showFailureAlert(error, serverMessage(error) ?? "エラーが発生しました。時間をおいて再度やり直してください。");
  } finally {
    isBusyVar(false);
  }
}

function startOf({ isFirstPlanOpen, isMonthlyOpen }: FreeAppeals) {
  if (isFirstPlanOpen) {
    return { mutation: ExecuteInitialSubscriptionFreeAppealDocument, field: "executeInitialSubscriptionFreeAppeal" };
  }
  if (isMonthlyOpen) return { mutation: ExecuteFreeAppealDocument, field: "executeFreeAppeal" };
  return { mutation: ExecuteAppealDocument, field: "executeAppeal" };
}

async function startAppeal(client: Client, free: FreeAppeals, readBalance: () => Promise<void>) {
  const { mutation, field } = startOf(free);
  try {
    const { data } = await withLoadingAndBackIgnored(() => client.mutate({ mutation }));
    client.writeQuery({ query: GetMyRunningAppealDocument, data: { getMyRunningAppeal: data?.[field] ?? null } });
  } finally {
    closeBottomSheet();
    // Also after a failure: an answer that was lost may have started the appeal.
    for (const reading of [readRunningAppeal(client), readFreeAppeals(client), readBalance()])
      reading.catch(reportError);
  }
}

/** Gives the opener of the appeal sheet. It reads through the client, so its screen may leave meanwhile. */
export function useOpenAppeal() {
  const client = useApolloClient();
  const { refetchTicketCount } = useTicket();
  const canPay = useCanPay();

  async function start(free: FreeAppeals) {
    if (countOf(free) > 0 || (await canPay(costs.APPEAL))) return startAppeal(client, free, refetchTicketCount);
    closeBottomSheet({ onClosed: openInsufficientTicketModal });
  }

  async function open() {
    const [running, free] = await Promise.all([
      readRunningAppeal(client),
      readFreeAppeals(client),
      refetchTicketCount(),
    ]);
    // After slow answers the member may be somewhere else, and about to press where the sheet's button would come up.
    if (!routesUnderSheet.includes(rootNavigationRef.getCurrentRoute()?.name ?? "")) return;

    let hasChosen = false;
    function startOnce() {
      if (!hasChosen) void oneAtATime(() => start(free));
      hasChosen = true;
    }
    openBottomSheet({
      id: "AppealBottomSheet",
      snapPoints: [APPEAL_SHEET_HEIGHT],
      noPadding: true,
      renderContent: () => (
        <AppealBottomSheetContent isAppealRunning={!!running} freeAppeals={free} onPressStart={startOnce} />
      ),
    });
  }

  return () => void oneAtATime(open);
}
