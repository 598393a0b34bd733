/*
 * Checks wide, tall and square pictures against a longer side of 360; a small picture is enlarged
 * to it.
 */
import { boxSize } from "./boxSize";

test.each([
  { picture: { width: 4000, height: 3000 }, box: { width: 360, height: 270 } },
  { picture: { width: 30, height: 40 }, box: { width: 270, height: 360 } },
  { picture: { width: 500, height: 500 }, box: { width: 360, height: 360 } },
])("a picture of $picture is shown in $box", ({ picture, box }) => {
  expect(boxSize(picture, 360)).toEqual(box);
});
