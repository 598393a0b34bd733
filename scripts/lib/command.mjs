// What every command is made of. Plain JavaScript and Node's own modules: this runs before anything is installed.
import { spawn } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { constants } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { parseArgs } from "node:util";

export const root = fileURLToPath(new URL("../..", import.meta.url));

/** Everything that commands make lies under `.build`; removing it is always safe. */
export const buildPath = (...names) => join(root, ".build", ...names);

export const settingNames = () => readFileSync(join(root, ".env.example"), "utf8").match(/^\w+(?==)/gm);

/** A failure that we can explain: one sentence that says what to do, and what the tool printed. */
export class Failure extends Error {
  constructor(sentence, output = "") {
    super(sentence);
    this.output = output;
  }
}

const children = new Set();

export function startProgram(program, args, options) {
  const env = { ...process.env, EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1", EXPO_NO_DOTENV: "1", ...options.env };
  const child = spawn(program, args, { cwd: root, ...options, env });
  children.add(child);
  child.on("exit", () => children.delete(child));
  return child;
}

/** Runs a program to its end. Its output is collected, or goes straight to the terminal with `show`. */
export function run(program, args, { env, show = false } = {}) {
  const child = startProgram(program, args, { env, stdio: show ? "inherit" : ["ignore", "pipe", "pipe"] });
  let output = "";
  for (const stream of [child.stdout, child.stderr]) stream?.setEncoding("utf8").on("data", (text) => (output += text));
  return new Promise((resolve) => {
    child.on("error", (error) => resolve({ ok: false, output: error.message }));
    child.on("close", (code) => resolve({ ok: code === 0, output }));
  });
}

export const runNode = (args, options) => run(process.execPath, args, options);

const tools = {
  codegen: "@graphql-codegen/cli/cjs/bin.js",
  expo: "expo/bin/cli",
  jest: "jest/bin/jest.js",
  oxlint: "oxlint/bin/oxlint",
  playwright: "@playwright/test/cli.js",
  prettier: "prettier/bin/prettier.cjs",
  tsc: "typescript/bin/tsc",
};

export const runTool = (tool, args, options) => runNode([join("node_modules", tools[tool]), ...args], options);

/** The port asked for with `--port N`. */
export function askedPort(otherwise) {
  const { values } = parseArgs({ options: { port: { type: "string" } }, strict: false });
  const port = Number(values.port ?? otherwise);
  if (values.port === true || !Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Failure("The port must be a number up to 65535, as in: npm start -- --port 4000");
  }
  return port;
}

export function printFailure(error) {
  if (error instanceof Failure) console.error(`${error.output.trim()}\n\n${error.message}`.trim());
  else console.error(`The command failed (${error.message}): remove the folder .build and try again.`);
}

/** The frame of a command: it takes what it started along when it ends, and fails in one sentence. */
export async function command(main) {
  process.on("exit", () => children.forEach((child) => child.kill()));
  for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) {
    process.on(signal, () => process.exit(128 + constants.signals[signal]));
  }
  try {
    if (process.versions.node.localeCompare("20.19.4", "en", { numeric: true }) < 0) {
      throw new Failure(`Node.js ${process.versions.node} is too old: install 20.19.4 or newer.`);
    }
    if (existsSync(join(root, ".env"))) process.loadEnvFile(join(root, ".env"));
    await main();
  } catch (error) {
    printFailure(error);
    process.exit(1);
  }
}
