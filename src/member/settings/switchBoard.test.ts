/*
 * Plays presses and server answers against a switch board, then compares the changes it sent and
 * the positions it shows. `open` gives the board a server whose sends hang until `answer` ends
 * them, so a case can place presses in the middle of a send. A case may end with a send still
 * under way.
 */
import { type Change, createSwitchBoard, type KeysPerSend, type Positions } from "./switchBoard";

type Key = "a" | "b";
type Outcome = "accepted" | "refused" | "unanswered";

/** Both switches are on, and every send waits until the test ends it. */
function open(keysPerSend: KeysPerSend, held?: Positions<Key>) {
  const sent: Change<Key>[] = [];
  // Each send puts its own resolver here. One place is enough, because the board starts no send
  // before the last one has ended.
  let endSend = (_outcome: Outcome) => {};
  const board = createSwitchBoard<Key>({ a: true, b: true }, keysPerSend, {
    send(change) {
      sent.push(change);
      return new Promise((resolve) => (endSend = resolve));
    },
    read: async () => held,
  });
  async function answer(outcome: Outcome) {
    endSend(outcome);
    // The timer fires after the promise callbacks that are waiting, so the board has taken in the
    // answer and started its next send before the next step.
    await new Promise((resolve) => setTimeout(resolve));
  }
  return { board, sent, answer };
}

type Case = {
  title: string;
  /** A key is pressed; anything else is the answer to the send under way. */
  steps: (Key | Outcome)[];
  keysPerSend?: KeysPerSend;
  /**
   * What `read` gives. Without it the server counts as one that cannot be asked.
   */
  held?: Positions<Key>;
  sent: Change<Key>[];
  shown: Positions<Key>;
};

// For example a, b, refused: the first send carries only a. Its refusal turns a back on, b stays
// off, and the next send carries both as they are now shown.
test.each<Case>([
  {
    title: "a press waits for the send before it",
    steps: ["a", "b"],
    sent: [{ a: false }],
    shown: { a: false, b: false },
  },
  {
    title: "the next send carries all that was pressed",
    steps: ["a", "b", "accepted"],
    sent: [{ a: false }, { a: false, b: false }],
    shown: { a: false, b: false },
  },
  {
    title: "or exactly one key",
    keysPerSend: "one",
    steps: ["a", "b", "a", "accepted", "accepted"],
    sent: [{ a: false }, { a: true }, { b: false }],
    shown: { a: true, b: false },
  },
  {
    title: "presses that cancel out send nothing more",
    steps: ["a", "a", "a", "accepted"],
    sent: [{ a: false }],
    shown: { a: false, b: true },
  },
  {
    title: "a refusal puts back only what it carried",
    steps: ["a", "b", "refused"],
    sent: [{ a: false }, { a: true, b: false }],
    shown: { a: true, b: false },
  },
  {
    title: "a refusal goes back to what was accepted last",
    steps: ["a", "accepted", "b", "refused"],
    sent: [{ a: false }, { a: false, b: false }],
    shown: { a: false, b: true },
  },
  {
    title: "a late refusal leaves a newer press alone",
    steps: ["a", "accepted", "b", "a", "refused"],
    sent: [{ a: false }, { a: false, b: false }, { a: true, b: true }],
    shown: { a: true, b: true },
  },
  {
    title: "after a lost answer the switch shows what the server holds",
    steps: ["a", "unanswered"],
    held: { a: false, b: true },
    sent: [{ a: false }],
    shown: { a: false, b: true },
  },
  {
    title: "or goes back when the server cannot be asked",
    steps: ["a", "unanswered"],
    sent: [{ a: false }],
    shown: { a: true, b: true },
  },
  {
    title: "a press that took a lost send back is sent",
    steps: ["a", "a", "unanswered"],
    held: { a: false, b: true },
    sent: [{ a: false }, { a: true }],
    shown: { a: true, b: true },
  },
])("$title", async ({ steps, keysPerSend = "pressed", held, ...expected }) => {
  const { board, sent, answer } = open(keysPerSend, held);
  for (const step of steps) {
    // A press flips what is shown at that moment, so a pressed three times from on ends off.
    if (step === "a" || step === "b") board.set(step, !board.shownVar()[step]);
    else await answer(step);
  }
  expect(sent).toEqual(expected.sent);
  expect(board.shownVar()).toEqual(expected.shown);
});
