import { useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { useCanPay } from "~/member/tickets/useCanPay";
import { showModalToRequireIdentification } from "../identity/identityModal";
import type { ApproachRequest, LikeRequest } from "../model/likeRequests";
import { useRecommendHigherLike } from "../recommend-higher/useRecommendHigherLike";
import { openLikeConfirmModal } from "./likeConfirmModal";
import { type HigherLikeOptions, useHigherLikes } from "./useHigherLikes";
import { useLikePrices } from "./useLikePrices";
import { useSendLike } from "./useSendLike";

type Send = (targetUserId: number) => Promise<unknown>;

type Options = HigherLikeOptions & {
  /** Without it the heart sends nothing. */
  sendLike?: Send;
  /** The plain like needs a proven identity. The message like always does. */
  needsIdentity?: boolean;
  /** Of a plain like that costs tickets; without it the like is free. It shows at first use, and when tickets lack. */
  confirmation?: { text: string; isGuideDue: boolean | null | undefined; readsMemberAfter?: boolean };
  /** One like that goes out in place of the paid one for as long as it is open. */
  freeLike?: {
    /** For the heart's label. */
    isOpen: boolean;
    /** Asked at the press, and may wait for the server. Never rejects. */
    checkIsOpen(): Promise<boolean>;
    isBeingChecked: boolean;
    send: Send;
  };
  /** A like to a much-liked member is held back once, for the search's sheet that recommends a higher one. */
  recommendsHigherLike?: boolean;
};

/** The request, with `step` added to its success. */
const afterSuccess = <Request extends ApproachRequest>(request: Request, step: () => void): Request => ({
  ...request,
  onSuccess() {
    request.onSuccess();
    step();
  },
});

/** The one sender behind every profile viewer. Spread what it gives into the viewer. */
export function useProfileLikes(options: Options) {
  const { needsIdentity, confirmation, freeLike, waitsForStart, recommendsHigherLike } = options;
  const { isIdentified, refetchChangedUser } = useCurrentUser();
  const prices = useLikePrices(options.hasOneTicketPrice);
  const canPay = useCanPay();
  const sendLike = useSendLike();
  const higherLikes = useHigherLikes(options);
  const recommend = useRecommendHigherLike(SWIPE_FROM_SCREEN_NAME.searchUser);
  const [hasConfirmed, setHasConfirmed] = useState(false);

  async function sendPlainLike(request: ApproachRequest, send: Send, isFree: boolean) {
    const userId = request.user.id;
    await sendLike(
      { targetUserId: userId, kind: "NormalLike", send: () => send(userId), isFree, waitsForStart },
      request,
    );
    if (recommendsHigherLike) recommend.ignoreCount.onSwipedRight({ userId, approachType: "NormalLike" });
  }

  function confirmThenSend(request: ApproachRequest, send: Send, text: string) {
    openLikeConfirmModal({
      user: request.user,
      text,
      price: prices.like(request.user),
      onConfirm() {
        setHasConfirmed(true);
        const readMember = () => void (confirmation?.readsMemberAfter && refetchChangedUser().catch(reportError));
        void sendPlainLike(afterSuccess(request, readMember), send, false);
      },
    });
  }

  function recommendHigherLike(request: LikeRequest, sendAsItIs: (request: ApproachRequest) => unknown) {
    const { user } = request;
    const { superLike, messageLike } = higherLikes;
    const asSuperLike = { ...request, onBeforeStart: request.onBeforeSuperLikeStart };
    const asMessageLike = { ...request, onBeforeStart: request.onBeforeMessageLikeStart };
    recommend.show(user, {
      like: { ticketCount: prices.like(user), send: (onSent) => sendAsItIs(afterSuccess(request, onSent)) },
      superLike: {
        ticketCount: prices.higherLike("SuperLike", user),
        send: (onSent) => superLike?.onSuperLike(afterSuccess(asSuperLike, onSent)),
      },
      messageLike: {
        ticketCount: prices.messageLike(user),
        send: (onSent) => messageLike?.onMessageLike(afterSuccess(asMessageLike, onSent)),
      },
    });
  }

  /** Opens the modal that has to come before this like, if one has. */
  async function askFirst(request: ApproachRequest, send: Send) {
    if (!confirmation) return false;
    const isGuideDue = confirmation.isGuideDue && !hasConfirmed;
    if ((await canPay(prices.like(request.user))) && !isGuideDue) return false;
    if (request.isInView()) confirmThenSend(request, send, confirmation.text);
    return true;
  }

  async function onLike(request: LikeRequest) {
    const send = options.sendLike;
    if (!send) return request.onCancel();
    if (needsIdentity && !isIdentified) {
      showModalToRequireIdentification();
      return request.onCancel();
    }
    if (freeLike) {
      const isFree = await freeLike.checkIsOpen();
      // Whoever has moved on takes the press for lost.
      if (!request.isInView()) return request.onCancel();
      if (isFree) return sendPlainLike(request, freeLike.send, true);
    }
    if (await askFirst(request, send)) return request.onCancel();
    if (recommendsHigherLike && recommend.checkShouldShow(request.user)) {
      recommendHigherLike(
        request,
        async (chosen) => (await askFirst(chosen, send)) || sendPlainLike(chosen, send, false),
      );
      return request.onCancel();
    }
    return sendPlainLike(request, send, !confirmation);
  }

  const promoBadge = prices.isOneTicketPromo ? ("oneTicketPromo" as const) : undefined;
  const likeBadge = freeLike?.isOpen ? ("free" as const) : promoBadge;
  return { ...higherLikes, like: { onLike, likeBadge, isWaiting: freeLike?.isBeingChecked } };
}
