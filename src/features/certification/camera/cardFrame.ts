import type { Size } from "~/platform/pictures/photos";

/** Height to width of an identity card. */
export const CARD_PROPORTION = 54 / 85.6;

/** The part of a photo that lay in the guide's frame: its whole short side wide, in the middle of its long side. */
export function framedPart(photo: Size) {
  const width = Math.min(photo.width, photo.height);
  const height = width * CARD_PROPORTION;
  const middle = (Math.max(photo.width, photo.height) - height) / 2;
  // In a wide photo that lies on its side, that is beyond the lower edge, and Android refuses such a crop.
  return { originX: 0, originY: Math.min(middle, photo.height - height), width, height };
}
