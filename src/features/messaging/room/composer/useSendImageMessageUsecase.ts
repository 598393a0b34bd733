import { reportError } from "~/core/crash/crashReporter";
import { Constants } from "~/core/settings/constants";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { uploadImage } from "~/features/profile-edit/photos/uploadImage";
import { usePickImage } from "~/features/profile-edit/photos/usePickImage";
import { askToConfirm, showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

const uploadFailed = "アップロードに失敗しました";

type SendImage = {
  matchId: number;
  fromLibrary: boolean;
  /** Awaited under the overlay. It must not fail: the server has the picture. */
  onSent(): Promise<void>;
  onFailed(): void;
};

async function upload(imageUri: string, { matchId, onSent, onFailed }: SendImage) {
  const signIn = currentSignIn();
  const formData = { matchId: String(matchId) };
  const failure = await uploadImage({ imageUri, uploadUrl: Constants.API_URL.UPLOAD_IMAGE_MESSAGE, formData }).then(
    (response) => (response.ok ? undefined : new Error(uploadFailed)),
    (error: unknown) => error,
  );
  if (currentSignIn() !== signIn) return;
  if (!failure) return onSent();
  reportError(failure);
  showAlertDialog(uploadFailed);
  onFailed();
}

export function useSendImageMessageUsecase() {
  const { pickImage } = usePickImage();
  const sending = useOneAtATime(async (imageUri: string, request: SendImage) => {
    if (await askToConfirm({ title: "画像を送信してよろしいですか？" })) {
      await withLoadingAndBackIgnored(() => upload(imageUri, request));
    }
  });

  async function sendImageMessage(request: SendImage) {
    const signIn = currentSignIn();
    const imageUri = await pickImage(request).catch((error) => {
      showAlertDialog("画像が読み取れません");
      return reportError(error);
    });
    if (imageUri && currentSignIn() === signIn) await sending.run(imageUri, request);
  }

  return { sendImageMessage };
}
