process.env.TZ = "Asia/Tokyo";

const { transformIgnorePatterns } = require("jest-expo/jest-preset");

module.exports = {
  // Plain "jest-expo" would test as iOS.
  preset: "jest-expo/android",
  roots: ["<rootDir>/src", "<rootDir>/server"],
  // With an empty cache, the first test of a file also pays for compiling the framework.
  testTimeout: 60_000,
  cacheDirectory: "<rootDir>/.build/jest",
  // These two come only as ES modules, so they join the packages that are compiled.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace("(?!(", "(?!(marked|github-slugger|"),
  ),
  resolver: "react-native-worklets/jest/resolver",
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/jest.setup.js"],
  moduleNameMapper: {
    "^~/(.*)$": "<rootDir>/src/$1",
    "^lucide-react-native/icons/(.*)$": "<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js",
  },
};
