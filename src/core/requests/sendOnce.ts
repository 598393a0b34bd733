import { isRefusal } from "../serverErrors";
import { onMemberLeft } from "../signIn/signInRecord";

/** A refusal comes from the server. After a lost answer nobody knows. */
export type Outcome =
  /** `wasEarlier`: an attempt in doubt had arrived, so nothing was sent this time. */
  { kind: "done"; wasEarlier?: true } | { kind: "refused" | "unclear"; error: unknown };

export const outcomeOf = (request: Promise<unknown>): Promise<Outcome> =>
  request.then(
    () => ({ kind: "done" }),
    (error) => ({ kind: isRefusal(error) ? "refused" : "unclear", error }),
  );

type Look = () => Promise<boolean>;

// Held as long as the member is signed in: the screen that has sent may be gone when the same is tried again.
let openDoubts = new Map<string, Look>();
onMemberLeft(() => {
  openDoubts = new Map();
});

type Change = {
  /** The same for every attempt at the same thing. */
  name: string;
  send(): Promise<unknown>;
  /** Asks the server whether this attempt has arrived. */
  hasArrived: Look;
  /** An attempt of an earlier run of the app is in doubt. */
  isInDoubt?: boolean;
};

/**
 * For what must not happen twice. After a lost answer it looks whether the change has happened, and looks once more
 * before the next attempt; as long as it can't, nothing is sent. One attempt at a time is the caller's to keep.
 */
export async function sendOnce({ name, send, hasArrived, isInDoubt }: Change): Promise<Outcome> {
  // Those of this member, also when an answer comes after they have left.
  const doubts = openDoubts;
  const lookForEarlier = doubts.get(name) ?? (isInDoubt ? hasArrived : undefined);
  if (lookForEarlier) {
    const earlier = await arrivalOf(lookForEarlier);
    if (earlier.kind === "unclear") return earlier;
    doubts.delete(name);
    if (earlier.kind === "done") return { kind: "done", wasEarlier: true };
  }

  const outcome = await outcomeOf(send());
  if (outcome.kind !== "unclear") return outcome;

  doubts.set(name, hasArrived);
  const arrival = await arrivalOf(hasArrived);
  if (arrival.kind !== "done") return outcome;
  doubts.delete(name);
  return arrival;
}

async function arrivalOf(
  look: Look,
): Promise<{ kind: "done" } | { kind: "missing" } | { kind: "unclear"; error: unknown }> {
  try {
    return { kind: (await look()) ? "done" : "missing" };
  } catch (error) {
    return { kind: "unclear", error };
  }
}
