import { CommonActions, useNavigation } from "@react-navigation/native";
import type { RouteWithParams } from "./go";
import type { PlainRouteName } from "./routes";

export type Destination = PlainRouteName | RouteWithParams;

/** For menus and tables, which hold their routes as values: `navigate` takes only a name that is written out. */
export function useOpenRoute() {
  const navigation = useNavigation();
  return function open(destination: Destination) {
    const { name, params } = typeof destination === "string" ? { name: destination, params: undefined } : destination;
    navigation.dispatch(CommonActions.navigate(name, params));
  };
}
