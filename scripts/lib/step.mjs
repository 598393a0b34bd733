import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname, join, relative, resolve } from "node:path";
import { buildPath, root } from "./command.mjs";

/** The files at or below a path, in a fixed order. */
export function filesIn(path) {
  const absolute = resolve(root, path);
  if (!existsSync(absolute)) return [];
  if (!statSync(absolute).isDirectory()) return [absolute];
  return readdirSync(absolute)
    .sort()
    .flatMap((name) => filesIn(join(absolute, name)));
}

function fingerprintOf(files, values) {
  const hash = createHash("sha256").update(JSON.stringify(values));
  for (const file of files) hash.update(relative(root, file)).update(readFileSync(file));
  return hash.digest("hex");
}

/** Runs `make`, unless its results are there and the files and values they were made from are unchanged. */
export async function step({ name, saying, files, values = [], result, stamp = buildPath("stamps", name) }, make) {
  const fingerprint = fingerprintOf(files, values);
  if ([result].flat().every(existsSync) && existsSync(stamp) && readFileSync(stamp, "utf8") === fingerprint) return;

  console.log(`${saying} …`);
  rmSync(stamp, { force: true });
  await make();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, fingerprint);
}

/** Fills a folder under a passing name and then swaps it in, so that nobody meets it half written. */
export async function replaceFolder(folder, fill) {
  const passing = `${folder}.${process.pid}`;
  mkdirSync(passing, { recursive: true });
  try {
    await fill(passing);
    rmSync(folder, { recursive: true, force: true });
    renameSync(passing, folder);
  } finally {
    rmSync(passing, { recursive: true, force: true });
  }
}
