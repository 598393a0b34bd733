/*
 * Gathers what is known about the day, the member, the swipes and this phone into one set of
 * facts, lets nextNotice choose a single notice from them, and gives useNoticeTurn a way to open
 * each kind. Nothing is queued here: every drawing builds the facts anew, and showing or answering
 * a notice changes the state behind them, which brings the next one forward. Bonus, free super
 * like and the two requests count as dealt with once shown, the certification notices once a
 * button is pressed. The caller gets back only the means to raise the identify request after a
 * refused swipe.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ClosePickupAlertDocument } from "~/api/generated";
import { useLegalDocumentModal, usePrivacyPolicyModal } from "~/features/consent/useConsentModals";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { lastRequestIdentifyModalShownAtVar } from "~/member/pickup/pickupStore";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { isInVelmoriaTicketChance } from "../day/model/day";
import type { PickupCycle } from "../day/usePickup";
import { PickupTutorialModalContent } from "../tutorial/PickupTutorialModalContent";
import { nextNotice, type PickupFacts, type PickupNotice } from "./model/pickupNotices";
import {
  BonusModalContent,
  CertificationCompletedModalContent,
  FreeSuperLikeModalContent,
  IdentificationRequestModalContent,
  RequestJobCertificationModalContent,
} from "./noticeContents";
import { openNotice } from "./openNotice";
import { useNoticeTurn } from "./useNoticeTurn";
import { useRaisedNotices } from "./useRaisedNotices";
import { type CertificationType, useSeenNotices } from "./useSeenNotices";

/** Shows the pickup's notices one after the other. */
export function useModalHandler(pickup: PickupCycle, isReady: boolean) {
  const { day, needsTutorial, isLimitReached, swipes, extension } = pickup;
  const client = useApolloClient();
  const navigation = useNavigation();
  const { isIncomeConfirmed, isJobCertified } = useCurrentUser();
  const { hasUnagreedDocument, openLegalDocumentAgreementModal } = useLegalDocumentModal();
  const { hasUnagreedPrivacyPolicy, openPrivacyPolicyAgreementModal } = usePrivacyPolicyModal();
  const seen = useSeenNotices(day);
  // Reaching the limit is noticed inside this hook by comparing with the previous drawing,
  // starting from false. A pickup that mounts with its limit already reached therefore counts as
  // having just reached it.
  const { raised, raiseIdentifyRequest, lower } = useRaisedNotices({ isLimitReached, swipeCount: day.swipeCount });
  // Only closeTutorial writes here. The list lets nextNotice know that the tutorial is over while
  // needsTutorial may still be true, since the flag is not changed on this screen.
  const [opened, setOpened] = useState<readonly PickupNotice[]>([]);

  const facts: PickupFacts = {
    ...seen.facts,
    needsTutorial,
    isInVelmoriaTicketChance: isInVelmoriaTicketChance(day),
    bonusRule: day.bonusRule,
    isFreeSuperLike: swipes.likes.isFreeSuperLikeForSuperLikeInactiveUser,
    isIncomeConfirmed,
    isJobCertified,
    raised,
    hasUnagreedDocument,
    hasUnagreedPrivacyPolicy,
    isExtensionOffered: extension.isOffered,
  };
  // A swipe's answer may bring a match or the new member's tickets, and those come first.
  const mayOpen = isReady && seen.isRead && !swipes.isSwipeUnanswered;

  // Navigation waits for onClosed, so the settings do not arrive while the modal is still on its
  // way out.
  const closeAndOpenSettings = () => closeModal({ onClosed: () => navigation.navigate("PickUpSetting") });

  function closeTutorial() {
    // Not before: a notification can take the tutorial away, and the cards come only after it.
    setOpened(["PickupTutorialModal"]);
    closeAndOpenSettings();
  }

  function openCertificationNotice(id: PickupNotice, type: CertificationType) {
    // Marks first and then acts, for both buttons. A notice that goes away without either press
    // stays unmarked and can be due again. The wrapper also calls then without arguments, so a
    // press event does not reach closeModal as its options.
    const answering = (then: () => void) => () => {
      seen.markCertification(type);
      then();
    };
    openNotice(id, {
      content: (
        <CertificationCompletedModalContent
          certificationType={type}
          onPressSetJobCategory={answering(closeAndOpenSettings)}
          onPressClose={answering(closeModal)}
        />
      ),
    });
  }

  function noteIdentifyRequestClosed() {
    // useRaisedNotices reads this time among its closings, so reaching the limit again today
    // raises nothing, whether or not the mutation below succeeds. A refused swipe still raises the
    // request.
    lastRequestIdentifyModalShownAtVar(new Date());
    client.mutate({ mutation: ClosePickupAlertDocument }).catch(() => {}); // It only spares the next start a notice.
  }

  // Undefined keeps the turn waiting without losing anything, as the facts stay as they are.
  // ActionNews needs no entry below because useNoticeTurn hands it to the news queue.
  useNoticeTurn(mayOpen ? nextNotice(facts, opened) : undefined, {
    PickupTutorialModal: () =>
      openNotice("PickupTutorialModal", {
        content: <PickupTutorialModalContent close={closeTutorial} />,
        sideMargin: 0,
        modalProps: { animationInTiming: 500, backdropOpacity: 0.92 },
      }),
    PickupBonusModal: () =>
      openNotice("PickupBonusModal", {
        content: <BonusModalContent totalNumberOfPickup={day.totalNumberOfPickup} />,
        onShown: seen.markBonus,
      }),
    FreeSuperLikeModal: () =>
      openNotice("FreeSuperLikeModal", { content: <FreeSuperLikeModalContent />, onShown: seen.markFreeSuperLike }),
    IncomeCertificationCompletedModal: () => openCertificationNotice("IncomeCertificationCompletedModal", "income"),
    JobCertificationCompletedModal: () => openCertificationNotice("JobCertificationCompletedModal", "job"),
    RequestIdentify: () =>
      openNotice("RequestIdentify", {
        content: <IdentificationRequestModalContent />,
        modalProps: { onFinalize: noteIdentifyRequestClosed },
        // Lowered on showing, not on closing, so that it is not due again the moment it closes,
        // while a later refused swipe can still raise it anew.
        onShown: () => lower("RequestIdentify"),
      }),
    RequestJobCertification: () =>
      openNotice("RequestJobCertification", {
        content: <RequestJobCertificationModalContent />,
        sideMargin: 2.5 * SCREEN_PADDING_PX,
        // Once lowered it stays down for as long as the pickup is mounted, because
        // useRaisedNotices raises this request only once.
        onShown: () => lower("RequestJobCertification"),
      }),
    LegalDocumentAgreementModal: openLegalDocumentAgreementModal,
    PrivacyPolicyAgreementModal: openPrivacyPolicyAgreementModal,
    ContinuousPickupModal: extension.openOffer,
  });

  return { raiseIdentifyRequest };
}
