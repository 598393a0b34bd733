/*
 * Builds the handlers for super, hyper, ultra and message likes, together with the price getters a
 * viewer needs to label them. The caller supplies the senders for super and message likes, while
 * hyper and ultra likes use the two mutations held here. The first three grades go straight from
 * the press to `sendLike`. A message like goes through `startMessageLike` first and reaches
 * `sendLike` only when that calls back with the text.
 */
import {
  type ApproachType,
  useHyperLikeFromMyLikeListMutation,
  useUltraLikeFromMyLikeListMutation,
} from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useCanPay } from "~/member/tickets/useCanPay";
import { closeBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { startMessageLike } from "../message/startMessageLike";
import type { HigherGrade } from "../model/approachTypes";
import { swipeLike } from "../model/swipeLike";
import { useLikesSentTo } from "./sentLikes";
import { type LikeTarget, useLikePrices } from "./useLikePrices";
import { type LikeSteps, useSendLike } from "./useSendLike";

export type HigherLikeOptions = {
  /** Goes to the server with a hyper or ultra like. */
  fromScreenName: string;
  /**
   * Its presence decides more than the super like: without it the hyper and ultra buttons are
   * flagged as hidden too.
   */
  sendSuperLike?(targetUserId: number): Promise<unknown>;
  sendMessageLike?(input: { targetUserId: number; approachMessage: string }): Promise<unknown>;
  /** The search's price for a woman's like to a man. */
  hasOneTicketPrice?: boolean;
  /** A plain or super like goes out only once the page has turned. */
  waitsForStart?: boolean;
};

/**
 * `sendLike` takes the whole request as its steps. `onCancel` is not one of them, and only the
 * message like calls it.
 */
type Request = LikeSteps & { user: LikeTarget; onCancel?(): void };

/** Everything above the plain like, with its prices, in the form that a profile viewer takes. */
export function useHigherLikes(options: HigherLikeOptions) {
  const { fromScreenName, sendSuperLike, sendMessageLike, hasOneTicketPrice, waitsForStart } = options;
  const { isIdentified } = useCurrentUser();
  const prices = useLikePrices(hasOneTicketPrice);
  const canPay = useCanPay();
  const likesSentTo = useLikesSentTo();
  const sendLike = useSendLike();
  // These two serve every screen, whatever their names say.
  const [sendHyperLike] = useHyperLikeFromMyLikeListMutation();
  const [sendUltraLike] = useUltraLikeFromMyLikeListMutation();

  // Reads no balance, so whoever calls the handler has to settle the price beforehand, as
  // `HigherLikeChoices` does before `onPress`.
  const handlerOf = (kind: HigherGrade, send: (targetUserId: number) => Promise<unknown>) => (request: Request) => {
    const targetUserId = request.user.id;
    // Hyper and ultra likes go out without waiting for `onBeforeStart` to end, even where the
    // screen sets `waitsForStart`.
    const waits = waitsForStart && kind === "SuperLike";
    return sendLike({ targetUserId, kind, send: () => send(targetUserId), waitsForStart: waits }, request);
  };

  const messageHandlerOf = (send: NonNullable<typeof sendMessageLike>) => async (request: Request) => {
    const targetUserId = request.user.id;
    // The caller is free while the member writes.
    request.onCancel?.();
    await startMessageLike({
      targetUserId,
      isIdentified,
      // A function rather than a result, so the price is compared with the balance when
      // `startMessageLike` asks, not when the button was pressed.
      canPay: () => canPay(prices.messageLike(request.user)),
      onSend(approachMessage, onAccepted) {
        closeBottomSheet();
        const sendMessage = () => send({ targetUserId, approachMessage });
        const onSuccess = () => {
          onAccepted();
          request.onSuccess?.();
        };
        // The later `onSuccess` replaces the one in `request`, so `onAccepted` runs first and the
        // caller's own step second. The other steps pass through unchanged.
        void sendLike({ targetUserId, kind: "MessageLike", send: sendMessage }, { ...request, onSuccess });
      },
    });
  };

  return {
    superLike: sendSuperLike && { onSuperLike: handlerOf("SuperLike", sendSuperLike) },
    hyperLike: {
      showHyperLikeButton: !!sendSuperLike,
      onHyperLike: handlerOf("HyperLike", (id) => sendHyperLike(swipeLike(id, fromScreenName))),
      // Looks only for an earlier hyper like to this member; likes of other kinds don't count
      // against it.
      checkIsAvailable: (user: LikeTarget) => !likesSentTo(user.id).includes("HyperLike"),
    },
    ultraLike: {
      showUltraLikeButton: !!sendSuperLike,
      onUltraLike: handlerOf("UltraLike", (id) => sendUltraLike(swipeLike(id, fromScreenName))),
    },
    messageLike: sendMessageLike && { onMessageLike: messageHandlerOf(sendMessageLike) },
    // The viewer's `isApproachedFromLoginUser` comes after the spread, so it wins over the value
    // stored on `user`.
    getHigherLikeTicketCount: (type: ApproachType, isApproachedFromLoginUser: boolean, user: LikeTarget) =>
      prices.higherLike(type, { ...user, isApproachedFromLoginUser }),
    getMessageLikeTicketCount: prices.messageLike,
  };
}
