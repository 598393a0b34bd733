// The checks of npm test. Each gives how many things passed and the names of those that failed.
import { existsSync, readFileSync, rmSync } from "node:fs";
import { relative } from "node:path";
import { unpackBrowser } from "../lib/browser.mjs";
import { buildPath, root, runNode, runTool } from "../lib/command.mjs";
import { buildAndroidBundle, buildPages } from "../lib/prepare.mjs";
import { runBundle } from "./runBundle.mjs";

async function types() {
  const { ok, output } = await runTool("tsc", ["--pretty", "false"]);
  process.stdout.write(output);
  // Names each error line of the compiler. If it fails without printing one, match gives null and
  // the fallback keeps the failure from being lost.
  return ok ? { passed: 1, failed: [] } : { passed: 0, failed: output.match(/^.*error TS.*$/gm) ?? ["the compiler"] };
}

async function lint() {
  const sources = ["src", "server", "e2e", "plugins", "scripts", "index.ts"];
  const oxlint = ["-c", "oxlint.config.mjs", "--deny-warnings", ...sources];
  // All six start at once, as the calls stand inside the object. The loop below awaits them in
  // this order, so their outputs do not mix; with one failing, the result is 5 passed and one
  // name.
  const runs = Object.entries({
    "the linter's rules": runTool("oxlint", oxlint),
    "the linter's rules in the browser build": runTool("oxlint", ["--tsconfig", "tsconfig.web.json", ...oxlint]),
    "code that the React Compiler would skip": runNode(["scripts/checks/reactCompiler.mjs"]),
    "the operations against the schema": runNode(["src/api/check.mjs"]),
    "the staff console's operations against their schema": runNode(["src/api/check.mjs", "src/api/admin"]),
    "formatting (npm run format mends it)": runTool("prettier", ["--check", "--log-level=warn", "."]),
  });

  const failed = [];
  for (const [name, running] of runs) {
    const { ok, output } = await running;
    if (ok) continue;
    process.stdout.write(output);
    failed.push(name);
  }
  return { passed: runs.length - failed.length, failed };
}

/** Counts the tests in a runner's report. A runner that fails beside its tests is a failure too. */
async function countTests(startRunner, testsOf) {
  // The process id keeps two runs at the same time from overwriting each other's report.
  const report = buildPath(`report-${process.pid}.json`);
  const { ok } = await startRunner(report);
  // A runner that dies early leaves no report. The list is then empty, and its failed exit adds
  // the runner itself as the one failure.
  const tests = existsSync(report) ? testsOf(JSON.parse(readFileSync(report, "utf8"))) : [];
  rmSync(report, { force: true });

  const failed = tests.filter((test) => test.status === "failed").map((test) => test.name);
  // Failing tests also make a runner exit with an error, so it is named just when no test explains
  // that exit.
  if (!ok && failed.length === 0) failed.push("the test runner (see above)");
  return { passed: tests.filter((test) => test.status === "passed").length, failed };
}

function unit(args) {
  const testsOfFile = (file) => {
    const path = relative(root, file.name);
    // A file that breaks while loading has no test results, so it counts as one entry under its
    // own path and status.
    if (file.assertionResults.length === 0) return [{ name: path, status: file.status }];
    return file.assertionResults.map(({ fullName, status }) => ({ name: `${path} › ${fullName}`, status }));
  };
  return countTests(
    (report) => runTool("jest", ["--json", `--outputFile=${report}`, ...args], { show: true }),
    (report) => report.testResults.flatMap(testsOfFile),
  );
}

const phone = (args) => unit(["--config=e2e/android/jest.config.js", ...args]);

async function walks(args) {
  await buildPages();
  const browser = JSON.stringify(await unpackBrowser());
  // Translates Playwright's words into those countTests looks for. A flaky test passed only on a
  // retry and counts as failed; a skipped one enters neither number.
  const statuses = { expected: "passed", unexpected: "failed", flaky: "failed", skipped: "skipped" };
  // Suites nest, so this calls itself for the inner ones. The report as a whole is read as the
  // outermost suite, and either list may be absent at any level.
  const testsOfSuite = (suite) => [
    ...(suite.specs ?? []).flatMap(({ file, title, tests }) =>
      tests.map((test) => ({ name: `e2e/${file} › ${title}`, status: statuses[test.status] })),
    ),
    ...(suite.suites ?? []).flatMap(testsOfSuite),
  ];
  return countTests(
    (report) =>
      runTool("playwright", ["test", "--reporter=dot,json", ...args], {
        env: { WALKS_BROWSER: browser, PLAYWRIGHT_JSON_OUTPUT_FILE: report },
        show: true,
      }),
    testsOfSuite,
  );
}

async function bundle(routes) {
  return runBundle(await buildAndroidBundle(), routes);
}

export const checks = { types, lint, unit, phone, walks, bundle };
