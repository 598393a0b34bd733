// What the app has sent, read from the local server's log. A request may still be on its way: poll for it.
import { expect } from "@playwright/test";
import type { Stage } from "./stage";

/** The variables of each such request. */
export const sent = async (stage: Stage, operation: string) =>
  (await stage.received(operation)).map(({ variables }) => variables as Record<string, unknown>);

/** The one variable of each such request, whatever its name. */
export const inputsOf = async (stage: Stage, operation: string) =>
  (await stage.received(operation)).map(({ variables }) => Object.values(variables as object)[0]);

/** Waits for the number of such requests: `await countOf(stage, "Swipe").toBe(2)`. */
export const countOf = (stage: Stage, operation: string) =>
  expect.poll(async () => (await stage.received(operation)).length);

/** Waits for how the last such request has ended: `await outcomeOf(stage, "Swipe").toBe("ok")`. */
export const outcomeOf = (stage: Stage, operation: string) =>
  expect.poll(async () => (await stage.received(operation)).at(-1)?.outcome);

/** The values of each analytics event of this name. */
export const eventValues = async (stage: Stage, name: string) =>
  (await sent(stage, "analytics"))
    .filter((event) => event.name === name)
    .map(({ params }) => params as Record<string, unknown> | undefined);

/** The names of the analytics events that fit `pattern`. */
export const eventsLike = async (stage: Stage, pattern: RegExp) =>
  (await stage.events()).filter((name) => pattern.test(name));

/** The screens that were opened, as the analytics service was told. */
export const screensOpened = async (stage: Stage) =>
  (await eventValues(stage, "screen_view")).map((values) => values?.screen_name);

export const expectScreenOpened = (stage: Stage, name: string) =>
  expect.poll(() => screensOpened(stage)).toContain(name);
