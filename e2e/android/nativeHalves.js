// What the whole app needs beside the stand-ins of the unit tests. Only packages' native halves are replaced.

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

jest.mock("react-native-webview", () => ({ WebView: require("react-native").View }));

// Every step of the engine answers 0, which is success.
jest.mock("react-native-agora", () => ({
  ChannelProfileType: {},
  ClientRoleType: {},
  RemoteVideoState: {},
  RtcTextureView: require("react-native").View,
  createAgoraRtcEngine: () => new Proxy({}, { get: () => () => 0 }),
}));
