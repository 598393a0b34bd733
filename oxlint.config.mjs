// A folder of src may import those below it in this list. The last two import nothing of ours.
const folders = ["app", "features", "member", "ui", "core", "api", "platform"];
const leaves = ["api", "platform"];

const everywhereInSrc = [
  { regex: "^(\\.\\./)+(server|e2e)/", message: "The app knows nothing of the local server or the walks." },
  { regex: "^lucide-react-native$", message: "Import one icon by its module: the main entry brings 2 MB of them." },
  {
    regex: "/admin/(generated|tableEnums)",
    message: "The bundler keeps whole modules: the staff's operations would ship to every phone. Use schemaEnums.",
  },
];

function importsOf(folder) {
  const forbidden = leaves.includes(folder)
    ? folders.filter((other) => other !== folder)
    : folders.slice(0, folders.indexOf(folder));
  const upwards = {
    regex: `^(~/|(\\.\\./)+)(${forbidden.join("|")})/`,
    message: `Imports go down only: ${folders.join(" > ")}.`,
  };
  return {
    files: [`src/${folder}/**`],
    rules: { "no-restricted-imports": ["error", { patterns: [upwards, ...everywhereInSrc] }] },
  };
}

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
    ...folders.map(importsOf),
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
