/*
 * Pins down which links open a screen and which open nothing, by running routeOfLink on literal
 * links against the real table. The first list pairs each link with the route it must give; the
 * second holds links that must give undefined, be it for their prefix, their path or a value in
 * them.
 */
import { routeOfLink } from "./pathTable";

const tab = (screen: string, params?: object) => ({ name: "Home", params: { screen, params } });
/**
 * Its %20 and %25 would change under a second decoding, so the web-view case fails if the link is
 * decoded twice.
 */
const page = "https://example.jp/a%20b?c=1&d=%25";

test.each([
  ["velmoria://mypage", tab("MyPage")],
  ["velmoria:///mypage/", tab("MyPage")],
  ["exp+velmoria://approach#top", tab("Approach")],
  ["https://app.velmoria.example/app/setting", { name: "Setting" }],
  ["https://app.staging.velmoria.example/app/setting", { name: "Setting" }],
  ["velmoria://pickup", tab("PickupTab", {})],
  ["velmoria://pickup/SearchUser", tab("PickupTab", { defaultTabName: "SearchUser" })],
  ["velmoria://message-list/messaging", tab("MessageList", { screen: "MessagingTabMessageList" })],
  ["velmoria://rank-reward", tab("MyPage")],
  ["velmoria://message-room/42abc", { name: "MessageRoom", params: { matchId: 42 } }],
  ["velmoria://someone-vl-entry/7", { name: "InAppEventToVLEntry", params: { someoneId: "7" } }],
  ["velmoria://member-status?from=quicktrust", { name: "MemberStatus", params: { from: "quicktrust" } }],
  // Decoded once and no more.
  [`velmoria://web-view?url=${encodeURIComponent(page)}`, { name: "WebView", params: { url: page } }],
  // What a line does not name stays outside.
  ["velmoria://message-room/1?match=x&matchId=2", { name: "MessageRoom", params: { matchId: 1 } }],
  ["velmoria://my-profile-detail?addedBonusTicketCount=99", { name: "MyProfileDetail" }],
  ["velmoria://pickup?screen=MyPage&skipPickupModal=1", tab("PickupTab", {})],
])("%s opens its screen", (link, route) => {
  // toEqual passes over undefined keys, so { defaultTabName: undefined } from the table matches
  // the {} expected for a bare pickup link.
  expect(routeOfLink(link)).toEqual(route);
});

// As ids, abc and -1 have no leading digits and come out as 0, while the long row of nines exceeds
// the safe integers.
test.each([
  "velmoria://",
  "velmoria://Setting",
  "velmoria://setting/more",
  "velmoria://message-list/other",
  "velmoria://message-room",
  "velmoria://message-room/abc",
  "velmoria://message-room/0",
  "velmoria://news-detail/-1",
  "velmoria://news-detail/99999999999999999999",
  "velmoria://pickup/%E0%A4%A",
  "velmoria://web-view",
  "velmoria://web-view?url=javascript:alert(1)",
  "velmoria://web-view?url=file:///etc/hosts",
  "https://app.velmoria.example/setting",
  "https://app.velmoria.example/appsetting",
  "https://app.velmoria.example.evil.example/app/setting",
  "lineauth://setting",
])("%s opens nothing", (link) => {
  expect(routeOfLink(link)).toBeUndefined();
});
