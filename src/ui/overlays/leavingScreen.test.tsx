/*
 * Checks what becomes of an overlay when navigation brings another screen to the front, and what
 * its opener hears of it. `renderApp` mounts the hosts around a stack of two screens and passes
 * state changes on to `tellScreenChanged`. The callbacks push into `answers`, which is compared as
 * a whole, so a call too many fails as well.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render, screen } from "@testing-library/react-native";
import { Alert } from "react-native";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import type { RootStackParamList } from "~/core/navigation/routes";
import { tellScreenChanged } from "~/core/navigation/screenInFront";
import { Text } from "~/ui/layout/Text";
import { askToConfirm } from "./alerts";
import { askInDialog } from "./dialog/askInDialog";
import { DialogProvider } from "./dialog/dialogHost";
import { Modal } from "./modal/Modal";
import { ModalProvider, openModal } from "./modal/modalHost";
import { BottomSheetProvider, openBottomSheet } from "./sheet/bottomSheetHost";

// `renderApp` puts no safe area provider around the hosts, and the real hook throws without one.
jest.mock("react-native-safe-area-context", () => ({
  ...jest.requireActual("react-native-safe-area-context"),
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));

const Stack = createNativeStackNavigator<RootStackParamList>();
const content = () => <Text>question</Text>;

let answers: unknown[];
const answer = (given: unknown) => answers.push(given);
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * "Setting" comes first in the stack and so is in front at the start; `inSetting` draws its
 * content. The hosts stand outside the navigator, so a change of screen does not unmount what they
 * show.
 */
function renderApp(inSetting = () => <></>) {
  render(
    <DialogProvider>
      <ModalProvider>
        <BottomSheetProvider>
          <NavigationContainer ref={rootNavigationRef} onStateChange={tellScreenChanged}>
            <Stack.Navigator>
              <Stack.Screen name="Setting">{inSetting}</Stack.Screen>
              <Stack.Screen name="FootprintList">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </BottomSheetProvider>
      </ModalProvider>
    </DialogProvider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
});

const onFinalize = () => answer("finalized");
const onClosed = () => answer("closed");

test.each([
  {
    what: "a modal",
    raise: () => openModal({ renderContent: content, modalProps: { onFinalize } }),
    stays: false,
    told: ["finalized"],
  },
  { what: "a news", raise: () => openModal({ renderContent: content, isForWholeApp: true }), stays: true, told: [] },
  {
    what: "a sheet",
    raise: () => openBottomSheet({ renderContent: content, onClosed }),
    stays: false,
    told: ["closed"],
  },
  {
    what: "a dialog",
    // Leaving the screen closes the dialog without a press, so the promise gives `undefined`.
    raise: () => void askInDialog({ title: "question", answers: ["OK"] }).then(answer),
    stays: false,
    told: [undefined],
  },
])("$what stays when another screen comes up: $stays. Its opener hears $told", async ({ raise, stays, told }) => {
  renderApp();
  act(raise);
  // Lets the overlay come in fully; the second wait below gives its hide time to end, which is
  // when the callbacks run.
  await wait();
  expect(screen.getByText("question")).toBeOnTheScreen();

  act(() => rootNavigationRef.navigate("FootprintList"));
  await wait();
  expect(screen.queryAllByText("question")).toHaveLength(stays ? 1 : 0);
  expect(answers).toEqual(told);
});

test("an alert that the phone still shows over another screen is answered with no", async () => {
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  renderApp();
  void askToConfirm({ title: "question" }).then(answer);
  act(() => rootNavigationRef.navigate("FootprintList"));
  // "OK" is pressed after the screen has changed. `isInPlace` is then false, so `onDismiss` runs
  // in place of the button's `onPress`, and the promise gives `false`.
  alert.mock.lastCall![2]!.find(({ text }) => text === "OK")!.onPress!();
  await wait();
  expect(answers).toEqual([false]);
});

test("a screen's own window hides while another screen is in front, and has not been closed by that", async () => {
  renderApp(() => (
    <Modal isVisible onModalHide={onClosed}>
      {content()}
    </Modal>
  ));
  // `isVisible` stays true here. `Modal` takes its window down only because its screen is no
  // longer in front, so `onModalHide` must stay silent.
  act(() => rootNavigationRef.navigate("FootprintList"));
  await wait();
  expect(screen.queryByText("question")).toBeNull();

  act(() => rootNavigationRef.goBack());
  await wait();
  expect(screen.getByText("question")).toBeOnTheScreen();
  expect(answers).toEqual([]);
});
