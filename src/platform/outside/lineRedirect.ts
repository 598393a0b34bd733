import { Platform } from "react-native";

type App = { androidPackageName: string; iosScheme: string };

/** The address to which LINE sends the person back, and the scheme of the link as which that reaches the app. */
export function lineRedirect({ androidPackageName, iosScheme }: App): { address: string; linkScheme: string } {
  if (Platform.OS === "ios") return { address: `${iosScheme}://authorize/`, linkScheme: iosScheme };

  // Naming the package keeps the code from any other app that claims the scheme.
  return {
    address: `intent://result#Intent;package=${androidPackageName};scheme=lineauth;end`,
    linkScheme: "lineauth",
  };
}
