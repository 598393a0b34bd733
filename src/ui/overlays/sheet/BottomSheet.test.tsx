import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { createBackListeners } from "~/platform/window/backListeners";
import { BottomSheet } from "./BottomSheet";
import { AddBackListenerContext } from "../modal/Modal";

type Routes = { WithSheet: undefined; Next: undefined };
const Stack = createNativeStackNavigator<Routes>();

test("a screen's open sheet leaves the back button to the screen that covers it", () => {
  jest.useFakeTimers();
  const [navigation, back, onClose] = [createNavigationContainerRef<Routes>(), createBackListeners(), jest.fn()];
  render(
    <AddBackListenerContext value={back.add}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="WithSheet">{() => <BottomSheet open onClose={onClose} />}</Stack.Screen>
          <Stack.Screen name="Next">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </AddBackListenerContext>,
  );

  act(() => navigation.navigate("Next"));
  expect(back.press()).toBe(false);
  act(() => navigation.goBack());
  expect(back.press()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
});
