/*
 * Tests where `WebPage` sends an address: into the view, to the app's link handler, to the phone
 * through `Linking`, or nowhere. The web view is mocked as a bare element, so the tests call its
 * props as the native side would. `open` renders a page and gives those props with the two mocks
 * that record what left the view.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { cameraPageId } from "../../../plugins/pageCamera";
import { WebPage } from "./WebPage";

jest.mock("react-native-webview", () => ({ WebView: "WebView" }));

const isOurPage = (address: string) => address.startsWith("https://ours.example/");

/**
 * `view` is undefined when `WebPage` renders nothing. `mockClear` is needed because `spyOn` gives
 * back the spy that is already there, earlier calls included.
 */
function open(uri = "https://ours.example/", isIdentityCheck = false) {
  const toApp = jest.fn();
  const toPhone = jest.spyOn(Linking, "openURL").mockClear().mockResolvedValue(true);
  const rule = { isOurPage, isIdentityCheck, onAppLink: toApp };
  render(<WebPage uri={uri} title="ページ" renderError={() => <></>} {...rule} />);
  return { view: screen.queryByLabelText("ページ")?.props, toApp, toPhone };
}

/**
 * Holds only addresses that end up alike as a link and as the first address. A stranger's page
 * does not: as a link it goes to the phone, as the first address it is shown.
 */
const addresses = [
  ["https://ours.example/next", "view"],
  ["about:blank", "view"],
  ["velmoria://mypage", "app"],
  ["exp+velmoria://mypage", "app"],
  ["mailto:a@example.com", "phone"],
  ["tel:0300000000", "phone"],
  ["intent://scan#Intent;end", "nobody"],
  ["file:///data/data/secret", "nobody"],
  ["javascript:alert('https://example.com')", "nobody"],
];

test.each([...addresses, ["https://stranger.example/", "phone"]])("a link to %s goes to: %s", (url, taker) => {
  const { view, toApp, toPhone } = open();
  expect(view!.onShouldStartLoadWithRequest({ url })).toBe(taker === "view");
  expect(toApp.mock.calls).toEqual(taker === "app" ? [[url]] : []);
  expect(toPhone.mock.calls).toEqual(taker === "phone" ? [[url]] : []);
});

// The capitals in `HTTP` check that the scheme's case does not matter.
test.each([...addresses, ["HTTP://form.example/", "view"]])("the first address %s goes to: %s", (url, taker) => {
  const { view, toApp } = open(url);
  expect(!!view).toBe(taker === "view");
  expect(toApp.mock.calls).toEqual(taker === "app" ? [[url]] : []);
});

test("a link that is reported twice is followed once, and again when it is pressed later", () => {
  // The clock stands still, so both reports fall in the same moment and count as one. At 51,000, a
  // second later, the link is followed again.
  const now = jest.spyOn(Date, "now").mockReturnValue(50_000);
  const { view, toApp } = open();
  const url = "velmoria://mypage";
  view!.onShouldStartLoadWithRequest({ url });
  view!.onShouldStartLoadWithRequest({ url });
  expect(toApp).toHaveBeenCalledTimes(1);

  now.mockReturnValue(51_000);
  view!.onShouldStartLoadWithRequest({ url });
  expect(toApp).toHaveBeenCalledTimes(2);
  now.mockRestore();
});

test("a stranger's page that came in all the same goes to the browser, and leaves the app", () => {
  const { view, toPhone } = open();
  const opened = screen.getByLabelText("ページ");
  act(() => view!.onNavigationStateChange({ url: "https://stranger.example/" }));
  expect(toPhone).toHaveBeenCalledWith("https://stranger.example/");
  // Another element means that `key` has changed and the view was mounted anew.
  expect(screen.getByLabelText("ページ")).not.toBe(opened);
});

test("the web view's own error page stays, or it would be opened without end", () => {
  const { view } = open();
  const opened = screen.getByLabelText("ページ");
  act(() => view!.onNavigationStateChange({ url: "chrome-error://chromewebdata/" }));
  expect(screen.getByLabelText("ページ")).toBe(opened);
});

test("a page of another site is forwarded by its server, and then leads to no third one", () => {
  const { view, toPhone } = open("https://short.example/");
  expect(view!.onShouldStartLoadWithRequest({ url: "https://form.example/1" })).toBe(true);
  // Until this arrival a change of site counted as forwarding. Now form.example is the page's
  // site: its pages and ours load, but even short.example, where it began, goes to the phone.
  view!.onNavigationStateChange({ url: "https://form.example/1" });

  const loads = ["https://form.example/2", "https://ours.example/", "https://short.example/"];
  expect(loads.map((url) => view!.onShouldStartLoadWithRequest({ url }))).toEqual([true, true, false]);
  expect(toPhone.mock.calls).toEqual([["https://short.example/"]]);
});

test("the identity check leads through several sites", () => {
  const { view } = open("https://check.example/", true);
  view!.onNavigationStateChange({ url: "https://check.example/" });
  expect(view!.onShouldStartLoadWithRequest({ url: "https://face.example/" })).toBe(true);
});

test("only the identity check is the page that gets the camera", () => {
  expect(open().view!.nativeID).toBeUndefined();
  // `WebPage` writes this name as a literal, so the test fails when it and the plugin's constant
  // differ.
  expect(open("https://check.example/", true).view!.nativeID).toBe(cameraPageId);
});
