import type { RefObject } from "react";
import type { View } from "react-native";
import { captureRef } from "react-native-view-shot";

/**
 * Takes a picture of a view as it is drawn now, and answers its address on this device.
 * It may hold no `expo-image`: from Android 9 on, that draws bitmaps that only the screen can show.
 * Give the view `collapsable={false}`: Android drops one that only arranges others, and captures nothing.
 */
export const captureView = async (view: RefObject<View | null>): Promise<string> => captureRef(view, { format: "png" });
