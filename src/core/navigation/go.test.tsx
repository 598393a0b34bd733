/*
 * Moves through a small set of routes, a stack with tabs inside Home, and compares the stack and
 * the route in front after the steps. `startAt` mounts it with one route at the bottom and ties it
 * to `rootNavigationRef`, through which the tests read the state. Timers are fake, so a delayed
 * step runs only when a test advances them.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { goBackOnto, goHome, navigateWithReset, openTab } from "./go";
import { rootNavigationRef } from "./rootNavigation";
import type { HomeTabParamList, PlainRouteName, RootNavigationProp, RootStackParamList } from "./routes";

const Stack = createNativeStackNavigator<RootStackParamList>();
const Tabs = createBottomTabNavigator<HomeTabParamList>();
const Blank = () => null;

function Home() {
  return (
    <Tabs.Navigator>
      <Tabs.Screen name="PickupTab" component={Blank} />
      <Tabs.Screen name="MessageList" component={Blank} />
      <Tabs.Screen name="MyPage" component={Blank} />
    </Tabs.Navigator>
  );
}

/**
 * Set each time PaidPlan is drawn, so a test has to open that screen before it uses this.
 */
let planNavigation: RootNavigationProp;

function startAt(name: PlainRouteName) {
  render(
    <NavigationContainer ref={rootNavigationRef}>
      <Stack.Navigator initialRouteName={name}>
        <Stack.Screen name="Welcome" component={Blank} />
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Setting" component={Blank} />
        <Stack.Screen name="PaidPlan">{({ navigation }) => void (planNavigation = navigation)}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

/**
 * The outer stack only, from the bottom up; tabs are not in it.
 */
const stack = () => rootNavigationRef.getRootState()?.routes.map((route) => route.name);
/**
 * The innermost route in focus, so inside Home it is the tab.
 */
const inFront = () => rootNavigationRef.getCurrentRoute();

beforeEach(() => jest.useFakeTimers());

test("a tab opens from a screen above the tabs, without a second Home", () => {
  startAt("Home");
  act(() => rootNavigationRef.navigate("Setting"));
  act(() => openTab("PickupTab", { defaultTabName: "TopPicks" }));

  expect(stack()).toEqual(["Home"]);
  expect(inFront()).toMatchObject({ name: "PickupTab", params: { defaultTabName: "TopPicks" } });
});

test("a tab and a screen above it open in one go, and going home finds that tab", () => {
  startAt("Home");
  // One `act` for both calls: nothing is drawn between them, and the second has to build on what
  // the first asked for.
  act(() => {
    openTab("MessageList");
    rootNavigationRef.navigate("Setting");
  });
  expect(stack()).toEqual(["Home", "Setting"]);

  act(goHome);
  expect(stack()).toEqual(["Home"]);
  expect(inFront()?.name).toBe("MessageList");
});

test("a screen that stands alone goes back onto the routes laid under it, once however often it asks", () => {
  startAt("PaidPlan");
  const key = inFront()?.key;
  const close = () => goBackOnto(planNavigation, [{ name: "Welcome" }, { name: "Home", params: { screen: "MyPage" } }]);
  act(close);
  act(close);
  // An unchanged key shows that PaidPlan is still in front after both calls; the switch comes with
  // the timers.
  expect(inFront()?.key).toBe(key);

  act(() => jest.advanceTimersByTime(100));
  expect(stack()).toEqual(["Welcome", "Home"]);
  expect(inFront()?.name).toBe("MyPage");
});

test("after a reset nothing is left to go back to", () => {
  startAt("Home");
  act(() => rootNavigationRef.navigate("PaidPlan"));
  act(() => navigateWithReset(planNavigation, "Welcome"));
  expect(stack()).toEqual(["Welcome"]);
});
