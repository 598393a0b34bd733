import { registerRootComponent } from "expo";
import { Appearance } from "react-native";
import { App } from "~/app/App";
import { crashReporter } from "~/core/crash/crashReporter";

crashReporter.start();
// The app has no dark appearance. A browser lets no page choose, and lacks this function.
Appearance.setColorScheme?.("light");
registerRootComponent(App);
