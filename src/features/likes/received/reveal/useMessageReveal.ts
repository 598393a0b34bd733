import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { messageOf, type ReceivedLike } from "../receivedLikes";
import { unreadMessageOf } from "./revealedMessages";

/**
 * Reveals the message of each like that has come on top. Whoever leaves before its words stand there gets it again at
 * the return.
 */
export function useMessageReveal(top: ReceivedLike | undefined, likesSoFar: readonly ReceivedLike[]) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const reveal = useEffectEvent(() => {
    const user = likesSoFar.find(unreadMessageOf);
    const approachMessage = unreadMessageOf(user);
    if (!user || !approachMessage || !navigation.isFocused()) return;
    navigation.navigate("ApproachMessageModal", { user, approachMessage });
  });
  const topId = top?.id;
  const message = messageOf(top);
  useEffect(() => {
    if (isFocused) reveal();
  }, [topId, message, isFocused]);
}
