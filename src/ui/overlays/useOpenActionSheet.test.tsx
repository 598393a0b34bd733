/*
 * Checks which presses on the action sheet reach an action's `onPress`. The hook opens the sheet
 * in a host rendered apart from it, the sign-in may change while the sheet is up, and fake timers
 * carry it through opening and closing.
 */
import { act, fireEvent, render, renderHook, screen } from "@testing-library/react-native";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { ActionSheetHost, useOpenActionSheet } from "./useOpenActionSheet";

jest.mock("react-native-safe-area-context", () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

const signIn = () => setAuth({ userId: 1, accessToken: "access" });
/**
 * The same user and token come back, yet the action must not run: equal values do not make it the
 * sign-in for which the sheet was opened.
 */
const signInAnew = () => clearAuth().then(signIn);

test.each([
  { choice: "通報する", meanwhile: undefined, runs: 1 },
  { choice: "キャンセル", meanwhile: undefined, runs: 0 },
  { choice: "通報する", meanwhile: clearAuth, runs: 0 },
  { choice: "通報する", meanwhile: signInAnew, runs: 0 },
])("$choice after $meanwhile runs the action $runs times", async ({ choice, meanwhile, runs }) => {
  jest.useFakeTimers();
  await signIn();
  const onPress = jest.fn();
  const { result } = renderHook(useOpenActionSheet);
  render(<ActionSheetHost />);

  act(() => result.current([{ label: "通報する", onPress }]));
  await act(() => jest.advanceTimersByTimeAsync(500));
  await meanwhile?.();
  fireEvent.press(screen.getByText(choice));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(onPress).toHaveBeenCalledTimes(runs);
});
