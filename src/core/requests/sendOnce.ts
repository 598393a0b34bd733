import { isRefusal } from "../serverErrors";
import { memberVar } from "../signIn/memberVar";

/** A refusal comes from the server. After a lost answer nobody knows. */
export type Outcome = { kind: "done" } | { kind: "refused" | "unclear"; error: unknown };

export const outcomeOf = (request: Promise<unknown>): Promise<Outcome> =>
  request.then(
    () => ({ kind: "done" }),
    (error) => ({ kind: isRefusal(error) ? "refused" : "unclear", error }),
  );

type Look = () => Promise<boolean>;

// Held as long as the member is signed in: the screen that has sent may be gone when the same is tried again.
const openDoubts = memberVar<ReadonlyMap<string, Look>>(new Map());

function settle(name: string, look?: Look) {
  const others = [...openDoubts()].filter(([other]) => other !== name);
  openDoubts(new Map(look ? [...others, [name, look]] : others));
}

type Change = {
  /** The same for every attempt at the same thing. */
  name: string;
  send(): Promise<unknown>;
  /** Asks the server whether this attempt has arrived. */
  hasArrived: Look;
};

/**
 * For what must not happen twice. After a lost answer it looks whether the change has happened, and looks once more
 * before the next attempt; as long as it can't, nothing is sent.
 */
export async function sendOnce({ name, send, hasArrived }: Change): Promise<Outcome> {
  const lookForEarlier = openDoubts().get(name);
  if (lookForEarlier) {
    const earlier = await arrivalOf(lookForEarlier);
    if (earlier.kind === "unclear") return earlier;
    settle(name);
    if (earlier.kind === "done") return earlier;
  }

  const outcome = await outcomeOf(send());
  if (outcome.kind !== "unclear") return outcome;

  settle(name, hasArrived);
  const arrival = await arrivalOf(hasArrived);
  if (arrival.kind !== "done") return outcome;
  settle(name);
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
