/*
 * Offers to take up a match again for tickets. A choice in the sheet starts a run that checks
 * whether the member can pay, sends the mutation, refreshes the balance and the list, and then
 * brings the list to its top. A failed check ends the run early, whereas a failed mutation is
 * reported and the later steps still follow.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { ReMatchDocument } from "~/api/generated";
import type { MatchWithOpponentUser, User } from "~/api/records";
import { serverMessage } from "~/core/serverErrors";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { openTicketSheet } from "~/features/send-like/sheet/openTicketSheet";
import { TicketChoiceButton } from "~/features/send-like/sheet/TicketChoiceButton";
import { UsingTicketItemHalfModal } from "~/features/send-like/sheet/UsingTicketItemHalfModal";
import { TICKET_CONSTANTS } from "~/member/tickets/ticketConstants";
import { useCanPay } from "~/member/tickets/useCanPay";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { ClockIcon } from "~/ui/icons/plain";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import background from "../../../../assets/images/matched/matched_background.webp";
import { changeHeldMatch } from "../common/heldMatch";
import { nicknameOf } from "../model/matches";

/**
 * Both the payment check and the text of the sheet read this, so the member is asked for the same
 * number that is checked.
 */
const price = TICKET_CONSTANTS.NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM.RE_MATCH;

type List = { refetchMatchList(): Promise<unknown>; toListTop(): void };

/** Buys a released match another day. */
export function useRematch({ refetchMatchList, toListTop }: List) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const canPay = useCanPay();
  const refreshBalance = useRefreshBalance();

  async function send(matchId: number) {
    try {
      // A rejected mutation skips the step after it, so the held match changes only after a
      // success. Its `reMatchedAt` is then the phone's time, not one from the server's answer.
      await client.mutate({ mutation: ReMatchDocument, variables: { matchId } });
      changeHeldMatch(client, matchId, { timeLimitStatus: "WithinTimeLimit", reMatchedAt: new Date().toISOString() });
    } catch (error) {
      // The error ends here and is not thrown on, which is what lets the refreshes below run. The
      // fixed text is for errors without a message from the server.
      showFailureAlert(error, serverMessage(error) ?? "エラーが発生しました");
    }
    // After a failure too: perhaps only the answer was lost.
    refreshBalance();
    // Awaited, so `send` settles only when the refetch has; the balance refresh is started and not
    // waited for.
    await refetchMatchList();
  }

  const reMatch = useOneAtATime(async (matchId: number) => {
    // The check takes time, and the member may have moved to another screen meanwhile. The ticket
    // screen therefore opens only if this one is still in front; in both cases nothing is sent.
    if (!(await canPay(price))) return navigation.isFocused() && navigation.navigate("PaidTicket");
    await withLoadingAndBackIgnored(() => send(matchId));
    toListTop();
  });

  function offerRematch({ id, opponentUser }: MatchWithOpponentUser) {
    openTicketSheet({
      id: "RematchConfirmModal",
      snapPoint: 480,
      renderContent: (choose) => (
        <RematchConfirmModalContent user={opponentUser} onSubmit={() => choose(() => reMatch.run(id))} />
      ),
    });
  }

  return { offerRematch };
}

function RematchConfirmModalContent({ user, onSubmit }: { user: User; onSubmit(): void }) {
  return (
    <UsingTicketItemHalfModal
      profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
      backgroundImage={background}
      icon={<ClockIcon size={18} />}
      iconBackgroundColor={theme.colors.white}
      title={`${nicknameOf(user)}さんと\n再マッチングしますか?`}
      description={`チケット${price}枚でもう一度やりとりができます。\nメッセージ送信期限は24時間です`}
    >
      <TicketChoiceButton icon={<ClockIcon size={16} />} label="再マッチング" onPress={onSubmit} />
    </UsingTicketItemHalfModal>
  );
}
