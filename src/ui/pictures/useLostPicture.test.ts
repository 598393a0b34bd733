/*
 * Drives the hook through failures and the events that may end them: answers, a change of screen,
 * the return to the app, a new address. The server is a stub, so that each `answer()` counts as
 * one answer received.
 */
import { act, renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";
import { tellScreenChanged } from "~/core/navigation/screenInFront";
import { fetchInTime } from "~/core/requests/fetchInTime";
import { useLostPicture } from "./useLostPicture";

globalThis.fetch = jest.fn(async () => new Response("{}"));
const answer = () => fetchInTime("https://api.example");
const listenToApp = jest.spyOn(AppState, "addEventListener");

function losePicture() {
  const { result, rerender } = renderHook(useLostPicture, { initialProps: "one.jpg" });
  const lose = () => act(() => result.current.noteLost());
  lose();
  expect(result.current.isLost).toBe(true);
  // A getter, because each render replaces `result.current`.
  return { lose, isLost: () => result.current.isLost, show: rerender };
}

// After a first failure one answer is enough (2 ** 0 = 1), so a single event does in each row.
test.each([
  { what: "the next answer from the server", happen: answer },
  { what: "another screen in front", happen: tellScreenChanged },
  { what: "the return to the app", happen: () => listenToApp.mock.lastCall?.[1]("active") },
])("a lost picture is tried again with $what", async ({ happen }) => {
  const { isLost } = losePicture();
  await act(async () => void (await happen()));
  expect(isLost()).toBe(false);
});

test("a lost picture is tried again after another one was shown in its place", () => {
  const { isLost, show } = losePicture();
  show("two.jpg");
  show("one.jpg");
  expect(isLost()).toBe(false);
});

test("a picture that has gone is asked for less and less often", async () => {
  const { lose, isLost } = losePicture();
  let tries = 0;
  for (let answers = 0; answers < 100; answers++) {
    await act(async () => void (await answer()));
    if (isLost()) continue;
    tries++;
    lose();
  }
  // The waits double, 1, 2, 4, 8, 16 and 32 answers, which puts the tries at answers 1, 3, 7, 15,
  // 31 and 63. The next would come at 127, past the 100 given.
  expect(tries).toBe(6);
});
