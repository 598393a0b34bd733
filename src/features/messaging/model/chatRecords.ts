// The messages in the form that the chat list takes.
import type { IMessage } from "react-native-gifted-chat";
import type { MatchWithOpponentUser, Message } from "~/api/records";
import { oncePer } from "~/core/oncePer";
import { timeOf } from "./matches";
import { isAmong, type SentMessage } from "./messages";

export const FIRST_SYSTEM_MESSAGE_ID = 0;
export const CONCIERGE_USER_ID = 0;
const SYSTEM_USER_ID = -1;

const congratulation = "マッチングおめでとうございます！お相手のプロフィールを確認して、やりとりを進めましょう。";

/** Without `message`: the room's opening record, or what is still on its way. */
export type ChatRecord = IMessage & { createdAt: number; type?: Message["type"]; message?: Message };

/** For a screen reader, which does not see on which side a bubble stands. */
export function writerOf({ user }: Pick<ChatRecord, "user">, myId: number, partnerName: string) {
  if (user._id === myId) return "自分";
  return user._id === CONCIERGE_USER_ID ? "ヴェルモリア公式" : partnerName;
}

type Conversation = {
  myId: number;
  match: Pick<MatchWithOpponentUser, "firstJudgedAt">;
  /** Both newest first. */
  messages: readonly Message[];
  onTheirWay: readonly SentMessage[];
};

/** Kept with its message, so that only a changed message is drawn again. */
const recordOf = oncePer((message: Message): ChatRecord => ({
  _id: message.id,
  type: message.type,
  image: message.resizedImage?.imageUrlMedium,
  text: message.type === "CommunicationOptions" ? congratulation : (message.body ?? ""),
  createdAt: timeOf(message.createdAt) ?? Date.now(),
  user: { _id: message.userId || CONCIERGE_USER_ID },
  message,
}));

/** Newest first. The last one is always the opening record, which carries the partner's card. */
export function toChatRecords({ myId, match, messages, onTheirWay }: Conversation): ChatRecord[] {
  return [
    ...onTheirWay
      // The server may show a message before it has confirmed it.
      .filter((sent) => !isAmong(messages, myId, sent))
      .map(({ type, body, turn, createdAt }) => ({
        _id: `${turn}:${body}`,
        type,
        ...(type === "Image" ? { text: "", image: body } : { text: body }),
        createdAt,
        user: { _id: myId },
      })),
    ...messages.map(recordOf),
    {
      _id: FIRST_SYSTEM_MESSAGE_ID,
      text: "",
      createdAt: timeOf(match.firstJudgedAt) ?? Date.now(),
      user: { _id: SYSTEM_USER_ID },
      system: true,
    },
  ];
}
