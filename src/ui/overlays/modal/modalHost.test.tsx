/*
 * Checks that the host holds one modal at a time and in which order its callbacks run, then how
 * `Modal` itself reports a hide. `events` collects what the callbacks note, in order.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "~/ui/layout/Text";
import { Modal } from "./Modal";
import { closeModal, isModalShownNow, ModalProvider, openModal } from "./modalHost";

let events: string[];
const note = (event: string) => () => events.push(event);
const open = (title: string) =>
  openModal({ renderContent: () => <Text>{title}</Text>, modalProps: { onFinalize: note(`${title} finalized`) } });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  events = [];
});

test("one modal at a time: the next one opens only from onClosed", async () => {
  render(<ModalProvider>{null}</ModalProvider>);
  // "second" is dropped, not queued: neither its text nor its `onFinalize` turns up later.
  act(() => ["first", "second"].forEach(open));
  await wait(400);

  act(() => {
    closeModal({ onClosed: () => (events.push("closed"), open("next")) });
    // The modal is already closing, so this callback is dropped.
    closeModal({ onClosed: note("closed again") });
  });
  await wait(100);
  // 100 ms into the hide "first" still holds the host, so this one is dropped too.
  act(() => open("during the hide"));
  expect(screen.getByText("first")).toBeOnTheScreen();
  expect(events).toEqual([]);

  await wait(400);
  expect(events).toEqual(["closed", "first finalized"]);
  // The pattern matches any text and `getByText` throws on several matches, so "next" must be the
  // only one.
  expect(screen.getByText(/./)).toHaveTextContent("next");
});

test("a modal that is closed in the moment of its opening does not block the host", () => {
  render(<ModalProvider>{null}</ModalProvider>);
  act(() => {
    open("never drawn");
    closeModal({ onClosed: note("closed") });
  });
  expect(events).toEqual(["closed", "never drawn finalized"]);

  act(() => open("next"));
  expect(screen.getByText("next")).toBeOnTheScreen();
});

test("without a host nothing is held", () => {
  open("nowhere");
  expect(isModalShownNow()).toBe(false);
});

test("a modal that comes back in the middle of its hide has not gone; the latest callback hears when it has", async () => {
  const modal = (isVisible: boolean, event: string) => <Modal isVisible={isVisible} onModalHide={note(event)} />;
  render(modal(false, "never shown"));
  // Shown, hidden for 100 of the 300 ms, then shown again: the broken-off hide must not note "cut
  // short".
  for (const isVisible of [true, false, true]) {
    screen.rerender(modal(isVisible, "cut short"));
    await wait(isVisible ? 400 : 100);
  }
  screen.rerender(modal(false, "stale"));
  // This changes only the callback while the hide runs; the one from the last render is called.
  screen.rerender(modal(false, "latest"));
  await wait(400);

  expect(events).toEqual(["latest"]);
});
