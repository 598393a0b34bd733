// The only ways to a member's photo: they keep what has not passed screening from other members' eyes.
import type { ImageSource } from "expo-image";
import type { ResizedProfileImage } from "~/api/records";
import { RESIZE_IMAGE_SIZE_SMALL } from "~/core/settings/photoSizes";
import { pictureAddress } from "~/platform/pictures/pictureAddress";

type Photos = readonly ResizedProfileImage[] | null | undefined;

const hasPassed = (photo: ResizedProfileImage) => photo.status === "Passed";

/** Ids grow with each new photo. */
export const sortProfileImagesById = (photos: Photos, order: "asc" | "desc") =>
  [...(photos ?? [])].sort((a, b) => (order === "asc" ? a.id - b.id : b.id - a.id));

const oldestFirst = (photos: Photos, onlyPassed: boolean) =>
  sortProfileImagesById(photos, "asc").filter((photo) => !onlyPassed || hasPassed(photo));

// A replaced main photo keeps its flag, so the newest one counts.
const mainOf = (photosOldestFirst: ResizedProfileImage[]) => photosOldestFirst.findLast((photo) => photo.isMain);

/** The one photo of a card or an avatar. Without a main photo, the oldest other one stands in. */
export function getMainProfileImageForDisplay(photos: Photos, onlyPassed = true) {
  const shown = oldestFirst(photos, onlyPassed);
  return mainOf(shown) ?? shown[0];
}

/** The photos of a profile. Here nothing stands in for a missing main photo. */
export function getProfileImagesForDisplay(photos: Photos, isMyProfile = false) {
  const shown = oldestFirst(photos, !isMyProfile);
  const mainImage = mainOf(shown);
  const subImages = shown.filter((photo) => !photo.isMain);
  return { mainImage, subImages, allImages: mainImage ? [mainImage, ...subImages] : subImages };
}

/** For a hidden photo both of these addresses lead to a blurred picture. */
export const detectResizedImageUrlByWidth = (photo: ResizedProfileImage, width: number | undefined) =>
  width !== undefined && width <= RESIZE_IMAGE_SIZE_SMALL ? photo.imageUrlSmall : photo.imageUrlMedium;

/** A picture delivered with the app, such as the default avatar, as a photo record. */
export function getProfileImageFromImageSource(picture: number | ImageSource): ResizedProfileImage {
  const address = pictureAddress(picture);
  return {
    id: 0,
    imageUrlMedium: address,
    imageUrlSmall: address,
    isMain: true,
    isPrivate: false,
    status: "Passed",
    publicSetting: "All",
  };
}
