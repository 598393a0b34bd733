import { Platform } from "react-native";

// 10.0.2.2 is the Android emulator's name for its host.
const host = Platform.OS === "ios" ? "localhost" : "10.0.2.2";

/** Where a development build finds the local server. `npm run android` names the port. */
export const localServerUrl: string = `http://${host}:${process.env.EXPO_PUBLIC_LOCAL_SERVER_PORT || 3000}`;
