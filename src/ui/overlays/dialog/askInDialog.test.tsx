/*
 * Checks which answer `askInDialog` gives when two buttons are hit in a row, and when another
 * dialog takes its place.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { askInDialog } from "./askInDialog";
import { DialogProvider, openDialog } from "./dialogHost";

const replace = () => act(() => openDialog({ title: "another", buttons: [] }));
const press = (label: string) => () => fireEvent.press(screen.getByText(label));

test.each([
  { name: "the first press counts", steps: [press("no"), press("yes")], answer: "no" },
  { name: "a dialog that is replaced has no answer", steps: [replace], answer: undefined },
])("$name", async ({ steps, answer }) => {
  jest.useFakeTimers();
  render(<DialogProvider>{null}</DialogProvider>);
  const answered = jest.fn();
  act(() => void askInDialog({ title: "question", answers: ["no", "yes"] }).then(answered));

  for (const step of steps) step();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // One call is expected in both cases: `[[undefined]]` means that the promise ended without an
  // answer, while `[]` would mean that it still hangs.
  expect(answered.mock.calls).toEqual([[answer]]);
});
