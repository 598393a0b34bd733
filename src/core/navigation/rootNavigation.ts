import { createNavigationContainerRef } from "@react-navigation/native";
import type { RootStackParamList } from "./routes";

/** For code outside the screens. It is not ready before the first screen, nor while maintenance shows. */
export const rootNavigationRef = createNavigationContainerRef<RootStackParamList>();
