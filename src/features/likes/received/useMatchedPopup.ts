import { useReactiveVar } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { recentAcceptMatchVar } from "~/features/swipe-deck/send/recentAcceptMatch";
import type { ReceivedLike } from "./receivedLikes";
import { unreadMessageOf } from "./reveal/revealedMessages";

const clear = () => void recentAcceptMatchVar(undefined);

/**
 * A match is made under the matched screen. Its popup belongs to the first return to the tab, and to no later one; a
 * return that leads on to a message at once does not count.
 */
export function useMatchedPopup(likesSoFar: readonly ReceivedLike[]) {
  const navigation = useNavigation();
  const match = useReactiveVar(recentAcceptMatchVar);
  const [shownMatchId, setShownMatchId] = useState<number>();

  useOnFocus(() => {
    if (likesSoFar.some(unreadMessageOf)) return;
    const matchId = recentAcceptMatchVar()?.matchId;
    if (matchId === shownMatchId) clear();
    else setShownMatchId(matchId);
  });

  if (!match || match.matchId !== shownMatchId) return undefined;
  return {
    ...match,
    onEnd: () => recentAcceptMatchVar() === match && clear(),
    onPress() {
      clear();
      navigation.navigate("MessageRoom", { matchId: match.matchId });
    },
  };
}
