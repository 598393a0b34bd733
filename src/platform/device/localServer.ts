import { Platform } from "react-native";

/** Where a development build finds the local server. 10.0.2.2 is the Android emulator's name for its host. */
export const localServerUrl: string = Platform.OS === "ios" ? "http://localhost:3000" : "http://10.0.2.2:3000";
