import { Linking } from "react-native";
import { appLinkOf, openAppLink } from "./openAppLink";

const webPage = /^https?:/i;
const ownLink = /^(exp\+)?velmoria:/i;
const anyScheme = /^[a-z][a-z\d+.-]*:/i;

/**
 * Opens a web page in the browser, and one of our links or a bare path ("news-list") inside the app.
 * Advertisers write these texts too, so every other scheme is dropped. Fails only when the system refuses a page.
 */
export async function openURL(url: string | null | undefined) {
  if (!url) return;
  if (webPage.test(url)) await Linking.openURL(url);
  else if (ownLink.test(url)) openAppLink(url);
  else if (!anyScheme.test(url)) openAppLink(appLinkOf(url));
}
