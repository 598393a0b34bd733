/*
 * Runs the screenshot guard inside a real navigation stack, with the phone's capture module
 * replaced by a small fake. The test walks forward and back through three screens, fires a
 * screenshot after each move, and notes both the state of the window and the name sent to the
 * server. Screens lower in the stack stay mounted, so a guard that ignored focus would show up
 * here.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from "@apollo/client";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { useDetectScreenshot } from "./useDetectScreenshot";

/**
 * Jest hoists `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockPhone = { isBlocked: false, listeners: new Set<() => void>() };

// The hook guards production builds only; without this nothing would be blocked or reported.
jest.mock("~/core/settings/environment", () => ({ isProductionAppEnv: true }));
jest.mock("expo-screen-capture/build/ExpoScreenCapture", () => ({
  preventScreenCapture: async () => void (mockPhone.isBlocked = true),
  allowScreenCapture: async () => void (mockPhone.isBlocked = false),
  addListener(_event: string, listener: () => void) {
    mockPhone.listeners.add(listener);
    return { remove: () => mockPhone.listeners.delete(listener) };
  },
}));

const Stack = createNativeStackNavigator();

const screen = (name: string, blackoutForAndroid: boolean) => {
  function Guarded() {
    useDetectScreenshot(name, { blackoutForAndroid });
    return null;
  }
  return <Stack.Screen name={name} component={Guarded} />;
};

test("the screen in view decides whether the window is blocked, and alone reports a screenshot", async () => {
  const reported: string[] = [];
  // Notes the name, then fails, so the hook also has to cope with a report that never gets
  // through.
  const failingServer = new ApolloLink(({ variables }) => {
    reported.push(variables.fromScreenName);
    return new Observable((observer) => observer.error(new Error("offline")));
  });
  const client = new ApolloClient({ link: failingServer, cache: new InMemoryCache(), devtools: { enabled: false } });
  render(
    <ApolloProvider client={client}>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator>
          {screen("Home", false)}
          {screen("CardDescription", true)}
          {screen("MemberStatus", true)}
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );

  // The move has an `act` of its own, so that the effects have swapped listeners before the
  // screenshot is fired.
  async function isBlockedAfter(move: () => void) {
    await act(async () => move());
    await act(async () => mockPhone.listeners.forEach((listener) => listener()));
    return mockPhone.isBlocked;
  }

  expect(await isBlockedAfter(() => rootNavigationRef.navigate("CardDescription"))).toBe(true);
  // Between two blocking screens the window must stay blocked, though one lets go as the other
  // takes hold.
  expect(await isBlockedAfter(() => rootNavigationRef.navigate("MemberStatus"))).toBe(true);
  expect(await isBlockedAfter(() => rootNavigationRef.goBack())).toBe(true);
  expect(await isBlockedAfter(() => rootNavigationRef.goBack())).toBe(false);
  // Four moves give four names: a listener left behind by a covered screen would add more.
  expect(reported).toEqual(["CardDescription", "MemberStatus", "CardDescription", "Home"]);
});
