import { addEventListener, getInitialURL } from "expo-linking";

/** The link that started the app, if one did. */
export const readStartLink = (): Promise<string | null> => getInitialURL();

/** Links that are opened outside while the app runs. Gives the function that stops listening. */
export function onLinkOpened(listener: (link: string) => void): () => void {
  const subscription = addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}
