import { Keyboard } from "react-native";
import { noteScreenInFront } from "~/core/navigation/screenInFront";
import { memberVar } from "~/core/signIn/memberVar";
import { closeBottomSheetOf, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import picture from "../../../../assets/images/message-like/illust_message_like.webp";
import { openIdentityModal } from "../identity/identityModal";
import { withdrawIfLikeFails } from "../sending/sentLikes";
import { openInsufficientTicketModal } from "../sheet/insufficientTicketModal";
import { MESSAGE_SHEET_HEIGHT, MessageLikeInputBottomSheetContent } from "./MessageLikeInputBottomSheetContent";

/** By target member, so that a message like that fails does not take its text with it. */
const unsentTextsVar = memberVar<Readonly<Record<number, string>>>({});

type MessageLike = {
  targetUserId: number;
  isIdentified: boolean;
  canPay(): Promise<boolean>;
  /** Runs at most once. It closes the sheet, and calls `onAccepted` when the server has taken the message. */
  onSend(approachMessage: string, onAccepted: () => void): void;
};

/** Opens the sheet in which the message is written, or tells what the member lacks for it. */
export async function startMessageLike({ targetUserId, isIdentified, canPay, onSend }: MessageLike) {
  if (!isIdentified) {
    return openIdentityModal({
      id: "RequestIdentificationForMessageLikeModalContent",
      picture,
      description: "いいねにメッセージを添えるには本人確認が必要です",
      isCompact: true,
    });
  }
  const isScreenInFront = noteScreenInFront();
  const isPayable = await canPay();
  if (!isScreenInFront()) return;
  if (!isPayable) return openInsufficientTicketModal();

  const keep = (text: string) => void unsentTextsVar({ ...unsentTextsVar(), [targetUserId]: text });
  const startText = unsentTextsVar()[targetUserId] ?? "";

  let isOver = false;
  function send(approachMessage: string) {
    if (isOver) return;
    isOver = true;
    Keyboard.dismiss();
    onSend(approachMessage, () => keep(""));
  }

  const sheet = {
    id: "MessageLikeInputBottomSheetContent",
    snapPoints: [MESSAGE_SHEET_HEIGHT],
    renderContent: () => (
      <MessageLikeInputBottomSheetContent startText={startText} onChangeText={keep} onPressSend={send} />
    ),
  };
  openBottomSheet(sheet);
  withdrawIfLikeFails(targetUserId, () => {
    isOver = true;
    closeBottomSheetOf(sheet);
  });
}
