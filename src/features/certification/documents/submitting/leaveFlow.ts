import { CommonActions } from "@react-navigation/native";
import type { RouteWithParams, ScreenNavigation } from "~/core/navigation/go";
import type { RouteName } from "~/core/navigation/routes";

const myPage: RouteWithParams = { name: "Home", params: { screen: "MyPage" } };

/** By name and not by count: opened by a link, a form has no introduction beneath it. */
export function stackWithout<Route extends { name: string }>(routes: readonly Route[], flow: readonly RouteName[]) {
  const kept = routes.slice(0, routes.findLastIndex(({ name }) => !flow.includes(name as RouteName)) + 1);
  return kept.length > 0 ? kept : [myPage];
}

/** Takes the flow's screens off the top of the stack, and then opens `next`. */
export function leaveFlow(navigation: ScreenNavigation, flow: readonly RouteName[], next?: RouteWithParams) {
  const state = navigation.getState();
  // A link may have led elsewhere meanwhile.
  if (!flow.includes(state?.routes.at(-1)?.name as RouteName)) return;

  const routes = [...stackWithout(state!.routes, flow), ...(next ? [next] : [])];
  navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes: routes as RouteWithParams[] }));
}
