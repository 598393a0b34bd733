import { render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { WebPage } from "./WebPage";

jest.mock("react-native-webview", () => ({ WebView: "WebView" }));

function open(uri = "https://example.com/") {
  const toApp = jest.fn();
  const toPhone = jest.spyOn(Linking, "openURL").mockClear().mockResolvedValue(true);
  render(<WebPage uri={uri} title="ページ" onAppLink={toApp} />);
  return { view: screen.queryByLabelText("ページ")?.props, toApp, toPhone };
}

const addresses = [
  ["https://example.com/next", "view"],
  ["HTTP://example.com/", "view"],
  ["about:blank", "view"],
  ["velmoria://mypage", "app"],
  ["exp+velmoria://mypage", "app"],
  ["mailto:a@example.com", "phone"],
  ["tel:0300000000", "phone"],
  ["intent://scan#Intent;end", "nobody"],
  ["file:///data/data/secret", "nobody"],
  ["javascript:alert('https://example.com')", "nobody"],
];

test.each(addresses)("a link to %s goes to: %s", (url, taker) => {
  const { view, toApp, toPhone } = open();
  expect(view!.onShouldStartLoadWithRequest({ url })).toBe(taker === "view");
  expect(toApp.mock.calls).toEqual(taker === "app" ? [[url]] : []);
  expect(toPhone.mock.calls).toEqual(taker === "phone" ? [[url]] : []);
});

test.each(addresses)("the first address %s goes to: %s", (url, taker) => {
  const { view, toApp } = open(url);
  expect(!!view).toBe(taker === "view");
  expect(toApp.mock.calls).toEqual(taker === "app" ? [[url]] : []);
});

test("a link that is reported twice is followed once, and again when it is pressed later", () => {
  const now = jest.spyOn(Date, "now").mockReturnValue(50_000);
  const { view, toApp } = open();
  const url = "velmoria://mypage";
  view!.onShouldStartLoadWithRequest({ url });
  view!.onNavigationStateChange({ url });
  expect(toApp).toHaveBeenCalledTimes(1);

  now.mockReturnValue(51_000);
  view!.onNavigationStateChange({ url });
  expect(toApp).toHaveBeenCalledTimes(2);
  now.mockRestore();
});
