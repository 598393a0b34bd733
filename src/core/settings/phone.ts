import { Dimensions, Platform } from "react-native";

export const isIos = Platform.OS === "ios";

/** Also true in the browser: there the app is the Android app. */
export const isAndroid = !isIos;

const { width, height } = Dimensions.get("window");

/** Measured once, when the app loads. */
export const device = { window: { width, height } };
