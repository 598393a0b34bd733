import {
  type ActionCrop,
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from "expo-image-manipulator";
import { launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";
import { watchPickerFiles } from "./localFiles";

export type Size = { width: number; height: number };
export type Photo = Size & { uri: string };

type Choice = { fromLibrary?: boolean; allowsEditing: boolean };

let isChooserOpen = false;

/**
 * Gives the chosen photo, or nothing when the person cancels; a call while a chooser is open counts as that.
 * A browser opens its chooser only right after a press, so nothing slow may come before this.
 */
export async function chooseSizedPhoto({ fromLibrary, allowsEditing }: Choice): Promise<Photo | undefined> {
  if (isChooserOpen) return undefined;
  isChooserOpen = true;
  const deleteNewFilesBut = watchPickerFiles();
  let photo: Photo | undefined;
  try {
    const { assets } = await (fromLibrary
      ? launchImageLibraryAsync({ mediaTypes: ["images"], quality: 1, allowsEditing })
      : launchCameraAsync({ aspect: [4, 3], allowsEditing }));
    photo = assets?.[0];
    return photo;
  } finally {
    deleteNewFilesBut(photo?.uri);
    isChooserOpen = false;
  }
}

/** The same, for whoever needs only the address. */
export const choosePhoto = async (choice: Choice) => (await chooseSizedPhoto(choice))?.uri;

/** Whether choosing failed because the app may not use the camera. */
export const isCameraRefusal = (error: unknown) => Object(error).code === "ERR_USER_REJECTED_PERMISSIONS";

/** A decoded photo takes tens of megabytes that the garbage collector does not see, so it is released at once. */
async function withDecoded<T>(source: string, work: (editing: ImageManipulatorContext) => Promise<T>) {
  const editing = ImageManipulator.manipulate(source);
  try {
    return await work(editing);
  } finally {
    editing.release();
  }
}

const saveAsJpeg = (image: ImageRef, compress: number): Promise<Photo> =>
  image.saveAsync({ format: SaveFormat.JPEG, compress }).finally(() => image.release());

async function sizeOf(editing: ImageManipulatorContext): Promise<Size> {
  const image = await editing.renderAsync();
  const { width, height } = image;
  image.release();
  return { width, height };
}

export type PhotoSize = { width: number; height?: number };

/** Gives the address of a JPEG copy. Without a `height` the proportions stay. */
export const scaleToJpeg = (address: string, size: PhotoSize) =>
  withDecoded(address, async (editing) => (await saveAsJpeg(await editing.resize(size).renderAsync(), 0.5)).uri);

/** The size of the photo as it is seen. The camera may name that of the unturned picture. */
export const measurePhoto = (address: string) => withDecoded(address, sizeOf);

/** Gives a JPEG of the part that `partOf` names for the photo as it is seen. */
export const cropPhoto = (address: string, partOf: (size: Size) => ActionCrop["crop"]) =>
  withDecoded(address, async (editing) => {
    const part = partOf(await sizeOf(editing));
    return saveAsJpeg(await editing.crop(part).renderAsync(), 1);
  });

/** Gives the address of a local JPEG of a picture on the web. */
export const downloadPhoto = (url: string) =>
  withDecoded(url, async (editing) => (await saveAsJpeg(await editing.renderAsync(), 1)).uri);
