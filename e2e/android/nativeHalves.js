// What the whole app needs beside the stand-ins of the unit tests. Only packages' native halves are replaced.

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

jest.mock("react-native-webview", () => ({ WebView: require("react-native").View }));
