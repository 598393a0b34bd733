import { BackHandler } from "react-native";
import type { BackListener } from "./backListeners";

/** Listens to the system's back button, the newest listener first. Gives the function that stops listening. */
export function addBackListener(listener: BackListener): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => subscription.remove();
}

/** What a press does that no listener took. On the phone the navigator sees to that by itself. */
export function setBackFallback(_goBack: BackListener): () => void {
  return () => {};
}

/** Once, at the start. The phone's own button is connected already. */
export function connectBackButton(): void {}
