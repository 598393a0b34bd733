import type { LayoutRectangle } from "react-native";

const MAX_SCALE = 5;
const FOCAL_JUMP_THRESHOLD = 20;

type Point = { x: number; y: number };

/** The fingers' hold on a photo. Points count from its top left corner. */
export type Grip = {
  /** The point about which the photo grows. */
  focal: Point;
  /** Where the fingers' centre was last. */
  centre: Point;
  pan: Point;
  scale: number;
  /** Between the gesture's own scale and ours. */
  scaleOffset: number;
};

/** Makes a photo as wide as the window and centres it, with its top edge where it was. The shift is scaled too. */
export function growthToWindow({ x, width, height }: LayoutRectangle, windowWidth: number) {
  "worklet";
  const scale = windowWidth / width;
  return { scale, x: (windowWidth / 2 - (x + width / 2)) / scale, y: (height * (scale - 1)) / (2 * scale) };
}

export function gripAt(centre: Point): Grip {
  "worklet";
  return { focal: centre, centre, pan: { x: 0, y: 0 }, scale: 1, scaleOffset: 1 };
}

export function followFingers(grip: Grip, centre: Point, gestureScale: number): Grip {
  "worklet";
  const { focal, pan, scale, scaleOffset } = grip;
  const moved = { x: centre.x - grip.centre.x, y: centre.y - grip.centre.y };

  if (Math.max(Math.abs(moved.x), Math.abs(moved.y)) <= FOCAL_JUMP_THRESHOLD) {
    return {
      focal,
      centre,
      pan: { x: pan.x + moved.x, y: pan.y + moved.y },
      scale: Math.min(Math.max(scaleOffset * gestureScale, 1), MAX_SCALE),
      scaleOffset,
    };
  }

  // A finger was lifted or put down: the photo stays as it is, and grows about the new centre from now on.
  const next = { x: centre.x - pan.x, y: centre.y - pan.y };
  return {
    focal: next,
    centre,
    pan: { x: pan.x + (next.x - focal.x) * (scale - 1), y: pan.y + (next.y - focal.y) * (scale - 1) },
    scale,
    scaleOffset: scale / gestureScale,
  };
}
