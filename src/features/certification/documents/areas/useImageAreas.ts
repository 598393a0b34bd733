import { randomUUID } from "expo-crypto";
import { useEffect, useState } from "react";
import { noteScreenInFront } from "~/core/navigation/screenInFront";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import type { DocumentPicture } from "../pictures/documentPicture";
import { UPLOAD_FAILED_MESSAGE } from "../submitting/uploads";
import { type AreaRules, canAddArea, type ImageArea, picturesOf, withArea, withoutArea } from "./imageAreas";
import { createStoredPictures, type PictureStorage } from "./storedPictures";

export type ImageAreas = ReturnType<typeof useImageAreas>;

/** Up to five pictures, each stored on the server as soon as it is picked. */
export function useImageAreas(storage: PictureStorage, rules: AreaRules) {
  const [areas, setAreas] = useState<ImageArea[]>(() => [{ id: randomUUID() }]);
  const [choosingId, setChoosingId] = useState<string>();
  const [stored] = useState(() =>
    createStoredPictures(storage, (picture, path) =>
      setAreas((held) => held.map((area) => (area.picture === picture ? { ...area, path } : area))),
    ),
  );
  useEffect(() => stored.discardAllFromPhone, [stored]);

  return {
    areas,
    hasPicture: picturesOf(areas).length > 0,
    canAdd: canAddArea(areas, rules),

    isChoosing: areas.some(({ id }) => id === choosingId),
    openChooser: (id: string) => setChoosingId(id),
    closeChooser: () => setChoosingId(undefined),
    takeChosen(picture: DocumentPicture) {
      setAreas((held) => held.map((area) => (area.id === choosingId ? { id: area.id, picture } : area)));
      void stored.store(picture);
    },

    /** Gives the new area's id. */
    add() {
      const id = randomUUID();
      setAreas((held) => withArea(held, id, rules));
      return id;
    },

    remove({ id, picture }: ImageArea) {
      const freshId = randomUUID();
      setAreas((held) => withoutArea(held, id, rules, freshId));
      if (picture) void stored.remove(picture);
    },

    /**
     * The paths of all pictures on screen, in their order. Nothing when the member has gone to another screen meanwhile,
     * nor, with an alert, when one cannot be stored.
     */
    async storeAll() {
      const isFormInFront = noteScreenInFront();
      const paths = await withLoadingAndBackIgnored(() => stored.pathsOf(picturesOf(areas)));
      if (!paths) showAlertDialog(UPLOAD_FAILED_MESSAGE);
      return isFormInFront() ? paths : undefined;
    },
  };
}
