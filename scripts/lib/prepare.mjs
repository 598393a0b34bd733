// What has to be made before the app can start or be checked. Each step makes what it needs first.
import { copyFileSync, existsSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join, relative } from "node:path";
import { buildPath, Failure, root, run, runNode, runTool, settingNames } from "./command.mjs";
import { readLinked } from "./linked.mjs";
import { filesIn, replaceFolder, step } from "./step.mjs";

// npm can end with code 0 when the registry is out of reach: only this file proves a complete install.
const installProof = join(root, "node_modules", ".package-lock.json");

/**
 * Proof and stamp both lie inside node_modules, so removing that folder makes the next command
 * install afresh. Otherwise npm runs only when package-lock.json differs from the stamp.
 */
export function installPackages() {
  return step(
    {
      saying: "Installing the packages (a minute or two)",
      files: filesIn("package-lock.json"),
      result: installProof,
      stamp: join(root, "node_modules", ".installed-from"),
    },
    async () => {
      // With the old proof gone, one that is found below comes from this run. Left in place, it
      // would pass for success when npm ends with code 0 and has installed nothing.
      rmSync(installProof, { force: true });
      const args = ["ci", "--include=dev", "--loglevel=error"];
      // npm sets this variable for the scripts it runs, and that same npm is then used again.
      // Without it, the npm on the PATH has to serve.
      const npm = process.env.npm_execpath;
      const { ok, output } = await (npm ? runNode([npm, ...args]) : run("npm", args));
      if (!ok || !existsSync(installProof)) {
        throw new Failure("The packages could not be installed: check that npm reaches its registry.", output);
      }
    },
  );
}

/**
 * Runs codegen when an input has changed or one of the results is missing. The results lie in
 * src/api too, and the fingerprint is taken before they are made: without the filter on .graphql,
 * the first run would leave a stamp that the next one finds outdated.
 */
export async function makeCallForms() {
  await installPackages();
  await step(
    {
      name: "call-forms",
      saying: "Making the call forms",
      files: [
        ...["codegen.ts", "package-lock.json"].flatMap(filesIn),
        ...filesIn("src/api").filter((file) => file.endsWith(".graphql")),
      ],
      result: ["generated", "admin/generated", "admin/schemaEnums", "admin/tableEnums"].map((name) =>
        join(root, `src/api/${name}.ts`),
      ),
    },
    async () => {
      const { ok, output } = await runTool("codegen", ["--config", "codegen.ts", "--errors-only"]);
      if (!ok) throw new Failure("The call forms could not be made: mend the GraphQL named above.", output);
    },
  );
}

/**
 * The values of the settings count as well, since an edit of .env changes none of the listed
 * files. Tests do not: editing src/a.test.ts rebuilds nothing. Whatever else a bundle reads must
 * come in through `sources`, or a change to it goes unnoticed.
 */
function bundleStep({ name, saying, sources }, fill) {
  const configuration = ["app.config.ts", "babel.config.js", "metro.config.js", "tsconfig.json", "package-lock.json"];
  return step(
    {
      name,
      saying,
      files: ["src", "assets", ...sources, ...configuration].flatMap(filesIn).filter((file) => !/\.test\./.test(file)),
      values: settingNames().map((setting) => process.env[setting]),
      result: buildPath(name),
    },
    () => replaceFolder(buildPath(name), fill),
  );
}

async function bundle(what, args) {
  const { ok, output } = await runTool("expo", args, { env: { CI: "1" } });
  // Drops stack lines such as "    at parse (index.js:10:5)" and keeps the message around them.
  const withoutStack = output.replace(/^\s+at .*\n/gm, "");
  if (!ok) throw new Failure(`${what} could not be built: mend what is named above.`, withoutStack);
}

async function buildBrowserApp() {
  // The folder is the passing one: in process 1234 Expo writes to .build/app.1234, and .build/app
  // stays as it was until the export has succeeded.
  await bundleStep({ name: "app", saying: "Building the app for the browser", sources: ["index.ts"] }, (folder) =>
    bundle("The app", ["export", "--platform", "web", "--output-dir", relative(root, folder)]),
  );
}

async function buildWorkbench() {
  await bundleStep(
    { name: "workbench", saying: "Building the workbench", sources: ["e2e/workbench"] },
    async (folder) => {
      await bundle("The workbench", [
        "export:embed",
        "--platform=web",
        "--dev=false",
        "--entry-file=e2e/workbench/index.tsx",
        `--bundle-output=${join(folder, "workbench.js")}`,
        `--assets-dest=${folder}`,
      ]);
      copyFileSync(join(root, "e2e/workbench/index.html"), join(folder, "index.html"));
    },
  );
}

/** All that the local server serves to a browser. */
export async function buildPages() {
  // The call forms come first because they are sources under src: made later, they would change
  // the fingerprint of bundles already built.
  await makeCallForms();
  await buildBrowserApp();
  await buildWorkbench();
}

/** Bundles and compiles the app the way a release does, and notes what that release links. Gives the folder. */
export async function buildAndroidBundle() {
  await makeCallForms();
  await bundleStep(
    { name: "android", saying: "Compiling the app for Android", sources: ["index.ts", "scripts/lib/linked.mjs"] },
    async (folder) => {
      const script = join(folder, "app.js");
      await bundle("The Android bundle", [
        "export:embed",
        "--platform=android",
        "--dev=false",
        "--minify=false",
        "--entry-file=index.ts",
        `--bundle-output=${script}`,
        `--sourcemap-output=${script}.map`,
        `--assets-dest=${join(folder, "assets")}`,
      ]);
      writeFileSync(join(folder, "linked.json"), JSON.stringify(readLinked()));
      // Imported only here, since this module is also loaded before the packages are installed,
      // when an import at the top would fail.
      const { buildHermesBundleAsync } = await import("@expo/metro-config/build/serializer/exportHermes.js");
      try {
        // The compiled code is not kept: the call only shows whether Hermes accepts app.js. If it
        // throws, the passing folder is removed and no stamp is written, so the next run tries
        // again.
        await buildHermesBundleAsync({ projectRoot: root, code: readFileSync(script, "utf8"), minify: true });
      } catch {
        throw new Failure("The phone's engine refuses the bundle: mend what is named above.");
      }
    },
  );
  return buildPath("android");
}

/** Generates the native project, which holds a copy of what `app.config.ts` says. */
export async function makeAndroidProject() {
  // A plugin also changes a package, and the next install would undo that.
  const installedAt = statSync(installProof).mtimeMs;
  // Needs an earlier install, as statSync throws without the proof. A new install changes the
  // proof's time, and that alone makes the project again.
  await step(
    {
      name: "android-project",
      saying: "Generating the Android project",
      files: ["app.config.ts", "plugins", "assets", "package-lock.json"].flatMap(filesIn),
      values: [installedAt, ...settingNames().map((setting) => process.env[setting])],
      result: join(root, "android"),
    },
    async () => {
      const args = ["prebuild", "--platform", "android", "--clean", "--no-install"];
      const { ok, output } = await runTool("expo", args, { env: { CI: "1" } });
      if (!ok) throw new Failure("The Android project could not be generated: mend what is named above.", output);
    },
  );
}
