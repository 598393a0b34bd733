/*
 * Checks the arithmetic of the pinch without a device: growth to the window's width, the limits of
 * the zoom, and a jump of the fingers' centre.
 */
import { followFingers, type Grip, gripAt, growthToWindow } from "./pinchRules";

const centre = { x: 100, y: 100 };

test("a photo grows to the window's width without its top edge moving", () => {
  // The centre lies at 140 and must reach 200; that 60 is halved by the scale to 30.
  expect(growthToWindow({ x: 40, y: 300, width: 200, height: 200 }, 400)).toEqual({ scale: 2, x: 30, y: 50 });
});

test.each([
  [7, 5],
  [0.5, 1],
])("fingers at %d times their distance zoom %d times", (spread, scale) => {
  expect(followFingers(gripAt(centre), centre, spread).scale).toBe(scale);
});

test("a finger put down elsewhere neither moves the photo nor changes its zoom", () => {
  const leftEdgeOf = ({ focal, scale, pan }: Grip) => pan.x - focal.x * (scale - 1);
  const zoomed = followFingers(gripAt(centre), { x: 110, y: 100 }, 3);

  // A jump of 70 exceeds the threshold, so the offset becomes 3 / 1.5 = 2, and a later gesture
  // scale of 2 gives 4.
  const jumped = followFingers(zoomed, { x: 180, y: 100 }, 1.5);
  expect([leftEdgeOf(jumped), jumped.scale]).toEqual([leftEdgeOf(zoomed), 3]);
  expect(followFingers(jumped, jumped.centre, 2).scale).toBe(4);
});
