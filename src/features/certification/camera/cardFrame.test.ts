/*
 * Checks the crop for upright and wide photos. At 1920 × 1080 the middle would start at 619.35, so
 * the lower edge decides: 1080 − 681.31 = 398.69.
 */
import { framedPart } from "./cardFrame";

test.each([
  { photo: { width: 3000, height: 4000 }, top: 1053.74, width: 3000, height: 1892.52 },
  { photo: { width: 400, height: 300 }, top: 105.37, width: 300, height: 189.25 },
  { photo: { width: 1920, height: 1080 }, top: 398.69, width: 1080, height: 681.31 },
])("of a photo of $photo the frame holds $width × $height from $top down", ({ photo, top, width, height }) => {
  expect(framedPart(photo)).toEqual({
    originX: 0,
    originY: expect.closeTo(top),
    width,
    height: expect.closeTo(height),
  });
});
