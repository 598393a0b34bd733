// What the Android build links, as the build itself finds it out, and what each linked package offers to JavaScript.
import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { basename, join } from "node:path";
import { root } from "./command.mjs";

const fromProject = createRequire(join(root, "package.json"));

function askAutolinking(question) {
  const program = fromProject.resolve("expo-modules-autolinking/bin/expo-modules-autolinking.js");
  return JSON.parse(execFileSync(process.execPath, [program, question, "--platform", "android", "--json"]));
}

const filesIn = (folder, pattern) =>
  readdirSync(folder, { recursive: true })
    .filter((path) => pattern.test(path))
    .map((path) => join(folder, path));

/**
 * The modules and views that a package for React Native declares. React Native's own tool reads them, from which it
 * also makes the base classes of the native halves. Only a module whose base class is used exists on Android.
 */
function readInterfaces(jsFolder, nativeFiles) {
  const { combineSchemasInFileList } = fromProject("@react-native/codegen/lib/cli/combine/combine-js-to-schema");
  const native = nativeFiles.map((path) => readFileSync(path, "utf8")).join("\n");
  const baseClasses = new Set(native.match(/\bNative\w+Spec\b|(?<=\n  if \(name == )Native\w+(?=::kModuleName)/g));
  return Object.entries(combineSchemasInFileList([jsFolder], "android").modules)
    .filter(([name, { type }]) => type === "Component" || baseClasses.has(`${name}Spec`) || baseClasses.has(name))
    .map(([, module]) => module);
}

/** The Kotlin file of an Expo module names the module and all that it offers. */
function readExpoModule(sourceDir, className) {
  const [path] = filesIn(sourceDir, /\.kt$/).filter((file) => basename(file) === `${className}.kt`);
  const source = readFileSync(path, "utf8");
  const all = (pattern) => [...source.matchAll(pattern)].map(([, name]) => name);
  const [constant] = all(/\bName\(([A-Za-z_]+)\)/g);
  const [name = className] = all(constant ? new RegExp(`\\bval ${constant} = "(\\w+)"`, "g") : /\bName\("(\w+)"\)/g);
  return {
    name,
    functions: all(/\b(?:Async)?Function(?:<[^(]*>)?\(\s*"(\w+)"/g),
    classes: all(/\bClass\(\s*"?(\w+)/g),
  };
}

export function readLinked() {
  const { reactNativePath, dependencies } = askAutolinking("react-native-config");
  const ownModules = join(reactNativePath, "ReactCommon/react/nativemodule/defaults/DefaultTurboModules.cpp");
  const ownJava = filesIn(join(reactNativePath, "ReactAndroid/src/main/java"), /\.(java|kt)$/);
  const interfaces = Object.values(dependencies).flatMap(({ root, platforms }) => {
    const { codegenConfig } = JSON.parse(readFileSync(join(root, "package.json")));
    if (!codegenConfig) return [];
    return readInterfaces(join(root, codegenConfig.jsSrcsDir), filesIn(platforms.android.sourceDir, /\.(java|kt)$/));
  });

  const expoModules = askAutolinking("resolve").modules.flatMap(({ projects }) =>
    projects.flatMap(({ sourceDir, modules }) =>
      modules.map(({ classifier }) => readExpoModule(sourceDir, classifier.split(".").at(-1))),
    ),
  );
  return { interfaces: [...readInterfaces(reactNativePath, [ownModules, ...ownJava]), ...interfaces], expoModules };
}
