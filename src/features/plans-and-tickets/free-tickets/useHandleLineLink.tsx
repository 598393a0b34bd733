/*
 * Links a member's LINE account and tells them how it went. The LINE sign-in yields an id token,
 * the mutation sends it to the server, and the answer leads to a thank-you card, an "already
 * linked" alert or a failure alert. After any of these the banners, the user and the ticket count
 * are read again.
 */
import { useApolloClient } from "@apollo/client";
import { BannerDocument, useLinkLineAccountAndGiveTicketMutation } from "~/api/generated";
import { crashReporter } from "~/core/crash/crashReporter";
import { useLineAuth } from "~/features/registration/login/useLineAuth";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { readAfterChange } from "~/member/current/serverReads";
import { BonusTicketCountEnum } from "~/member/tickets/bonusTickets";
import { useTicket } from "~/member/tickets/TicketProvider";
import { showConfirmOnlyOk, showFailureAlert } from "~/ui/overlays/alerts";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { NoticeCard } from "../modals/NoticeCard";

const title = "LINE連携";

function tellOutcome(isLinked: boolean | null | undefined) {
  // False, null and an absent answer all end here; the reward card needs a true.
  if (!isLinked) return showConfirmOnlyOk({ title, message: "すでに連携済みです" });
  openCardModal({
    id: "LineLinkCompleted",
    renderContent: () => (
      <NoticeCard
        title="ご登録ありがとうございます"
        description={`ヴェルモリアチケットを${BonusTicketCountEnum.LineAccountLinked}枚付与しました`}
        descriptionSize={12}
        buttonLabel="閉じる"
      />
    ),
  });
}

function tellFailure(error: unknown) {
  crashReporter.notify(error, { section: "LINE link", values: { from: "useHandleLineLink/_link" } });
  showFailureAlert(error, title, "連携に失敗しました");
}

/** Asks the member to add the official account as a friend, and links their LINE account for the reward. */
export function useHandleLineLink() {
  const client = useApolloClient();
  const { refetchChangedUser } = useCurrentUser();
  const { refetchTicketCount } = useTicket();
  // With no-cache the answer is not written to the Apollo cache, so the screens depend on the
  // reads after the link for new data.
  const [link] = useLinkLineAccountAndGiveTicketMutation({ fetchPolicy: "no-cache" });

  async function onIdToken(idToken: string) {
    // Both handlers go into one then, so a rejected link is reported and the function still
    // reaches the reads below. allSettled keeps one failed read from rejecting the group.
    await link({ variables: { idToken } }).then(
      ({ data }) => tellOutcome(data?.linkLineAccountAndGiveTicket),
      tellFailure,
    );
    // Also after a failure: only the answer may have been lost.
    void Promise.allSettled([readAfterChange(client, BannerDocument), refetchChangedUser(), refetchTicketCount()]);
  }

  return { handleLineLink: useLineAuth({ onIdToken }).handleLineAuth };
}
