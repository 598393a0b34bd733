import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import { launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";

let isChooserOpen = false;

/**
 * Gives the address of the chosen photo, or nothing when the person cancels; a call while a chooser is open counts as that.
 * A browser opens its chooser only right after a press, so nothing slow may come before this.
 */
export async function choosePhoto({ fromLibrary, allowsEditing }: { fromLibrary?: boolean; allowsEditing: boolean }) {
  if (isChooserOpen) return undefined;
  isChooserOpen = true;
  try {
    const { assets } = await (fromLibrary
      ? launchImageLibraryAsync({ mediaTypes: ["images"], quality: 1, allowsEditing })
      : launchCameraAsync({ aspect: [4, 3], allowsEditing }));
    return assets?.[0]?.uri;
  } finally {
    isChooserOpen = false;
  }
}

export type PhotoSize = { width: number; height?: number };

/** Gives the address of a JPEG copy. Without a `height` the proportions stay. */
export async function scaleToJpeg(address: string, size: PhotoSize) {
  const scaling = ImageManipulator.manipulate(address);
  try {
    const scaled = await scaling.resize(size).renderAsync();
    const saved = await scaled.saveAsync({ format: SaveFormat.JPEG, compress: 0.5 }).finally(() => scaled.release());
    return saved.uri;
  } finally {
    // A decoded photo takes tens of megabytes that the garbage collector does not see.
    scaling.release();
  }
}
