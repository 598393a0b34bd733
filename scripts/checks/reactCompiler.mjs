// The React Compiler silently leaves a hook or component as it is when it meets what it cannot compile,
// such as a `finally`, or `?.` inside a `try`. No linter sees all of that, so we ask the compiler itself.
import { transformSync } from "@babel/core";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join, relative } from "node:path";
import { buildPath, root } from "../lib/command.mjs";
import { filesIn } from "../lib/step.mjs";

function faultsOf(file, code) {
  const faults = [];
  const logEvent = (_file, event) => {
    if (event.kind !== "CompileError" && event.kind !== "PipelineError") return;
    const line = (event.detail?.primaryLocation?.() ?? event.fnLoc)?.start?.line ?? 1;
    faults.push(`${relative(root, file)}:${line}: ${event.detail?.reason ?? event.data}`);
  };
  transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    plugins: [
      ["@babel/plugin-syntax-typescript", { isTSX: file.endsWith(".tsx") }],
      ["babel-plugin-react-compiler", { logger: { logEvent }, environment: { enableFunctionOutlining: false } }],
    ],
  });
  return faults;
}

// At 30 ms a file, those found clean are remembered until they, this script or the packages change.
const hashOf = (...texts) => createHash("sha256").update(texts.join("")).digest("hex");
const tools = hashOf(readFileSync(import.meta.filename), readFileSync(`${root}/package-lock.json`));
const memory = buildPath("stamps", "react-compiler");
const knownClean = new Set(existsSync(memory) ? readFileSync(memory, "utf8").split("\n") : []);

const clean = [];
for (const file of filesIn("src")) {
  if (!/\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file) || file.startsWith(join(root, "src", "api"))) continue;
  const code = readFileSync(file, "utf8");
  const hash = hashOf(tools, code);
  const faults = knownClean.has(hash) ? [] : faultsOf(file, code);
  if (faults.length === 0) {
    clean.push(hash);
  } else {
    console.error(faults.join("\n"));
    process.exitCode = 1;
  }
}

mkdirSync(buildPath("stamps"), { recursive: true });
writeFileSync(memory, clean.join("\n"));
