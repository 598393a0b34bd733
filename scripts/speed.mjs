// npm run speed: how quick the deck, the search grid and a long conversation are. Its figures need a quiet machine.
import { unpackBrowser } from "./lib/browser.mjs";
import { command, runTool, settingNames } from "./lib/command.mjs";
import { buildPages } from "./lib/prepare.mjs";

await command(async () => {
  for (const name of settingNames()) delete process.env[name];
  await buildPages();
  const { ok } = await runTool(
    "playwright",
    ["test", "--config=e2e/speed/playwright.config.ts", ...process.argv.slice(2)],
    {
      env: { WALKS_BROWSER: JSON.stringify(await unpackBrowser()) },
      show: true,
    },
  );
  process.exitCode = ok ? 0 : 1;
});
