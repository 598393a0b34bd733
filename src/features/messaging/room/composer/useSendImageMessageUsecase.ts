/*
 * Gets a picture from the camera or the library, asks the member to confirm it, and sends it under
 * a loading overlay. The outcome reaches the caller through onSent or onFailed, but neither is
 * called when the member gives up on the way or the sign-in changes during the upload.
 */
import { reportError } from "~/core/crash/crashReporter";
import { noteScreenInFront } from "~/core/navigation/screenInFront";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { usePickImage } from "~/member/pictures/usePickImage";
import { askToConfirm, showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import type { Writer } from "../../sending/readMessages";
import { sendPicture } from "../../sending/sendPicture";

type SendImage = {
  writer: Writer;
  fromLibrary: boolean;
  /** Awaited under the overlay. It must not fail: the server has the picture. */
  onSent(): Promise<void>;
  onFailed(): void;
};

async function upload(imageUri: string, { writer, onSent, onFailed }: SendImage) {
  // Noted before the wait and compared after it, so that a result which arrives under another
  // sign-in shows no dialog and touches no room.
  const signIn = currentSignIn();
  const unsent = await sendPicture(writer, imageUri);
  if (currentSignIn() !== signIn) return;
  // sendPicture answers with nothing when the picture has gone out. Otherwise it tells what to
  // show, and an error is reported only if there is one.
  if (!unsent) return onSent();
  if (unsent.error) reportError(unsent.error);
  showAlertDialog(unsent.told, unsent.message);
  onFailed();
}

export function useSendImageMessageUsecase() {
  const { pickImage } = usePickImage();
  // The question and the upload lie in one run, so the guard covers the time in which the dialog
  // is open too.
  const sending = useOneAtATime(async (imageUri: string, request: SendImage) => {
    if (await askToConfirm({ title: "画像を送信してよろしいですか？" })) {
      await withLoadingAndBackIgnored(() => upload(imageUri, request));
    }
  });

  async function sendImageMessage(request: SendImage) {
    // Has to be taken before the picker opens, while the room is still in front. A picture that
    // comes back after the member has left the room is dropped without a question.
    const isRoomInFront = noteScreenInFront();
    const imageUri = await pickImage(request).catch((error) => {
      showAlertDialog("画像が読み取れません");
      return reportError(error);
    });
    if (imageUri && isRoomInFront()) await sending.run(imageUri, request);
  }

  return { sendImageMessage };
}
