// Walks import `test` and `expect` from here: each worker has a local server of its own, reset before every walk.
import { test as base, type BrowserContext, expect, type Page } from "@playwright/test";
import { watchRequests } from "./answers";
import { startLocalServer } from "./localServer";
import { createStage, type Stage } from "./stage";
import { refuseStrayText } from "./strayText";
import { seeWelcomes } from "./welcomes";

export { expect };

/** An error that nobody caught, or a rejection that nobody handled, fails the walk. */
async function watched(context: BrowserContext, walk: () => Promise<void>) {
  const uncaught: Error[] = [];
  context.on("weberror", (webError) => uncaught.push(webError.error()));
  watchRequests(context);
  await context.addInitScript(refuseStrayText);
  await walk();
  expect(uncaught).toEqual([]);
}

export const test = base.extend<
  { stage: Stage; otherPhone: Page; hasSeenSearchWelcome: boolean },
  { serverUrl: string }
>({
  // For walks that reach the tabs through a login, where the welcome would come up at any moment.
  hasSeenSearchWelcome: [false, { option: true }],

  serverUrl: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from this pattern
    async ({}, use) => {
      const server = await startLocalServer();
      // With its first picture the server loads what draws them. On a busy machine every other answer waits for that.
      await fetch(`${server.url}/pictures/welcome-campaign.jpg`);
      await use(server.url);
      server.stop();
    },
    { scope: "worker" },
  ],

  baseURL: ({ serverUrl }, use) => use(serverUrl),

  stage: [
    async ({ serverUrl }, use) => {
      const stage = createStage(serverUrl);
      await stage.reset();
      await use(stage);
    },
    { auto: true },
  ],

  context: async ({ context, hasSeenSearchWelcome }, use) => {
    if (hasSeenSearchWelcome) await seeWelcomes(context, "search");
    await watched(context, () => use(context));
  },

  /** A second person's phone, on the same server. */
  otherPhone: async ({ browser }, use) => {
    const context = await browser.newContext();
    await watched(context, async () => use(await context.newPage()));
    await context.close();
  },
});
