// npm run format: lays every file out the way that npm run lint expects.
import { command, Failure, runTool } from "./lib/command.mjs";
import { installPackages } from "./lib/prepare.mjs";

await command(async () => {
  await installPackages();
  const { ok, output } = await runTool("prettier", ["--write", "--log-level=warn", "."]);
  if (!ok) throw new Failure("A file could not be formatted: mend the syntax named above.", output);
});
