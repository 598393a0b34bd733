import { pictureSize } from "~/platform/pictures/pictureSize";
import type { NewsCard } from "./modalForNews";

// Until the size has come, no other news is shown.
const PATIENCE_MS = 60_000;

/** The card of a picture whose proportions the news does not name; nothing when it cannot be read. */
export function measurePicture(uri: string) {
  return new Promise<NewsCard | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
    function answer(width: number, height: number) {
      clearTimeout(timer);
      resolve(width > 0 && height > 0 ? { card: "fullImage", picture: { uri, ratio: height / width } } : undefined);
    }
    pictureSize(uri).then(
      ({ width, height }) => answer(width, height),
      () => answer(0, 0),
    );
  });
}
