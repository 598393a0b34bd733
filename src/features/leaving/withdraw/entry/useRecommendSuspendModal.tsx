/*
 * Suggests a suspension to a member who has come to withdraw. Each focus starts a short timer
 * unless the offer was already made or the member is suspending, and the timer opens a card modal.
 * Accepting leads to the suspension screen; declining just closes the card.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal, isModalShownNow } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { RoundPrimaryButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";
import { letters } from "../../LeavingPage";

const OFFER_DELAY_MS = 500;

/** Offers a suspension in place of the withdrawal, once for each visit. */
export function useRecommendSuspendModal() {
  const navigation = useNavigation();
  const { isSuspending } = useCurrentUser();
  // A ref, so the mark outlasts changes of focus without causing a render. A newly mounted screen
  // starts unmarked.
  const hasOffered = useRef(false);

  function offer() {
    // Tested when the timer fires and before the mark is set. An offer held back by another modal
    // is therefore not used up, and the next focus tries again.
    if (isModalShownNow()) return;
    hasOffered.current = true;
    openCardModal({
      id: "RecommendSuspendModal",
      renderContent: () => <RecommendSuspendModal onSuspend={() => navigation.navigate("Suspend")} />,
    });
  }

  useOnFocus(() => {
    if (hasOffered.current || isSuspending) return undefined;
    const timer = setTimeout(offer, OFFER_DELAY_MS);
    return () => clearTimeout(timer);
  });
}

/**
 * Navigation is handed over as onClosed, so it waits for the card to close and does not run under
 * it.
 */
function RecommendSuspendModal({ onSuspend }: { onSuspend(): void }) {
  return (
    <ModalContentTemplate
      title={"退会する前に休会を\n検討しませんか？"}
      wrapProps={{ px: 24 }}
      renderImage={() => null}
      renderDescription={() => (
        <Text {...letters}>
          再度ヴェルモリアをご利用する際に、現在のプロフィール情報が引き継がれ再審査の必要がなくなります。
        </Text>
      )}
      renderSubmitButton={() => (
        <>
          <RoundPrimaryButton label="休会する" onPress={() => closeModal({ onClosed: onSuspend })} />
          <RoundSecondaryButton label="退会手続きに進む" onPress={() => closeModal()} />
        </>
      )}
      onPressClose={() => closeModal()}
    />
  );
}
