/*
 * Records which way each address goes, to the browser or into the app, and in what form; an empty
 * list means that it was dropped and that `openURL` answers false.
 */
import { Linking } from "react-native";
import { registerAppLinkOpener } from "./openAppLink";
import { openURL } from "./openURL";

test.each([
  ["https://shop.example/a?b=%20", ["browser https://shop.example/a?b=%20"]],
  ["HTTP://shop.example", ["browser HTTP://shop.example"]],
  ["velmoria://news-list", ["app velmoria://news-list"]],
  ["news-list?at=12:00", ["app velmoria://news-list?at=12:00"]],
  [" javascript:alert(1)", ["app velmoria:// javascript:alert(1)"]], // a browser would skip the space and run it
  ["JavaScript:alert(1)", []],
  ["httpx:payload", []],
  ["intent://scan/#Intent;end", []],
  ["", []],
])("'%s' opens %j", async (url, expected) => {
  const opened: string[] = [];
  jest.spyOn(Linking, "openURL").mockImplementation(async (page) => opened.push(`browser ${page}`));
  // `push` returns the new length, so this opener answers true for every link.
  registerAppLinkOpener((link) => opened.push(`app ${link}`) > 0);

  expect(await openURL(url)).toBe(expected.length > 0);
  expect(opened).toEqual(expected);
});
