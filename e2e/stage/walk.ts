// Walks import `test` and `expect` from here: each worker has a local server of its own, reset before every walk.
import { test as base, expect } from "@playwright/test";
import { startLocalServer } from "./localServer";
import { createStage, type Stage } from "./stage";
import { refuseStrayText } from "./strayText";

export { expect };

export const test = base.extend<{ stage: Stage }, { serverUrl: string }>({
  serverUrl: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from this pattern
    async ({}, use) => {
      const server = await startLocalServer();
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

  // An error that nobody caught, or a rejection that nobody handled, fails the walk.
  context: async ({ context }, use) => {
    const uncaught: Error[] = [];
    context.on("weberror", (webError) => uncaught.push(webError.error()));
    await context.addInitScript(refuseStrayText);
    await use(context);
    expect(uncaught).toEqual([]);
  },
});
