import { crashReporter, reportError } from "~/core/crash/crashReporter";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { choosePhoto } from "~/platform/pictures/photos";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { notingSlot } from "./lostPhoto";
import { type ImageUpload, isAccepted, uploadImage } from "./uploadImage";

/** Without `fromLibrary`, the camera. */
type Source = { fromLibrary?: boolean };

type PickAndUpload = Source & {
  /** A picture that was taken before. */
  address?: string;
  /** Without it the picture is only picked. */
  uploadUrl?: string;
  formData?: ImageUpload["formData"];
  /** With an `uploadUrl`, only once the server has accepted the picture. */
  onPickedImage?(address: string): void;
  /** Close the sheet here: its window would hide the loading overlay. */
  onBeforeUploadImage?(): void;
  onUploadedImage?(response: Response): void;
};

type Steps = {
  pick(source: Source): Promise<string | undefined>;
  send(upload: ImageUpload): Promise<Response | undefined>;
};

/** The server has the picture: nothing that goes wrong now is told as a failed upload. */
function afterAcceptance(step: () => void) {
  try {
    step();
  } catch (error) {
    reportError(error);
  }
}

async function pickAndUpload({ pick, send }: Steps, request: PickAndUpload) {
  const { fromLibrary, uploadUrl, formData, onPickedImage, onBeforeUploadImage, onUploadedImage } = request;
  const signIn = currentSignIn();
  const hasMemberLeft = () => currentSignIn() !== signIn;

  try {
    const address = await (request.address ?? pick({ fromLibrary }));
    if (!address || hasMemberLeft()) return undefined;
    if (!uploadUrl) {
      onPickedImage?.(address);
      return address;
    }

    onBeforeUploadImage?.();
    const response = await send({ imageUri: address, uploadUrl, formData });
    if (!response || hasMemberLeft()) return undefined;
    if (!isAccepted(response)) {
      showAlertDialog("アップロードに失敗しました");
      crashReporter.notify({ name: "ImagePicker", message: "画像アップロード失敗" });
      return undefined;
    }

    afterAcceptance(() => onUploadedImage?.(response));
    afterAcceptance(() => onPickedImage?.(address));
    return address;
  } catch (error) {
    if (hasMemberLeft()) return undefined;
    showAlertDialog("画像が読み取れません");
    return reportError(error);
  }
}

/**
 * The one way a picture gets from the phone to the server. `allowsEditing` opens the crop editor after the choice.
 * A `slot` gets its photo also when the app ends behind the camera.
 */
export function usePickImage({ allowsEditing = true, slot }: { allowsEditing?: boolean; slot?: string } = {}) {
  const sending = useOneAtATime((upload: ImageUpload) => withLoadingAndBackIgnored(() => uploadImage(upload)));
  function pickImage({ fromLibrary }: Source) {
    const choose = () => choosePhoto({ fromLibrary, allowsEditing });
    return slot && !fromLibrary ? notingSlot(slot, choose) : choose();
  }

  return {
    /** While `pickAndUploadImage` sends. */
    uploading: sending.busy,
    /** Gives nothing when the member cancels. A failure reaches the caller. */
    pickImage,
    uploadImage,
    /** Gives the picked address on success. Tells the member of every failure, and passes none on. */
    pickAndUploadImage: (request: PickAndUpload) => pickAndUpload({ pick: pickImage, send: sending.run }, request),
  };
}
