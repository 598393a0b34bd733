import { reportError } from "~/core/crash/crashReporter";
import type { CameraHandle } from "~/platform/pictures/Camera";
import { deletePicture } from "~/platform/pictures/localFiles";
import { cropPhoto, measurePhoto } from "~/platform/pictures/photos";
import { showAlertDialog } from "~/ui/overlays/alerts";
import type { DocumentPicture } from "../documents/pictures/documentPicture";
import { framedPart } from "./cardFrame";

/** A selfie is shown whole, a document as it lay in the frame. Tells a failure, and then gives nothing. */
export async function takePicture(
  camera: CameraHandle | null,
  isSelfie: boolean,
): Promise<DocumentPicture | undefined> {
  let uri: string | undefined;
  try {
    uri = await camera?.takePhoto();
    if (!uri) return undefined;
    return { uri, shown: isSelfie ? { uri, ...(await measurePhoto(uri)) } : await cropPhoto(uri, framedPart) };
  } catch (error) {
    if (uri) deletePicture(uri);
    showAlertDialog("写真撮影に失敗しました");
    return reportError(error);
  }
}
