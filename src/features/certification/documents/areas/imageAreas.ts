import type { DocumentPicture } from "../pictures/documentPicture";

/** One slot of a form that takes several pictures. `path` is there once the server has stored the picture. */
export type ImageArea = { id: string; picture?: DocumentPicture; path?: string };

export type AreaRules = {
  /** The form always has an area, and offers another only once a picture is there. */
  keepsFirstArea: boolean;
};

const MAX_AREA_COUNT = 5;

export const picturesOf = (areas: readonly ImageArea[]) => areas.flatMap(({ picture }) => picture ?? []);

export const canAddArea = (areas: readonly ImageArea[], { keepsFirstArea }: AreaRules) =>
  areas.length < MAX_AREA_COUNT && (!keepsFirstArea || picturesOf(areas).length > 0);

export const withArea = (areas: ImageArea[], id: string, rules: AreaRules) =>
  canAddArea(areas, rules) ? [...areas, { id }] : areas;

export function withoutArea(areas: ImageArea[], id: string, { keepsFirstArea }: AreaRules, freshId: string) {
  const others = areas.filter((area) => area.id !== id);
  return others.length === 0 && keepsFirstArea ? [{ id: freshId }] : others;
}
