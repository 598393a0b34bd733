import { maskEmail } from "~/core/text/formats";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { NoticeCard } from "../modals/NoticeCard";
import type { GuidanceEmail } from "./guidanceEmails";

/** From a modal, call `sendEmailWithModal` in its close callback: the host shows no second modal before that. */
export function useEmailSendWithModal({ mutation, modalId, modalTitle }: GuidanceEmail) {
  const email = useCurrentUser().currentUser?.email;

  const { run: sendEmailWithModal } = useOneAtATime(async () => {
    try {
      await withLoadingAndBackIgnored(mutation);
    } catch {
      return; // The client has reported it, and the member can press again.
    }
    openCardModal({
      id: modalId,
      renderContent: () => (
        <NoticeCard
          title={modalTitle}
          description={`${maskEmail(email)} 宛に\nメールを送信しました`}
          buttonLabel="OK"
        />
      ),
    });
  });

  return { sendEmailWithModal };
}
