const decidingDistance = 10;
const steepest = Math.tan(Math.PI / 6);

/** Whether a finger that has come so far takes the card along, which is decided once for each touch. */
export function wayOfFinger(x: number, y: number) {
  "worklet";
  if (Math.hypot(x, y) < decidingDistance) return "undecided";
  return Math.abs(y) < steepest * Math.abs(x) ? "sideways" : "upright";
}

export type Release = { x: number; y: number; velocityX: number };

/** What a card does not let through. */
export type Refusal = "none" | "all" | "right";

/** Where a card goes that is let go `x` and `y` away from where the finger came down. */
export function sideOfRelease({ x, y, velocityX }: Release, width: number) {
  "worklet";
  const distance = Math.abs(x);
  const isFlick = distance > 0.025 * width && Math.abs(velocityX) > 800;
  const isThrown = distance > Math.abs(y) && (isFlick || distance > 0.25 * width);
  if (!isThrown) return "back";
  return x > 0 ? "right" : "left";
}

/** A refusal comes before the distance: also a short drag tells the member why it leads nowhere. */
export function isReleaseRefused({ x }: Release, refusal: Refusal) {
  "worklet";
  return refusal === "all" || (refusal === "right" && x > 0);
}
