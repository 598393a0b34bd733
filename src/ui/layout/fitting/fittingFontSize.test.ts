/*
 * Ten full-width letters make the longest line: 320 / 10 = 32 is capped at 26, 240 / 10 gives 24,
 * and 320 / 10 / 1.3 is rounded down to 24.
 */
import { PixelRatio } from "react-native";
import { fittingFontSize } from "./fittingFontSize";

test.each([
  { letters: "usual", scale: 1, width: 320, size: 26 },
  { letters: "usual", scale: 1, width: 240, size: 24 },
  { letters: "enlarged", scale: 1.3, width: 320, size: 24 },
])("a title of ten letters is set in $size on $width px with the phone's $letters letters", (example) => {
  jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(example.scale);
  expect(fittingFontSize("もっと\nおしえてくださいませ", 26, example.width)).toBe(example.size);
});
