/*
 * Each case is a short script of steps played against a real swipe log, after which member 1 is
 * either kept in the arriving list or left out.
 */
import { createSwipeLog, leaveOutAnswered } from "./leaveOutAnswered";

// Only an answer that settled before the asking keeps the member. In "throw answer ask" both the
// answer and the asking stand at 1, and 1 > 1 is false. In "throw ask answer" the asking stands at
// 0, so the answer at 1 is late.
test.each([
  { steps: "throw answer ask", isListed: true }, // the server knew, and lists them on purpose: an undone skip
  { steps: "throw ask answer", isListed: false },
  { steps: "throw ask", isListed: false },
  { steps: "ask throw", isListed: false },
  { steps: "ask throw answer", isListed: false },
  { steps: "ask throw fail", isListed: true },
])("$steps, then the list arrives: listed $isListed", async ({ steps, isListed }) => {
  const log = createSwipeLog();
  let askedAt = 0;
  let server = { answer() {}, fail() {} };
  for (const step of steps.split(" ")) {
    if (step === "ask") askedAt = log.now();
    else if (step === "throw") log.track(1, new Promise<void>((answer, fail) => (server = { answer, fail })));
    else {
      // The wait lets the log's own handler run first, so that its clock has moved before the next
      // step reads it.
      server[step as "answer" | "fail"]();
      await log.allAnswered();
    }
  }
  expect(leaveOutAnswered([{ id: 1 }, { id: 2 }], log, askedAt)).toEqual(
    isListed ? [{ id: 1 }, { id: 2 }] : [{ id: 2 }],
  );
});
