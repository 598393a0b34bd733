// The messages in the form that the chat list takes.
import type { IMessage } from "react-native-gifted-chat";
import type { MatchWithOpponentUser, Message } from "~/api/records";
import { timeOf } from "./matches";
import { isAmong, type SentMessage } from "./messages";

export const FIRST_SYSTEM_MESSAGE_ID = 0;
export const CONCIERGE_USER_ID = 0;
const SYSTEM_USER_ID = -1;

const congratulation = "マッチングおめでとうございます！お相手のプロフィールを確認して、やりとりを進めましょう。";

/** Without `message`: the room's opening record, or what is still on its way. */
export type ChatRecord = IMessage & { createdAt: number; type?: Message["type"]; message?: Message };

type Conversation = {
  myId: number;
  match: Pick<MatchWithOpponentUser, "firstJudgedAt" | "opponentUser">;
  /** Both newest first. */
  messages: readonly Message[];
  onTheirWay: readonly SentMessage[];
};

/** Newest first. The last one is always the opening record, which carries the partner's card. */
export function toChatRecords({ myId, match, messages, onTheirWay }: Conversation): ChatRecord[] {
  const system = { _id: SYSTEM_USER_ID, name: "システム" };
  const concierge = { _id: CONCIERGE_USER_ID, name: "ヴェルモリア公式" };
  const sender = { _id: myId, name: "自分" };
  const receiver = { _id: match.opponentUser.id, name: match.opponentUser.profile.nickname ?? "" };

  function authorOf({ userId }: Message) {
    if (!userId) return concierge;
    return userId === receiver._id ? receiver : sender;
  }

  const now = Date.now();
  return [
    ...onTheirWay
      // The server may show a message before it has confirmed it.
      .filter((sent) => !isAmong(messages, myId, sent))
      .map(({ type, body, turn, createdAt }) => ({
        _id: `${turn}:${body}`,
        type,
        ...(type === "Image" ? { text: "", image: body } : { text: body }),
        createdAt,
        user: sender,
      })),
    ...messages.map((message) => ({
      _id: message.id,
      type: message.type,
      image: message.resizedImage?.imageUrlMedium,
      text: message.type === "CommunicationOptions" ? congratulation : (message.body ?? ""),
      createdAt: timeOf(message.createdAt) ?? now,
      user: authorOf(message),
      message,
    })),
    {
      _id: FIRST_SYSTEM_MESSAGE_ID,
      text: "",
      createdAt: timeOf(match.firstJudgedAt) ?? now,
      user: system,
      system: true,
    },
  ];
}
