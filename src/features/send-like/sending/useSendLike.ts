import { useApolloClient } from "@apollo/client";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { showAlert, showFailureAlert } from "~/ui/overlays/alerts";
import { likeFailureTitle } from "../model/likeFailureTitle";
import { type Like, sendLikeOnce } from "./sendLikeOnce";
import { trackLike } from "./sentLikes";

/** How the caller follows a like. A viewer's `ApproachRequest` has them all. */
export type LikeSteps = { onBeforeStart?(): unknown; onSuccess?(): void; onError?(error: unknown): void };

type Options = {
  /** The operation can never cost tickets. */
  isFree?: boolean;
  /** It goes out only once `onBeforeStart` has ended. */
  waitsForStart?: boolean;
};

/** The last step of a like: it goes out once, and is told when it fails. Never rejects. */
export function useSendLike() {
  const client = useApolloClient();
  const refreshBalance = useRefreshBalance();

  return async function sendLike({ isFree, waitsForStart, ...like }: Like & Options, steps: LikeSteps = {}) {
    const outcome = await trackLike(like.targetUserId, like.kind, async () => {
      const start = steps.onBeforeStart?.();
      if (waitsForStart) await start;
      return { wasEarlier: await sendLikeOnce(client, like) };
    }).catch((error: unknown) => ({ error }));

    if (!isFree) refreshBalance();
    if ("error" in outcome) {
      steps.onError?.(outcome.error);
      return showFailureAlert(outcome.error, likeFailureTitle(outcome.error));
    }
    steps.onSuccess?.();
    if (outcome.wasEarlier)
      showAlert({
        title: "前回のいいねがすでに届いています",
        message: "今回は送信していないため、チケットは追加で使われていません",
      });
  };
}
