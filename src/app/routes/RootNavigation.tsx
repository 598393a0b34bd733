/*
 * Mounts the root navigator with the routes of the table and connects it to the back button, the
 * logging of screens, the announcing of screen changes and a link that came too early. It starts
 * on the stack it is given; afterwards the container keeps the state, and code outside moves it
 * through rootNavigationRef.
 */
import { useReactiveVar } from "@apollo/client";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect } from "react";
import type { RouteWithParams } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import type { RootStackParamList, RouteName } from "~/core/navigation/routes";
import { tellScreenChanged } from "~/core/navigation/screenInFront";
import { signUpInputVar } from "~/features/registration/sign-up/signUpInput";
import { setBackFallback } from "~/platform/window/backButton";
import { ToastHost } from "~/ui/overlays/toasts";
import { navigationTheme } from "~/ui/theme/navigationTheme";
import { followWaitingLink } from "../links/followLink";
import { stackDefaults } from "./headers";
import type { RouteEntry } from "./routeEntry";
import { routeTable } from "./routeTable";
import { useScreenViews } from "./useScreenViews";

const Stack = createNativeStackNavigator<RootStackParamList>();

// We follow links ourselves. The package's handling would write parameters, phone numbers too, into a browser's
// address bar, and its history would bring back the screens of a member who has left.
const linking = { enabled: false, prefixes: [] };
/**
 * On the web the container would otherwise write the screen's title into the browser tab.
 */
const documentTitle = { enabled: false };

/**
 * Answers whether it went back. Readiness is checked first because the ref has no navigator to ask
 * before the container is ready.
 */
function goBackIfPossible() {
  const canGoBack = rootNavigationRef.isReady() && rootNavigationRef.canGoBack();
  if (canGoBack) rootNavigationRef.goBack();
  return canGoBack;
}

export function RootNavigation({ firstStack }: { firstStack: RouteWithParams[] }) {
  const { logFirstScreen, logScreenChange } = useScreenViews();
  const isCelebritySignUp = !!useReactiveVar(signUpInputVar).isCelebrity;
  // Worked out again when the sign-up input changes, since the table depends on isCelebrity.
  // Object.entries widens the keys to string, hence the cast.
  const routes = Object.entries(routeTable(isCelebritySignUp)) as [RouteName, RouteEntry<RouteName>][];

  useEffect(() => setBackFallback(goBackIfPossible), []);
  // Maintenance takes the whole navigator away.
  useEffect(() => tellScreenChanged, []);

  // The first screen is logged before a waiting link can lead away from it. It needs its own call,
  // as onStateChange does not run for the initial state.
  function onReady() {
    logFirstScreen();
    followWaitingLink();
  }

  function onStateChange() {
    logScreenChange();
    tellScreenChanged();
  }

  // The last route of firstStack is the one in front: two routes give index 1. The container reads
  // it once, so a later firstStack changes nothing.
  return (
    <NavigationContainer
      ref={rootNavigationRef}
      initialState={{ index: firstStack.length - 1, routes: firstStack }}
      linking={linking}
      documentTitle={documentTitle}
      theme={navigationTheme}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      <Stack.Navigator screenOptions={stackDefaults}>
        {routes.map(([name, entry]) => (
          <Stack.Screen key={name} name={name} {...entry} />
        ))}
      </Stack.Navigator>
      <ToastHost />
    </NavigationContainer>
  );
}
