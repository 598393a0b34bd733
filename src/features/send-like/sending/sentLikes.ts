// The likes of this run, which lists and buttons show before the server's lists are read again.
import { useReactiveVar } from "@apollo/client";
import { isAlreadyLiked } from "~/core/serverErrors";
import { memberVar } from "~/core/signIn/memberVar";
import type { LikeKind } from "../model/approachTypes";
import { EarlierLikeUnderWay } from "../model/likeFailureTitle";

type UnderWay = { targetUserId: number; kind: LikeKind; onFailure: (() => void)[] };

const underWayVar = memberVar<readonly UnderWay[]>([]);
const acceptedVar = memberVar<Readonly<Record<number, readonly LikeKind[]>>>({});

const underWayTo = (userId: number) => underWayVar().find(({ targetUserId }) => targetUserId === userId);

/**
 * For an offer that is made while a like to its member awaits the answer. Its grade and prices count that like as sent,
 * so it must not outlive a failure: the server would charge more than it shows.
 */
export function withdrawIfLikeFails(targetUserId: number, withdraw: () => void) {
  underWayTo(targetUserId)?.onFailure.push(withdraw);
}

// Two ultra likes at once: the charge of one could pass for that of the other, whose answer is lost.
const isInTheWay = (kind: LikeKind) => kind === "UltraLike" && underWayVar().some((like) => like.kind === kind);

const noteAccepted = (userId: number, kind: LikeKind) =>
  acceptedVar({ ...acceptedVar(), [userId]: [...(acceptedVar()[userId] ?? []), kind] });

/** Marks the target until the like has its answer, and notes it once accepted. One like to a member goes out at a time. */
export async function trackLike<Answer>(targetUserId: number, kind: LikeKind, send: () => Promise<Answer>) {
  if (underWayTo(targetUserId) || isInTheWay(kind)) throw new EarlierLikeUnderWay();
  const like: UnderWay = { targetUserId, kind, onFailure: [] };
  underWayVar([...underWayVar(), like]);
  try {
    const answer = await send();
    noteAccepted(targetUserId, kind);
    return answer;
  } catch (error) {
    // The like went out from elsewhere.
    if (kind === "NormalLike" && isAlreadyLiked(error)) noteAccepted(targetUserId, kind);
    for (const withdraw of like.onFailure) withdraw();
    throw error;
  } finally {
    underWayVar(underWayVar().filter((other) => other !== like));
  }
}

/** Gives what the server has accepted for one member. */
export function useLikesSentTo() {
  const accepted = useReactiveVar(acceptedVar);
  return (targetUserId: number) => accepted[targetUserId] ?? [];
}
