import { CommonActions, type NavigationState } from "@react-navigation/native";
import { rootNavigationRef } from "./rootNavigation";
import type { HomeTabParamList, PlainRouteName, RootStackParamList, RouteName } from "./routes";

/** A screen's `navigation`, or the root reference. */
type Navigation = { dispatch(action: CommonActions.Action): void };
export type ScreenNavigation = Navigation & { getState(): NavigationState | undefined };

export type RouteWithParams = { [Name in RouteName]: { name: Name; params?: RootStackParamList[Name] } }[RouteName];

function showHome(params?: object) {
  if (!rootNavigationRef.isReady()) return;
  // Without `pop`, a second Home opens on top, with all its tabs.
  rootNavigationRef.dispatch(CommonActions.navigate("Home", params, { pop: true }));
}

/** Back to the tabs as they were left. */
export const goHome = () => showHome();

/** From a screen above the tabs, `navigate` to a tab's name is handled by nobody: use this. */
export function openTab<Tab extends keyof HomeTabParamList>(tab: Tab, params?: HomeTabParamList[Tab]) {
  showHome({ screen: tab, params });
}

/** Leaves `name` as the only route. */
export function navigateWithReset<Name extends PlainRouteName>(
  navigation: Navigation,
  name: Name,
  params?: RootStackParamList[Name],
) {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}

/** The same, but a route that is there already is not built again: it keeps what was typed into it. */
export function resetOnto(navigation: ScreenNavigation, name: PlainRouteName) {
  const route: { name: string } = navigation.getState()?.routes.find((held) => held.name === name) ?? { name };
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
}

/** The stack in which a screen has a way back. */
export function stackFor(route: RouteWithParams): RouteWithParams[] {
  if (route.name === "Home") return [route];
  return [{ name: "Home", params: { screen: route.name === "MessageRoom" ? "MessageList" : "MyPage" } }, route];
}

/** Puts `routesBelow` in place of whatever lies under the current screen, and gives that screen's key. */
export function layBeneath(navigation: ScreenNavigation, routesBelow: RouteWithParams[]) {
  const state = navigation.getState();
  const current = state?.routes[state.index];
  if (!current) return undefined;

  // With its key the current screen stays as it is; otherwise it is built anew and sends its opening events twice.
  const { key, name, params } = current;
  navigation.dispatch(
    CommonActions.reset({ index: routesBelow.length, routes: [...routesBelow, { key, name, params }] }),
  );
  return key;
}

/** Goes back to the last of `routesBelow`, whatever lay under the current screen, with the usual animation. */
export function goBackOnto(navigation: ScreenNavigation, routesBelow: RouteWithParams[]) {
  const key = layBeneath(navigation, routesBelow);
  if (!key) return;
  requestAnimationFrame(() => {
    const isStillInFront = navigation.getState()?.routes.at(-1)?.key === key;
    if (isStillInFront) navigation.dispatch(CommonActions.goBack());
  });
}

/** For a late answer or a second tap: a screen that has been left would take the one in front away. */
export function goBackIfInFront(navigation: { isFocused(): boolean; goBack(): void }) {
  if (navigation.isFocused()) navigation.goBack();
}
