import { useApolloClient } from "@apollo/client";
import { type AppReviewTriggerEventType, CompleteRequestAppReviewDocument } from "~/api/generated";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { heldMember, readChangedCurrentUser } from "../current/serverReads";
import { useInternalReview } from "./InternalReviewProvider";
import { useStoreReview } from "./useStoreReview";

type Occasion = { triggerEvent: AppReviewTriggerEventType; onRequested?(): void };

// Through the root, since the dialog can outlast the screen that asked for it.
function openInquiry() {
  if (rootNavigationRef.isReady()) rootNavigationRef.navigate("Inquiry");
}

export function useReview() {
  const client = useApolloClient();
  const { openInternalReview } = useInternalReview();
  const { checkIsStoreReviewAvailable, requestStoreReview } = useStoreReview();

  /** Asks for a rating if the server wants that and the store could take one. Safe in a timer, and never fails. */
  async function requestReview({ triggerEvent, onRequested }: Occasion) {
    const signIn = currentSignIn();
    if (!heldMember(client)?.needsRequestAppReview || !(await checkIsStoreReviewAvailable())) return;

    try {
      await client.mutate({ mutation: CompleteRequestAppReviewDocument });
      await readChangedCurrentUser(client);
    } catch {
      return; // The member asked for nothing, so there is nothing to tell them.
    }
    if (currentSignIn() !== signIn) return;

    openInternalReview({
      triggerEvent,
      onStoreReview: () => requestStoreReview({ onRequested }),
      onPressInquiry: openInquiry,
    });
  }

  return { requestReview };
}
