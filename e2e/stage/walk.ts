// Walks import `test` and `expect` from here: each worker has a local server of its own, reset before every walk.
import { fork } from "node:child_process";
import { join } from "node:path";
import { test as base, expect } from "@playwright/test";
import { createStage, type Stage } from "./stage";
import { refuseStrayText } from "./strayText";

export { expect };

export const test = base.extend<{ stage: Stage }, { serverUrl: string }>({
  serverUrl: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from this pattern
    async ({}, use) => {
      const server = fork("server/main.ts", ["0"], { cwd: join(__dirname, "../.."), execArgv: ["--import", "tsx"] });
      const { port } = await new Promise<{ port: number }>((resolve, reject) => {
        server.once("message", resolve).once("exit", () => reject(new Error("The local server did not start.")));
      });
      await use(`http://127.0.0.1:${port}`);
      server.kill();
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
