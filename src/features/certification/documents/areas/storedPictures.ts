import { reportError } from "~/core/crash/crashReporter";
import { type DocumentPicture, discardPicture } from "../pictures/documentPicture";
import { storePicture, UploadFailure } from "../submitting/uploads";
import { reportText } from "../submitting/useDelivery";

export type PictureStorage = {
  uploadUrl: string;
  /** What the crash reports call these pictures. */
  name: string;
  remove(path: string): Promise<unknown>;
};

/** One form's pictures on their way into the server's storage. */
export function createStoredPictures(
  { uploadUrl, name, remove }: PictureStorage,
  onStored: (picture: DocumentPicture, path: string) => void,
) {
  const failures = { refused: `${name}アップロード失敗`, noPath: `${name}アップロードの応答にpathがありません` };
  /** Each gives the picture's path, or nothing if its upload has failed. */
  const uploads = new Map<DocumentPicture, Promise<string | undefined>>();

  function store(picture: DocumentPicture) {
    const upload = storePicture(picture.uri, uploadUrl, failures).then(
      (path) => {
        onStored(picture, path);
        return path;
      },
      (error) => void (error instanceof UploadFailure ? reportText(error.message) : reportError(error)),
    );
    uploads.set(picture, upload);
    return upload;
  }

  return {
    store,

    /** Waits for the uploads under way and repeats those that failed. Gives nothing unless all are stored. */
    async pathsOf(pictures: DocumentPicture[]) {
      const paths = await Promise.all(pictures.map(async (picture) => (await uploads.get(picture)) ?? store(picture)));
      return paths.every((path) => path !== undefined) ? paths : undefined;
    },

    /** From the phone at once, and from the storage as soon as it has arrived there. */
    async remove(picture: DocumentPicture) {
      const upload = uploads.get(picture);
      uploads.delete(picture);
      discardPicture(picture);
      const path = await upload;
      if (path) await remove(path).catch(() => reportText(`${name}削除失敗`));
    },

    /** What is stored stays: it may have been submitted. */
    discardAllFromPhone: () => uploads.forEach((_, picture) => discardPicture(picture)),
  };
}
