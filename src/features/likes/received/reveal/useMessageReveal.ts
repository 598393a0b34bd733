import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { messageOf, type ReceivedLike } from "../receivedLikes";
import { unreadMessageOf } from "./revealedMessages";

/** Reveals the message of the like on top. Whoever leaves before its words stand there gets it again at the return. */
export function useMessageReveal(top: ReceivedLike | undefined) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const reveal = useEffectEvent(() => {
    const approachMessage = unreadMessageOf(top);
    if (!top || !approachMessage || !navigation.isFocused()) return;
    navigation.navigate("ApproachMessageModal", { user: top, approachMessage });
  });
  const topId = top?.id;
  const message = messageOf(top);
  useEffect(() => {
    if (isFocused) reveal();
  }, [topId, message, isFocused]);
}
