/*
 * Decides when the message room asks for a rating, and leaves the asking itself to
 * `requestReview`. Each call restarts a short calm timer. When that runs out, `check` looks for an
 * unused occasion in the member's record, starts a second timer for the request and marks the
 * occasion as used on the device. Losing focus clears both timers.
 */
import { useApolloClient } from "@apollo/client";
import { differenceInDays } from "date-fns/differenceInDays";
import { useRef } from "react";
import { AppReviewTriggerEventType, useCreateUserEventLogMutation } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { DateUtils } from "~/core/dates/dates";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { getItem, setItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";
import { heldMember } from "../current/serverReads";
import { useReview } from "./useReview";

const calmMs = 1000;
const askAfterMs = 3000;

const firstMatch = {
  triggerEvent: AppReviewTriggerEventType.FirstMatch,
  mark: ASYNC_STORAGE_KEY.DONE_FIRST_MATCH_REQUEST_REVIEW,
};
const firstMessage = {
  triggerEvent: AppReviewTriggerEventType.FirstMessage,
  mark: ASYNC_STORAGE_KEY.DONE_FIRST_MESSAGE_RECEIVED_REQUEST_REVIEW,
};

const isRecent = (time: string | null | undefined) =>
  !!time && differenceInDays(DateUtils.now(), DateUtils.parseISO(time)) <= 3;

/**
 * The match goes first, and a message counts only while the match is recent too. Matched 2 days
 * ago with the mark set and a message 1 day ago gives `firstMessage`; matched 4 days ago gives
 * nothing.
 */
async function unusedOccasion(history: CurrentUser["userHistory"] | undefined) {
  if (!isRecent(history?.firstMatchedAt)) return undefined;
  if ((await getItem(firstMatch.mark)) !== "true") return firstMatch;
  if (!isRecent(history?.firstMessageReceivedAt)) return undefined;
  return (await getItem(firstMessage.mark)) !== "true" ? firstMessage : undefined;
}

type Timer = ReturnType<typeof setTimeout>;

/** For the message room, which may call it at every drawing: asks for a rating after the first match and message. */
export function useRequestReviewWhenMessageOpen() {
  const client = useApolloClient();
  const { requestReview } = useReview();
  const [createUserEventLog] = useCreateUserEventLogMutation();

  const isInFront = useRef(false);
  // Set from the moment an occasion is taken until the store has been asked. Meanwhile further
  // checks end at once, so one room cannot take both occasions in a row.
  const isPending = useRef(false);
  const checkTimer = useRef<Timer>(undefined);
  const askTimer = useRef<Timer>(undefined);

  // The dialog cannot be dismissed, so it must not open over a call or whatever else follows the room.
  useOnFocus(() => {
    isInFront.current = true;
    return () => {
      isInFront.current = false;
      clearTimeout(checkTimer.current);
      clearTimeout(askTimer.current);
    };
  });

  function onRequested() {
    const userEventLogInput = { eventName: "firstMatchReviewRequest" };
    createUserEventLog({ variables: { userEventLogInput } }).catch(() => {});
    isPending.current = false;
  }

  async function check() {
    if (isPending.current) return;
    const occasion = await unusedOccasion(heldMember(client)?.userHistory);
    // Reading the marks takes time, in which the room may have lost focus or another check may
    // have come first.
    if (!occasion || !isInFront.current || isPending.current) return;

    // The occasion is spent from here on, also when no dialog follows.
    isPending.current = true;
    // Started before the mark is written, with no wait in between, so that a loss of focus during
    // the writing still finds the timer to clear.
    askTimer.current = setTimeout(
      () => requestReview({ triggerEvent: occasion.triggerEvent, onRequested }),
      askAfterMs,
    );
    await setItem(occasion.mark, "true");
  }

  function requestReviewWhenMessageOpen() {
    clearTimeout(checkTimer.current);
    checkTimer.current = setTimeout(check, calmMs);
  }

  return { requestReviewWhenMessageOpen };
}
