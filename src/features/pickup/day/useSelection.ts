import { useApolloClient } from "@apollo/client";
import { useRef, useState } from "react";
import { SelectPickupUsersDocument, type SelectPickupUsersMutation } from "~/api/generated";
import { isToday } from "~/core/dates/dates";
import { createSwipeLog, leaveOutAnswered } from "~/features/swipe-deck/model/leaveOutAnswered";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { lastPickupFetchedAtVar, pickupSelectFailedVar } from "~/member/pickup/pickupStore";
import { type PickupSelectTrigger, useLogPickupSelectTrigger } from "~/member/pickup/useLogPickupSelectTrigger";
import { cardsOf, noDay, type PickupCard, type PickupSet, withSet } from "./model/day";

/** Holds the day, and asks the server for its set, one request at a time. Only a set that arrives changes the deck. */
export function useSelection() {
  const client = useApolloClient();
  const { refetchUnreadCount } = useCurrentUser();
  const logTrigger = useLogPickupSelectTrigger();
  const [swipeLog] = useState(createSwipeLog);
  const [day, setDay] = useState(noDay);
  const [status, setStatus] = useState<"idle" | "selecting" | "failed">("idle");
  const [isDayOver, setDayOver] = useState(false);
  const running = useRef<Promise<PickupCard[] | undefined>>(undefined);

  /** `askedAt` is the swipe log's moment at which the set was asked for. */
  function takeSet(set: PickupSet, askedAt: number) {
    const cards = leaveOutAnswered(cardsOf(set), swipeLog, askedAt);
    setDay((before) => withSet(before, set, cards));
    setStatus("idle");
    void refetchUnreadCount();
    return cards;
  }

  async function ask(trigger: PickupSelectTrigger) {
    logTrigger(trigger);
    setStatus("selecting");
    setDayOver(!isToday(lastPickupFetchedAtVar()));
    const askedAt = swipeLog.now();
    const set = await client
      .mutate<SelectPickupUsersMutation>({ mutation: SelectPickupUsersDocument, fetchPolicy: "no-cache" })
      .then(
        ({ data }) => data?.selectPickupUsers,
        () => undefined, // Told by the status.
      );

    running.current = undefined;
    pickupSelectFailedVar(!set);
    if (!set) return void setStatus("failed");
    lastPickupFetchedAtVar(new Date());
    return takeSet(set, askedAt);
  }

  /** Gives the cards that have arrived; nothing when it failed, or was dropped because a selection is running. */
  async function select(trigger: PickupSelectTrigger) {
    if (running.current) return undefined;
    running.current = ask(trigger);
    return running.current;
  }

  /** For after a change, of which a running selection may not know. It is never dropped. */
  async function reselect() {
    await running.current;
    // Whoever has waited beside this call has asked after the change too.
    return running.current ?? select("user_action");
  }

  return {
    day,
    setDay,
    status,
    /** The cards are an earlier day's, and today's are on their way. */
    isRenewing: status === "selecting" && isDayOver,
    swipeLog,
    takeSet,
    select,
    reselect,
  };
}

export type Selection = ReturnType<typeof useSelection>;
