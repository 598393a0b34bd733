/*
 * Takes the web page screen through a failed load and a retry, with an empty object in place of
 * the native web view module.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { WebViewTemplate } from "./WebViewTemplate";

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);
// The package itself, without the phone behind it.
jest.mock("react-native-webview/lib/NativeRNCWebViewModule", () => ({}));

test("a page that cannot be loaded is told in Japanese, and is loaded again", () => {
  render(<WebViewTemplate uri="https://velmoria.example/" title="ページ" />);
  const page = screen.getByLabelText("ページ");
  fireEvent(page, "loadingError", { persist() {}, isDefaultPrevented: () => false, nativeEvent: { code: -2 } });

  expect(screen.getByText("うまく接続できませんでした")).toBeVisible();
  // The web view's built-in error view prints a "Domain" line, so finding none shows that
  // `ErrorRetryView` has replaced it.
  expect(screen.queryByText(/Domain/)).toBeNull();
  fireEvent.press(screen.getByText("再試行"));
  expect(screen.queryByText("うまく接続できませんでした")).toBeNull();
});
