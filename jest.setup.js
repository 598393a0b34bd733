// Stand-ins for what only a phone has. Everything of our own runs as it is, but for the first.

// A test finds a text as it was written, without the joiners that keep its phrases whole.
jest.mock("./src/ui/layout/fitting/brokenByPhrase", () => ({
  ...jest.requireActual("./src/ui/layout/fitting/brokenByPhrase"),
  // Passes the children through as plain props, so the text reaches the screen unchanged, while
  // the module's other exports stay real.
  inWholePhrases: (children) => ({ children }),
}));

// The settings are computed from the app's own config, so tests read what a build would. Spreading
// can lose the __esModule mark, and without it a default import would get the whole object instead
// of `default`.
jest.mock("expo-constants", () => ({
  ...jest.requireActual("expo-constants"),
  __esModule: true,
  default: { expoConfig: require("./app.config").default() },
}));

jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);

jest.mock("expo-secure-store", () => {
  // One map behind all three functions, so a test can write a key and read it back. A key never
  // set, or deleted, reads as null. Values outlast a single test unless modules are reset.
  const values = new Map();
  return {
    getItemAsync: jest.fn(async (key) => values.get(key) ?? null),
    setItemAsync: jest.fn(async (key, value) => void values.set(key, value)),
    deleteItemAsync: jest.fn(async (key) => void values.delete(key)),
  };
});

// Starts from a phone whose owner has not been asked yet. Both listeners return an object with
// remove(), because callers may unsubscribe on cleanup.
jest.mock("expo-notifications", () => ({
  DEFAULT_ACTION_IDENTIFIER: "tap",
  getPermissionsAsync: jest.fn(async () => ({ status: "undetermined", canAskAgain: true })),
  setNotificationHandler: jest.fn(),
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  getLastNotificationResponse: jest.fn(() => null),
  clearLastNotificationResponse: jest.fn(),
}));

jest.mock("@sentry/react-native", () => ({
  init: jest.fn(),
  captureException: jest.fn(),
  addBreadcrumb: jest.fn(),
  setUser: jest.fn(),
}));

jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"));

// Reports that nothing new was activated. getValue returns undefined until a test gives it a
// result.
jest.mock("@react-native-firebase/remote-config", () => ({
  getRemoteConfig: jest.fn(() => ({})),
  fetchAndActivate: jest.fn(async () => false),
  getValue: jest.fn(),
}));

jest.mock("expo-tracking-transparency", () => ({
  getTrackingPermissionsAsync: jest.fn(async () => ({ status: "granted" })),
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: "granted" })),
  getAdvertisingId: jest.fn(() => null),
}));

jest.mock("@react-native-firebase/analytics", () => ({
  getAnalytics: jest.fn(),
  logEvent: jest.fn(),
  setUserId: jest.fn(),
  setUserProperties: jest.fn(),
  getAppInstanceId: jest.fn(async () => null),
}));

// The package's own settings and events stay: only its bridge to the phone is replaced.
jest.mock("react-native-adjust", () => {
  // The bridge has to be in place before requireActual below loads the package. getAdidWithTimeout
  // answers null at once, so code waiting for the id goes on without a timer.
  require("react-native").NativeModules.Adjust = {
    initSdk: jest.fn(),
    setExternalDeviceIdInDelay: jest.fn(),
    endFirstSessionDelay: jest.fn(),
    trackEvent: jest.fn(),
    getAdidWithTimeout: jest.fn((_, answer) => answer(null)),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  };
  return jest.requireActual("react-native-adjust");
});

jest.mock("react-native-share", () => ({ open: jest.fn(async () => ({ success: true })) }));
