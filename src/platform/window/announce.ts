import { AccessibilityInfo } from "react-native";

/** Has a screen reader say it, wherever the member is just reading. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
