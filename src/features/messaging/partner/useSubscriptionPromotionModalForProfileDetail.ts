import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useGetMessagesQuery, useMatchWithOpponentUserQuery } from "~/api/generated";
import type { OtherUser } from "~/api/records";
import { nicknameOf } from "../model/matches";
import { useHeldMessages } from "../sending/heldMessages";
import { isWorthAnOffer, offerTextsOf } from "./profileOffer";
import { OFFER_AFTER_MS, useSubscriptionPromotionModal } from "./useSubscriptionPromotionModal";

/** Offers a plan to a man who looks at a partner to whom he cannot write, once for each opening of the screen. */
export function useSubscriptionPromotionModalForProfileDetail(user: OtherUser | undefined, matchId: number) {
  const isFocused = useIsFocused();
  const { lacksPlan, openSubscriptionPromotionModal } = useSubscriptionPromotionModal();
  const variables = { matchId };
  const match = useMatchWithOpponentUserQuery({ variables, skip: !user }).data?.matchWithOpponentUser;
  const held = useHeldMessages(matchId);
  const read = useGetMessagesQuery({ variables, skip: !match || !!held, fetchPolicy: "no-cache" });
  const messages = held ?? read.data?.messages;
  const [hasShown, setShown] = useState(false);
  const isDue = isFocused && !hasShown && lacksPlan && !!match && isWorthAnOffer(match);

  const offer = useEffectEvent(() => {
    if (!user) return;
    // On a slow line the latest message must do: it tells already whether anybody has written.
    const known = messages ?? [match?.latestMessage].filter((message) => !!message);
    openSubscriptionPromotionModal({ users: [user], ...offerTextsOf(nicknameOf(user), known) });
    setShown(true);
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => offer(), OFFER_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue, user, match, messages]);
}
