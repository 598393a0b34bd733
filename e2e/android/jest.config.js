// The app as it is compiled for a phone: the Android files, and the React Compiler on.
const unit = require("../../jest.config");

module.exports = {
  ...unit,
  rootDir: "../..",
  roots: ["<rootDir>/e2e/android"],
  setupFiles: [...unit.setupFiles, "<rootDir>/e2e/android/nativeHalves.js"],
  transform: {
    "\\.[jt]sx?$": [
      "babel-jest",
      { caller: { name: "metro", bundler: "jest", platform: "android", supportsReactCompiler: true } },
    ],
  },
};
