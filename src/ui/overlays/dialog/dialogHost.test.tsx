/*
 * Follows `onClosed` through the ways in which a dialog can go. `gone` collects the titles in the
 * order in which their dialogs went, and the fake clock decides how far a fade has got.
 */
import { act, render, screen } from "@testing-library/react-native";
import { closeDialog, DialogProvider, openDialog } from "./dialogHost";

let gone: string[];
const open = (title: string, then?: () => void) =>
  openDialog({ title, buttons: [], onClosed: () => (gone.push(title), then?.()) });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  gone = [];
  render(<DialogProvider>{null}</DialogProvider>);
});

test("each dialog hears once that it has gone, whether it was replaced, cut off in its fade or closed", async () => {
  act(() => open("replaced"));
  await wait(300);
  act(() => open("cut off"));
  act(closeDialog);
  // Half of the 200 ms fade, so the next dialog replaces "cut off" before its hide has ended.
  await wait(100);
  act(() => open("closed", () => open("from onClosed")));
  await wait(300);
  expect(gone).toEqual(["replaced", "cut off"]);

  act(closeDialog);
  // The second call finds the dialog no longer open and returns, so `onClosed` still runs once.
  act(closeDialog);
  expect(screen.getByText("closed")).toBeOnTheScreen();
  await wait(600);
  expect(gone).toEqual(["replaced", "cut off", "closed"]);
  expect(screen.getByText("from onClosed")).toBeOnTheScreen();
});

test("a dialog that is closed in the moment of its opening has gone at once", () => {
  act(() => {
    open("never drawn");
    closeDialog();
  });
  expect(gone).toEqual(["never drawn"]);
});
