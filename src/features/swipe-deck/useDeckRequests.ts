import { useReactiveVar } from "@apollo/client";
import { useEffect, useImperativeHandle, useRef } from "react";
import { shouldLikeUserIdVar, shouldSuperLikeUserIdVar } from "~/member/pickup/deckRequests";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import type { DeckProps, DeckUser, SwipeAction } from "./deckProps";

type Request = { userId: number; action: SwipeAction; onMissed?(): void };

type Stack = Pick<DeckProps<DeckUser>, "fromScreenName" | "componentRef"> & {
  topUserId: number | undefined;
  /** False when the stack is busy. */
  tryAction(action: SwipeAction): boolean;
};

const requestVars = [
  { action: "like", variable: shouldLikeUserIdVar },
  { action: "superLike", variable: shouldSuperLikeUserIdVar },
] as const;

/**
 * Throws that are asked for from outside, each for one member. A request waits while the stack is busy, and comes to
 * nothing once another member is on top. Gives the function to call when the stack is idle again.
 */
export function useDeckRequests({ fromScreenName, componentRef, topUserId, tryAction }: Stack) {
  const waiting = useRef<Request | undefined>(undefined);

  const attend = useSteadyCallback(() => {
    const request = waiting.current;
    if (!request) return;
    const isOnTop = request.userId === topUserId;
    if (isOnTop && !tryAction(request.action)) return;
    waiting.current = undefined;
    if (!isOnTop) request.onMissed?.();
  });

  const take = useSteadyCallback((request: Request) => {
    waiting.current?.onMissed?.();
    waiting.current = request;
    attend();
  });

  useImperativeHandle(componentRef, () => ({
    swipeMessageLike: (userId, onMissed) => take({ userId, action: "messageLike", onMissed }),
  }));

  const like = useReactiveVar(shouldLikeUserIdVar);
  const superLike = useReactiveVar(shouldSuperLikeUserIdVar);
  useEffect(() => {
    for (const { action, variable } of requestVars) {
      const request = variable();
      if (request?.targetScreenName !== fromScreenName) continue;
      variable(undefined);
      take({ userId: request.userId, action });
    }
  }, [like, superLike, fromScreenName, take]);

  useEffect(() => attend(), [topUserId, attend]);
  useEffect(() => () => waiting.current?.onMissed?.(), []);

  return attend;
}
