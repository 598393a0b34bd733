import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { messageOf, type ReceivedLike } from "../receivedLikes";

/** Reveals the message of the like on top, once while the tab lives. */
export function useMessageReveal(top: ReceivedLike | undefined, allAnswered: () => Promise<unknown>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const revealed = useRef(new Set<string>());
  const approachMessage = messageOf(top);
  const key = top && approachMessage && `${top.id} ${approachMessage}`;

  const reveal = useEffectEvent(() => {
    if (!top || !approachMessage || !key || revealed.current.has(key) || !navigation.isFocused()) return;
    revealed.current.add(key);
    navigation.navigate("ApproachMessageModal", { user: top, approachMessage });
  });
  // The card before may still make a match, whose screen would cover the reveal while it plays.
  const revealWhenFree = useEffectEvent(() => void allAnswered().then(() => reveal()));

  useEffect(() => {
    if (key && isFocused) revealWhenFree();
  }, [key, isFocused]);
}
