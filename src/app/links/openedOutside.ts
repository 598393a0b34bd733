import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import type { RouteWithParams } from "~/core/navigation/go";
import { isOurPage } from "~/core/settings/webAddresses";

/** Anybody can write a link to any page. One that is not ours goes to the browser instead of under our own header. */
export function openedOutside(route: RouteWithParams) {
  if (route.name !== "WebView" || !route.params || isOurPage(route.params.url)) return false;
  openURL(route.params.url).catch(reportError);
  return true;
}
