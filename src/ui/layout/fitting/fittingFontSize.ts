import { PixelRatio } from "react-native";
import { SCREEN_PADDING_PX, viewportWidth } from "../../theme/sizes";

const isHalfWidth = (letter: string) => letter <= "~";
const widthInLetters = (line: string) => [...line].reduce((sum, letter) => sum + (isHalfWidth(letter) ? 0.6 : 1), 0);

/**
 * For a title whose lines are set by hand. On a narrow phone, or with the phone's letters enlarged, it is set smaller
 * instead of breaking inside a word.
 */
export function fittingFontSize(title: string, fontSize: number, width = viewportWidth - 2 * SCREEN_PADDING_PX) {
  const longestLine = Math.max(...title.split("\n").map(widthInLetters));
  return Math.min(fontSize, Math.floor(width / longestLine / PixelRatio.getFontScale()));
}
