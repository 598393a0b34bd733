// What the whole app needs beside the stand-ins of the unit tests. Only packages' native halves are replaced.

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

// Every page has loaded as soon as it is drawn.
jest.mock("react-native-webview", () => ({
  WebView({ onLoadEnd, ...props }) {
    const { createElement, useEffect } = require("react");
    useEffect(() => void onLoadEnd?.(), [onLoadEnd]);
    return createElement(require("react-native").View, props);
  },
}));

jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  randomUUID: () => require("node:crypto").randomUUID(),
}));

// Every step of the engine answers 0, which is success.
jest.mock("react-native-agora", () => ({
  ChannelProfileType: {},
  ClientRoleType: {},
  RemoteVideoState: {},
  RtcTextureView: require("react-native").View,
  createAgoraRtcEngine: () => new Proxy({}, { get: () => () => 0 }),
}));
