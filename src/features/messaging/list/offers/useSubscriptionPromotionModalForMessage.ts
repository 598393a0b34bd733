/*
 * Watches the first page of waiting matches and, after a delay on the tab, opens the plan offer
 * with three of the partners. `isDue` gathers the conditions, one effect runs the timer, and
 * `offer` opens the modal and sets the flag. Leaving the tab clears the flag, so the next stay can
 * bring a new offer.
 */
import { useReactiveVar } from "@apollo/client";
import { useNavigationState } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useAcceptedTimeLimitedMatchesNotHavingUserMessageQuery } from "~/api/generated";
import { memberVar } from "~/core/signIn/memberVar";
import { isMatchingTimeLimitStatus, sortMatchesByLastMatchedAt } from "../../model/matches";
import { OFFER_AFTER_MS, useSubscriptionPromotionModal } from "../../partner/useSubscriptionPromotionModal";

const ENOUGH_WAITING = 3;

const hasShownVar = memberVar(false);

/** Offers a plan to a man for whom several matches wait, once for each stay on the tab. */
export function useSubscriptionPromotionModalForMessage() {
  // Not the screen's focus: a room that opens over the tab does not end the stay.
  const isOnTab = useNavigationState(({ routes, index }) => routes[index]?.name === "MessageList");
  const hasShown = useReactiveVar(hasShownVar);
  const { lacksPlan, openSubscriptionPromotionModal } = useSubscriptionPromotionModal();
  // "cache-only" sends no request: until this page is in the cache, `data` is undefined, nobody is
  // waiting and no offer is due.
  const { data } = useAcceptedTimeLimitedMatchesNotHavingUserMessageQuery({
    variables: { input: { page: 1 } },
    fetchPolicy: "cache-only",
  });

  const waiting = (data?.acceptedTimeLimitedMatchesNotHavingUserMessage.matches ?? [])
    .filter((match) => match.latestMessage?.type === "FirstSystemMessageWhenMatch" && isMatchingTimeLimitStatus(match))
    .sort(sortMatchesByLastMatchedAt);
  const isDue = isOnTab && !hasShown && lacksPlan && waiting.length >= ENOUGH_WAITING;

  // An effect event sees the values of the latest render, so the timer can call it without
  // `waiting` among the dependencies.
  const offer = useEffectEvent(() => {
    openSubscriptionPromotionModal({
      users: waiting.slice(0, ENOUGH_WAITING).map(({ opponentUser }) => opponentUser),
      title: `メッセージを待っているお相手が${waiting.length}名以上います！`,
      desc: "有料会員のみメッセージを送れます",
    });
    hasShownVar(true);
  });

  useEffect(() => {
    if (!isOnTab) hasShownVar(false);
  }, [isOnTab]);

  // New data or a change of `isDue` clears the timer and starts the full delay again.
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => offer(), OFFER_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue, data]);
}
