import type { ResizedProfileImage } from "~/api/records";
import { getProfileImagesForDisplay } from "~/features/profile/photos/photoChoice";

export type Photo = Pick<
  ResizedProfileImage,
  "id" | "imageUrlMediumNonBlur" | "imageUrlMedium" | "aiApproval" | "aiDeniedReason"
>;

/** Place 0 is the main photo's; the sub photos follow. */
export const MAIN_PLACE = 0;
const PLACE_COUNT = 6;
const MAX_WARNINGS = 2;

/** Six or more: photos beyond the sixth place are counted, but have no slot. */
type Places = readonly (Photo | undefined)[];

/** What the server has accepted and the member's record may not show yet. */
type Changes = { added: readonly { place: number; photo: Photo }[]; removedIds: readonly number[] };

/** A newer photo has a larger id. */
export const newestIdOf = (photos: readonly Photo[]) => Math.max(0, ...photos.map(({ id }) => id));

export function placesOf(stored: readonly ResizedProfileImage[], { added, removedIds }: Changes): Places {
  const { mainImage, subImages } = getProfileImagesForDisplay(stored, true);
  const isRemoved = (photo: Photo) => removedIds.includes(photo.id);
  const places: (Photo | undefined)[] = [mainImage, ...subImages.filter((sub) => !isRemoved(sub))];
  while (places.length < PLACE_COUNT) places.push(undefined);

  for (const { place, photo } of added) {
    const hasRecordCaughtUp = newestIdOf(stored) >= photo.id;
    if (hasRecordCaughtUp || isRemoved(photo)) continue;
    // A reading in between may have moved another sub photo into its place.
    const isTaken = place !== MAIN_PLACE && !!places[place];
    const freePlace = isTaken ? places.indexOf(undefined, MAIN_PLACE + 1) : place;
    places[freePlace < 0 ? places.length : freePlace] = photo;
  }
  return places;
}

export const isFlagged = (photo: Photo | undefined): photo is Photo => photo?.aiApproval === false;

export const photosToWarnOf = (places: Places) => places.filter(isFlagged).slice(0, MAX_WARNINGS);

/** The main photo is one of the required ones. */
export function hasEnoughPhotos(places: Places, required: number | undefined) {
  return !required || (!!places[MAIN_PLACE] && places.filter(Boolean).length >= required);
}
