import { Image } from "expo-image";
import { useEffect, useState } from "react";
import type { AnyUser } from "~/api/records";
import { detectResizedImageUrlByWidth, getProfileImagesForDisplay } from "~/features/profile/photos/photoChoice";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

const cardsAhead = 4;
const photoWidth = viewportWidth - 2 * SCREEN_PADDING_PX;

/** Fetches the first photo of the cards to come, at the very address that each card will ask for. */
export function usePhotosAhead(users: readonly AnyUser[], topIndex: number) {
  const [fetched] = useState(() => new Set<string>());

  useEffect(() => {
    for (const user of users.slice(topIndex, topIndex + cardsAhead)) {
      const [photo] = getProfileImagesForDisplay(user.resizedProfileImages).allImages;
      const address = photo && detectResizedImageUrlByWidth(photo, photoWidth);
      if (!address || fetched.has(address)) continue;
      fetched.add(address);
      Image.prefetch(address, "memory-disk").catch(() => {}); // The card asks again by itself.
    }
  }, [users, topIndex, fetched]);
}
