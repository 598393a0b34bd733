import type { TextStyle } from "react-native";

/** For a few centred lines of Japanese. React Native cannot ask the phone for it yet. */
export const brokenByPhrase: TextStyle = {};
