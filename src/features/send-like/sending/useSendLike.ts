import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { showFailureAlert } from "~/ui/overlays/alerts";
import type { LikeKind } from "../model/approachTypes";
import { likeFailureTitle } from "../model/likeFailureTitle";
import { isLikeUnderWay, trackLike } from "./sentLikes";

/** How the caller follows a like. A viewer's `ApproachRequest` has them all. */
export type LikeSteps = { onBeforeStart?(): unknown; onCancel?(): void; onSuccess?(): void; onError?(): void };

type Like = {
  targetUserId: number;
  kind: LikeKind;
  send(): Promise<unknown>;
  /** The operation can never cost tickets. */
  isFree?: boolean;
  /** It goes out only once `onBeforeStart` has ended. */
  waitsForStart?: boolean;
};

/** The last step of a like: it goes out once, and is told when it fails. Never rejects. */
export function useSendLike() {
  const refreshBalance = useRefreshBalance();

  return async function sendLike({ targetUserId, kind, send, isFree, waitsForStart }: Like, steps: LikeSteps = {}) {
    if (isLikeUnderWay(targetUserId)) return steps.onCancel?.();

    const failure = await trackLike(targetUserId, kind, async () => {
      const start = steps.onBeforeStart?.();
      if (waitsForStart) await start;
      await send();
    }).catch((error: unknown) => ({ error }));

    if (!isFree) refreshBalance();
    if (!failure) return steps.onSuccess?.();
    steps.onError?.();
    showFailureAlert(failure.error, likeFailureTitle(failure.error));
  };
}
