// The likes of this run, which lists and buttons show before the server's lists are read again.
import { useReactiveVar } from "@apollo/client";
import { memberVar } from "~/core/signIn/memberVar";
import type { LikeKind } from "../model/approachTypes";

const underWayVar = memberVar<readonly number[]>([]);
const acceptedVar = memberVar<Readonly<Record<number, readonly LikeKind[]>>>({});

export const isLikeUnderWay = (targetUserId: number) => underWayVar().includes(targetUserId);

/** Marks the target until the like has its answer, and notes it once accepted. Ask `isLikeUnderWay` first. */
export async function trackLike<Answer>(targetUserId: number, kind: LikeKind, send: () => Promise<Answer>) {
  underWayVar([...underWayVar(), targetUserId]);
  try {
    const answer = await send();
    acceptedVar({ ...acceptedVar(), [targetUserId]: [...(acceptedVar()[targetUserId] ?? []), kind] });
    return answer;
  } finally {
    underWayVar(underWayVar().filter((id) => id !== targetUserId));
  }
}

/** Gives what the server has accepted for one member. */
export function useLikesSentTo() {
  const accepted = useReactiveVar(acceptedVar);
  return (targetUserId: number) => accepted[targetUserId] ?? [];
}
