import { Linking } from "react-native";

/** The app's own page in the phone's settings, where a refused permission can be given after all. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
