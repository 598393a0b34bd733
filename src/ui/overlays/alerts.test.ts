/*
 * Checks how alerts wait in line and for the app to be in front. `Alert.alert` is mocked and shows
 * nothing, so the tests play the member's part by calling the callbacks it was given.
 */
import { Alert, AppState } from "react-native";
import { showAlertDialog, showConfirm } from "./alerts";

test("on the phone an alert waits until the one before was answered or taken down", () => {
  const shown = jest.spyOn(Alert, "alert").mockImplementation(() => {}).mock.calls;
  const titles = () => shown.map(([title]) => title);
  const onOk = jest.fn(() => showAlertDialog("from the button"));

  showConfirm({ title: "first", onOk });
  showAlertDialog("second");
  expect(titles()).toEqual(["first"]);

  const [, , buttons, options] = shown[0]!;
  buttons?.find(({ text }) => text === "OK")?.onPress?.();
  // The first alert is already answered, so this late dismissal must not take "second" out of the
  // line.
  options?.onDismiss?.();
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(["first", "second"]);

  shown[1]![3]?.onDismiss?.();
  expect(titles()).toEqual(["first", "second", "from the button"]);
  // The line outlives a test: left unanswered, this alert would hold back the next test's one.
  shown[2]![3]?.onDismiss?.();
});

test("an alert raised behind another app waits for the member's return, where Android cannot drop it", () => {
  const alert = jest
    .spyOn(Alert, "alert")
    .mockImplementation(() => {})
    .mockClear();
  const listen = jest.spyOn(AppState, "addEventListener");
  AppState.currentState = "background";
  showAlertDialog("late answer");
  expect(alert).not.toHaveBeenCalled();

  listen.mock.lastCall![1]("active");
  expect(alert).toHaveBeenCalledTimes(1);
});
