/*
 * Decides when a room asks the member for a rating, once through an effect that follows the
 * screen's focus and once through a function that the sending code calls after a success. Both ask
 * only while the room is focused.
 */
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { AppReviewTriggerEventType } from "~/api/generated";
import type { Message } from "~/api/records";
import { sleepByPromise } from "~/core/sleep";
import { useRequestReviewWhenMessageOpen } from "~/member/rating/useRequestReviewWhenMessageOpen";
import { useReview } from "~/member/rating/useReview";
import { countPartnerMessages } from "../model/messages";

const SEVERAL_MESSAGES = 5;
const ASK_AFTER_MS = 500;

/** The room's two occasions to ask for a rating: a first match or message, and an exchange that is going well. */
export function useRatingRequests(messages: readonly Message[], myId: number) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { requestReviewWhenMessageOpen } = useRequestReviewWhenMessageOpen();
  const { requestReview } = useReview();

  // Has no dependency list and so runs after every render, which means that
  // requestReviewWhenMessageOpen must bear repeated calls.
  useEffect(() => {
    if (isFocused) requestReviewWhenMessageOpen();
  });

  // Only the partner's messages count: with 4 it stops, with 5 it goes on. Focus is asked from
  // navigation after the pause, because isFocused would still hold the value of an earlier render.
  async function requestReviewAfterSend() {
    if (countPartnerMessages(messages, myId) < SEVERAL_MESSAGES) return;
    await sleepByPromise(ASK_AFTER_MS);
    if (navigation.isFocused()) await requestReview({ triggerEvent: AppReviewTriggerEventType.SeveralMessageExchange });
  }

  return { requestReviewAfterSend };
}
