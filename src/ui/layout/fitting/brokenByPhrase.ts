import type { TextStyle } from "react-native";

/**
 * For a few lines of Japanese. React Native cannot ask the phone for it yet: there `Text` makes the lines that
 * have this style equally long, so that none is left with a single letter.
 */
export const brokenByPhrase: TextStyle = {};
