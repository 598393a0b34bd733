import { makeVar } from "@apollo/client";

type Size = { width: number; height: number };

const unmeasured: Size = { width: 0, height: 0 };

/** The sizes of a real card's parts, for whoever draws a sample card over it. */
export const swipeCardStyleVar = makeVar({ cardImageArea: unmeasured, cardProfileArea: unmeasured });

export function noteCardArea(area: "cardImageArea" | "cardProfileArea", { width, height }: Size) {
  const areas = swipeCardStyleVar();
  // In a browser a covered screen measures 0 × 0.
  const isMeasured = width > 0 && height > 0;
  const isSame = areas[area].width === width && areas[area].height === height;
  if (isMeasured && !isSame) swipeCardStyleVar({ ...areas, [area]: { width, height } });
}
