/*
 * Runs the pattern over whole texts and passes every match through addressOfLink, comparing the
 * addresses in their order of appearance. An empty list means no link.
 */
import { addressOfLink, webAddressPattern } from "./links";

test.each([
  ["ここ→https://example.com/a?b=1です", ["https://example.com/a?b=1"]],
  ["(www.example.com). HTTP://example.org/", ["https://www.example.com", "HTTP://example.org/"]],
  ["30分で1000円、a.b、090-1234-5678", []],
  ["me@www.example.com velmoria://setting", []],
  ["笑ったwwww.ok www.なるほど", []],
])("%s links to %j", (text, addresses) => {
  expect([...text.matchAll(webAddressPattern)].map(([link]) => addressOfLink(link))).toEqual(addresses);
});
