import { CommonActions } from "@react-navigation/native";
import type { RouteWithParams, ScreenNavigation } from "~/core/navigation/go";
import type { RouteName } from "~/core/navigation/routes";

const myPage: RouteWithParams = { name: "Home", params: { screen: "MyPage" } };

/**
 * Takes the flow's screens out of the stack, and opens `next` in their place. When a link has led elsewhere meanwhile,
 * that screen stays in front. By name and not by count: opened by a link, a form has no introduction beneath it.
 */
export function leaveFlow(navigation: ScreenNavigation, flow: readonly RouteName[], next?: RouteWithParams) {
  const routes = (navigation.getState()?.routes ?? []) as RouteWithParams[];
  const others = routes.filter(({ name }) => !flow.includes(name));
  if (others.length === routes.length) return;

  const kept = others.length > 0 ? others : [myPage];
  const isInFront = others.at(-1) !== routes.at(-1);
  const left = isInFront && next ? [...kept, next] : kept;
  navigation.dispatch(CommonActions.reset({ index: left.length - 1, routes: left }));
}
