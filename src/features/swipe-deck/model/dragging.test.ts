/*
 * Tables of samples pin down the strict limits at which a drag is decided, thrown or refused.
 */
import { isReleaseRefused, sideOfRelease, wayOfFinger } from "./dragging";

// Below 10 px of travel nothing is decided: (9, 4) is about 9.8 px long. Past that, the slope must
// stay under tan 30°, about 0.58, so (-24, 12) passes with 0.5 and (10, 7) fails with 0.7.
test.each([
  { x: 9, y: 4, way: "undecided" },
  { x: -24, y: 12, way: "sideways" }, // the first sample of a quick flick
  { x: 10, y: 7, way: "upright" },
  { x: 2, y: -10, way: "upright" },
])("a finger that has come ($x, $y) goes $way", ({ x, y, way }) => {
  expect(wayOfFinger(x, y)).toBe(way);
});

// On a width of 400 a slow throw needs more than 100 px, and a flick more than 10 px and 800 px/s.
// Both limits are strict, so exactly 100 px at 800 px/s goes back. The last sample goes back
// because x must exceed y in size.
test.each([
  { x: 104, y: 0, velocityX: 0, side: "right" },
  { x: -104, y: 30, velocityX: 0, side: "left" },
  { x: 100, y: 0, velocityX: 800, side: "back" },
  { x: 12, y: 0, velocityX: 900, side: "right" },
  { x: 8, y: 0, velocityX: 2000, side: "back" },
  { x: 40, y: 0, velocityX: -1000, side: "right" }, // the side comes from where the card is
  { x: 200, y: -200, velocityX: 2000, side: "back" },
])("let go at ($x, $y) with $velocityX px/s on a screen of 400: $side", ({ side, ...release }) => {
  expect(sideOfRelease(release, 400)).toBe(side);
});

test.each([
  { refusal: "all", x: -3, isRefused: true },
  { refusal: "right", x: 3, isRefused: true },
  { refusal: "right", x: -200, isRefused: false },
  { refusal: "none", x: 200, isRefused: false },
] as const)("a card that refuses $refusal, let go at $x: refused $isRefused", ({ refusal, x, isRefused }) => {
  expect(isReleaseRefused({ x, y: 0, velocityX: 0 }, refusal)).toBe(isRefused);
});
