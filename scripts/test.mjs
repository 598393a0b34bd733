// npm test runs every check; npm run unit -- src/core runs one, with arguments for its tool.
import { checks } from "./checks/checks.mjs";
import { command, Failure, printFailure, settingNames } from "./lib/command.mjs";
import { makeCallForms } from "./lib/prepare.mjs";

/**
 * A check that rejects becomes an outcome with one failure, so the checks after it still run. Each
 * failure gets the name of its check in front, for the summary at the end.
 */
async function outcomeOf(name, args) {
  console.log(`\n== ${name}`);
  const startedAt = Date.now();
  const outcome = await checks[name](args).catch((error) => {
    printFailure(error);
    return { passed: 0, failed: [error.message] };
  });
  const seconds = Math.round((Date.now() - startedAt) / 1000);
  console.log(`-- ${name} ${outcome.failed.length > 0 ? "FAILED" : "ok"} (${seconds} s)`);
  return { ...outcome, failed: outcome.failed.map((what) => `${name}: ${what}`) };
}

await command(async () => {
  // With "unit src/core", `only` is "unit" and `args` is ["src/core"]. Without a name `args` is
  // empty too, and every check runs.
  const [only, ...args] = process.argv.slice(2);
  if (only && !Object.hasOwn(checks, only)) {
    throw new Failure(`There is no check "${only}": choose one of ${Object.keys(checks).join(", ")}.`);
  }

  // Checks run on the defaults: whatever .env says, no walk may reach a real server.
  for (const name of settingNames()) delete process.env[name];

  const outcomes = [];
  try {
    await makeCallForms();
    for (const name of only ? [only] : Object.keys(checks)) outcomes.push(await outcomeOf(name, args));
  } catch (error) {
    printFailure(error);
    // Without call forms no check can start. Counting this as a failure keeps the summary from
    // reading "0 failed" and the exit code from being 0.
    outcomes.push({ passed: 0, failed: [error.message] });
  }

  const passed = outcomes.reduce((sum, outcome) => sum + outcome.passed, 0);
  const failed = outcomes.flatMap((outcome) => outcome.failed);
  console.log(["", ...failed.map((what) => `FAILED ${what}`), `${passed} passed, ${failed.length} failed`].join("\n"));
  process.exitCode = failed.length > 0 ? 1 : 0;
});
