import { memberVar } from "~/core/signIn/memberVar";
import { messageOf, type ReceivedLike } from "../receivedLikes";

const revealedVar = memberVar<readonly string[]>([]);

const keyOf = (senderId: number, message: string) => `${senderId} ${message}`;

/** The message of this like, as long as its words have not yet stood on the screen. */
export function unreadMessageOf(like: ReceivedLike | undefined) {
  const message = messageOf(like);
  return like && message && !revealedVar().includes(keyOf(like.id, message)) ? message : undefined;
}

export function noteRevealed(senderId: number, message: string) {
  revealedVar([...revealedVar(), keyOf(senderId, message)]);
}
