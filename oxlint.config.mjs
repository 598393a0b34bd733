/*
 * Builds the linter's settings, turning two ordered lists, of folders and of features, into import
 * rules. Each name gets an override that forbids importing from names earlier in its list, so
 * moving a name changes what it may import. Before that, the feature list is compared with the
 * disk, and a folder missing from it stops the linter with an error. Further overrides ban browser
 * globals and methods that a phone lacks.
 */
import { readdirSync } from "node:fs";

// A folder of src may import those below it in this list. The last two import nothing of ours.
const folders = ["app", "features", "member", "ui", "core", "api", "platform"];
/**
 * Needed beside the order of `folders`: by position alone, "api" could still import "platform",
 * which stands below it.
 */
const leaves = ["api", "platform"];

// The same holds among the features. Upwards they reach each other by route name alone.
const features = [
  ...["my-page", "settings", "leaving", "report"],
  "pickup",
  "messaging",
  ...["search-user", "recommend", "top-picks"],
  "likes",
  ...["swipe-deck", "profile-viewer", "profile-cards"],
  "conditions",
  "send-like",
  "certification",
  ...["campaigns", "news", "consent"],
  "plans-and-tickets",
  ...["registration", "profile-edit"],
  "profile",
];

/**
 * An unlisted feature would get no override of its own, so its imports from other features would
 * go unchecked.
 */
const unlisted = readdirSync(new URL("src/features", import.meta.url)).filter((name) => !features.includes(name));
if (unlisted.length > 0) {
  throw new Error(
    `Enter ${unlisted.join(" and ")} in the list "features" of oxlint.config.mjs, above all that it imports.`,
  );
}

// The compiler knows them in every file, but a phone has none of them.
const browserGlobals = [
  ...["window", "self", "document", "location", "history", "navigator", "screen", "parent", "top"],
  ...["localStorage", "sessionStorage", "indexedDB", "crypto", "BroadcastChannel", "Notification", "Image"],
  ...["open", "close", "confirm", "addEventListener", "removeEventListener", "matchMedia", "getComputedStyle"],
].map((name) => ({ name, message: "Only a browser has it: use it in a .web file of src/platform." }));

// The compiler, the unit tests and a browser accept them.
const missingOnPhone = [
  { property: "toSorted" },
  { object: "Object", property: "groupBy" },
  { object: "Array", property: "fromAsync" },
].map((what) => ({ ...what, message: "The phone's engine does not have it." }));

const everywhereInSrc = [
  { regex: "^(\\.\\./)+(server|e2e)/", message: "The app knows nothing of the local server or the walks." },
  { regex: "^lucide-react-native$", message: "Import one icon by its module: the main entry brings 2 MB of them." },
  {
    regex: "/admin/(generated|tableEnums)",
    message: "The bundler keeps whole modules: the staff's operations would ship to every phone. Use schemaEnums.",
  },
];

/**
 * For "ui" in `folders` this gives app, features and member. The name must be in the list:
 * otherwise indexOf gives -1, and slice returns all but the last entry.
 */
const above = (name, list) => list.slice(0, list.indexOf(name));

/**
 * Matches both the alias and relative paths: for "core", "~/ui/x" and "../../ui/x" are refused,
 * while "~/api/x" passes.
 */
function foldersAbove(folder) {
  const forbidden = leaves.includes(folder) ? folders.filter((other) => other !== folder) : above(folder, folders);
  return {
    regex: `^(~/|(\\.\\./)+)(${forbidden.join("|")})/`,
    message: `Imports go down only: ${folders.join(" > ")}.`,
  };
}

/**
 * The middle part is optional because a feature can reach its neighbour without naming the parent
 * folder. For "pickup", "~/features/report/x", "../report/x" and "../../features/report/x" are all
 * refused.
 */
const featuresAbove = (feature) => ({
  regex: `^(~/features/|(\\.\\./)+(features/)?)(${above(feature, features).join("|")})/`,
  message: `Features import downwards only: ${features.join(" > ")}.`,
});

const forbidImports = (path, ...patterns) => ({
  files: [`src/${path}/**`],
  rules: { "no-restricted-imports": ["error", { patterns: [...patterns, ...everywhereInSrc] }] },
});

/**
 * Order matters in the overrides. A later entry replaces the same rule of an earlier one, so each
 * feature's entry repeats the patterns for "features", and the .web exemption comes after the ban
 * on browser globals.
 */
export default {
  plugins: ["import", "react", "typescript", "oxc"],
  categories: { correctness: "error" },
  ignorePatterns: ["src/api/**/generated.ts", "src/api/admin/*Enums.ts"],
  rules: {
    eqeqeq: ["error", "smart"],
    "import/no-cycle": ["error", { ignoreTypes: false }],
    "no-unused-vars": ["error", { ignoreRestSiblings: true, argsIgnorePattern: "^_" }],
    "typescript/no-explicit-any": "error",
  },
  overrides: [
    ...folders.map((folder) => forbidImports(folder, foldersAbove(folder))),
    ...features.map((feature) =>
      forbidImports(`features/${feature}`, foldersAbove("features"), featuresAbove(feature)),
    ),
    {
      files: ["src/**"],
      rules: {
        "no-restricted-globals": ["error", ...browserGlobals],
        "no-restricted-properties": ["error", ...missingOnPhone],
      },
    },
    { files: ["src/**/*.web.*"], rules: { "no-restricted-globals": "off" } },
    {
      files: ["src/**/*.{ts,tsx}", "e2e/workbench/**"],
      rules: {
        "no-console": "error",
        "react/rules-of-hooks": "error",
        "react/exhaustive-deps": "error",
        "react/purity": "error",
        "react/refs": "error",
      },
    },
  ],
};
