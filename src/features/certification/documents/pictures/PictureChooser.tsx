/*
 * Lets the member choose a picture from the library or the camera and hands it over as a
 * DocumentPicture. `pick` gets the photo and deals with its failures, and `choose` then decides
 * whether the result is still wanted. A wanted picture goes to onPicked first and onClose after
 * it.
 */
import { useEffect, useRef } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { ActionSheet, ActionSheetModal } from "~/features/profile-edit/photos/ActionSheet";
import { deletePicture } from "~/platform/pictures/localFiles";
import { chooseSizedPhoto, isCameraRefusal } from "~/platform/pictures/photos";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { type DocumentPicture, discardPicture } from "./documentPicture";
import { offerCameraSettings } from "./offerCameraSettings";

/** Gives nothing when the member cancels, or has been told of a failure. */
async function pick(fromLibrary: boolean, allowsEditing: boolean): Promise<DocumentPicture | undefined> {
  try {
    const photo = await chooseSizedPhoto({ fromLibrary, allowsEditing });
    if (!photo) return undefined;
    const { uri, width, height } = photo;
    // The slot divides by a side to find its proportions, so a photo with a side of 0 is of no
    // use: its file is deleted and the alert below the catch follows.
    if (width > 0 && height > 0) return { uri, shown: { uri, width, height } };
    deletePicture(uri);
  } catch (error) {
    // Returning here skips the general alert, so a refused camera brings up the offer alone.
    if (isCameraRefusal(error)) return void offerCameraSettings();
    reportError(error);
  }
  showAlertDialog("画像が読み取れません");
  return undefined;
}

type Props = {
  isVisible: boolean;
  /** Opens the crop editor after the choice. */
  allowsEditing?: boolean;
  onPicked(picture: DocumentPicture): void;
  onClose(): void;
};

/** Library or camera. It stays open until one of them has given a picture. */
export function PictureChooser({ isVisible, allowsEditing = false, onPicked, onClose }: Props) {
  // A ref, because `choose` goes on after its await in the closure of an older render and must
  // still see the current value.
  const isWaiting = useRef(false);
  useEffect(() => {
    isWaiting.current = isVisible;
    return () => {
      isWaiting.current = false;
    };
  }, [isVisible]);

  async function choose(fromLibrary: boolean) {
    const picture = await pick(fromLibrary, allowsEditing);
    // The sheet may have closed or gone while the photo was being taken. Nobody would own the file
    // then, so it is deleted; for a cancelled choice there is nothing to discard.
    if (!picture || !isWaiting.current) return discardPicture(picture);
    onPicked(picture);
    onClose();
  }

  return (
    <ActionSheetModal isVisible={isVisible} onClose={onClose}>
      <ActionSheet
        actionItems={[
          { label: "ライブラリから選ぶ", onPress: () => choose(true) },
          { label: "写真を撮る", onPress: () => choose(false) },
        ]}
        onCancel={onClose}
      />
    </ActionSheetModal>
  );
}
