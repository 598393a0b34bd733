import { useEffect, useState } from "react";
import { deletePicture } from "~/platform/pictures/localFiles";
import type { Photo } from "~/platform/pictures/photos";

/** `uri` is what the operator gets. The member is shown the same, or the part of it that lay in the camera's frame. */
export type DocumentPicture = { uri: string; shown: Photo };

/** Takes the picture off the phone. */
export function discardPicture(picture: DocumentPicture | undefined) {
  if (picture) new Set([picture.uri, picture.shown.uri]).forEach((uri) => deletePicture(uri));
}

/** A form's picture, which stays on the phone until it is removed or the form has gone. */
export function useHeldPicture() {
  const [picture, setPicture] = useState<DocumentPicture>();
  useEffect(() => () => discardPicture(picture), [picture]);
  return { picture, onChange: (next: DocumentPicture | undefined) => setPicture(next) };
}

/** What every slot for one picture takes. */
export type SlotProps = ReturnType<typeof useHeldPicture>;
