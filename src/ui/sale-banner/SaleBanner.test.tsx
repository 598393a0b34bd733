/*
 * Renders the banner and its countdown against a faked clock that starts at 9:00 on 14 March 2025.
 * The table checks the caption for different due dates; the last test moves the clock past several
 * ends and records which listener is told.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Layout } from "../layout/Layout";
import { CountDownTimer } from "./CountDownTimer";
import { SaleBanner } from "./SaleBanner";

const start = new Date(2025, 2, 14, 9).getTime();
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The countdown reads `Date.now` on each tick, so the clock has to be faked along with the timers.
beforeEach(() => {
  jest.useFakeTimers({ now: start });
});

// A due date of 0 shows only beside a text, and an invalid `Date` counts as none.
test.each([
  { text: "半額", dueDate: start + 90_000, caption: "半額あと00:01:30" },
  { text: "半額", dueDate: new Date(2025, 2, 14, 23, 59), caption: "半額3月14日(金) 23:59まで" },
  { text: "", dueDate: new Date(2025, 2, 14, 12, 5), caption: "3月14日(金) 12:05まで" },
  { text: "", dueDate: new Date(2025, 2, 16, 0, 0), caption: "3月16日(日) 0時まで" },
  { text: "半額", dueDate: 0, caption: "半額あと00:00:00" },
  { text: "", dueDate: 0, caption: "" },
  { text: "半額", dueDate: null, caption: "半額" },
  { text: "半額", dueDate: new Date(NaN), caption: "半額" },
])("with '$text' and $dueDate the banner reads '$caption'", ({ caption, ...sale }) => {
  render(
    <Layout testID="banner">
      <SaleBanner width={350} {...sale} />
    </Layout>,
  );
  expect(screen.getByTestId("banner")).toHaveTextContent(caption);
});

test("a countdown tells its end once, to the latest listener; a later end starts a new one at once", async () => {
  const told: string[] = [];
  const timer = (endTime: number, listener: string) => (
    <CountDownTimer endTime={endTime} displayFormat="MS" onTimerEnd={() => told.push(listener)} />
  );

  render(timer(start + 2000, "stale"));
  await wait(1500);
  expect(screen.getByText("00:01")).toBeOnTheScreen();
  // The same end keeps the running chip; only the listener changes before the tick at 2000 ms.
  screen.rerender(timer(start + 2000, "first"));
  await wait(500);
  expect(told).toEqual(["first"]);

  // This end has already passed, but it is not later than the one last told, so nobody hears of
  // it.
  screen.rerender(timer(start, "earlier end"));
  await wait(60_000);
  screen.rerender(timer(Date.now() + 3000, "second"));
  expect(screen.getByText("00:03")).toBeOnTheScreen();
  await wait(60_000);
  expect(screen.getByText("00:00")).toBeOnTheScreen();
  expect(told).toEqual(["first", "second"]);
});
