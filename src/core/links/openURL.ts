import { Linking } from "react-native";
import { appLinkOf, openAppLink } from "./openAppLink";

const webPage = /^https?:/i;
const ownLink = /^(exp\+)?velmoria:/i;
const anyScheme = /^[a-z][a-z\d+.-]*:/i;

/**
 * Opens a web page in the browser, and one of our links or a bare path ("news-list") inside the app.
 * Advertisers write these texts too, so every other scheme is dropped. Fails only when the system refuses a page.
 * Answers whether anything was opened.
 */
export async function openURL(url: string | null | undefined) {
  if (!url) return false;
  if (ownLink.test(url)) return openAppLink(url);
  if (!anyScheme.test(url)) return openAppLink(appLinkOf(url));
  if (!webPage.test(url)) return false;
  await Linking.openURL(url);
  return true;
}
