import { registerRootComponent } from "expo";
import { preventAutoHideAsync } from "expo-splash-screen";
import { maybeCompleteAuthSession } from "expo-web-browser";
import { Appearance } from "react-native";
import { App } from "~/app/App";
import { crashReporter, reportError } from "~/core/crash/crashReporter";
import { connectNotifications } from "~/platform/push/notifications";
import { connectBackButton } from "~/platform/window/backButton";

function start() {
  crashReporter.start();
  // It stays until the first screen is chosen. Asked from inside the app, this comes too late on a fast phone.
  preventAutoHideAsync().catch(reportError);
  // The app has no dark appearance. A browser lets no page choose, and lacks this function.
  Appearance.setColorScheme?.("light");
  connectBackButton();
  connectNotifications();
  registerRootComponent(App);
}

// In a browser, the second window of a LINE login only hands its answer to the first one.
if (maybeCompleteAuthSession().type !== "success") start();
