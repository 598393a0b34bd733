import { BackHandler } from "react-native";

/** Answers whether it took the press. */
export type BackListener = () => boolean;

/** Listens to the system's back button, the newest listener first. Gives the function that stops listening. */
export function addBackListener(listener: BackListener): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => subscription.remove();
}

/** What a press does that no listener took. On the phone the navigator sees to that by itself. */
export function setBackFallback(_goBack: BackListener): () => void {
  return () => {};
}
