import { Linking } from "react-native";
import { appLinkOf, openAppLink } from "./openAppLink";

const ownLink = /^(exp\+)?velmoria:/i;
const anyScheme = /^[a-z][a-z\d+.-]*:/i;

export const isWebAddress = (url: string) => /^https?:/i.test(url);

/**
 * Opens a web page in the browser, and one of our links or a bare path ("news-list") inside the app.
 * Advertisers write these texts too, so every other scheme is dropped. Fails only when the system refuses a page.
 * Answers whether anything was opened.
 */
export async function openURL(url: string | null | undefined) {
  if (!url) return false;
  if (ownLink.test(url)) return openAppLink(url);
  if (!anyScheme.test(url)) return openAppLink(appLinkOf(url));
  if (!isWebAddress(url)) return false;
  await Linking.openURL(url);
  return true;
}
