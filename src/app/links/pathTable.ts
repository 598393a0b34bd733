// Which screen a link opens. Anybody can write a link, so each line lets through only the parameters it names.
import type { RouteWithParams } from "~/core/navigation/go";
import type { HomeTabParamList, PlainRouteName } from "~/core/navigation/routes";
import { VELMORIA_WEB_APP_URL_PROD, VELMORIA_WEB_APP_URL_STG } from "~/core/settings/webAddresses";

/**
 * Compared as exact text, case included. The slash after app keeps out both /appsetting and a
 * longer host name that merely begins like ours.
 */
const prefixes = [
  "velmoria://",
  `${VELMORIA_WEB_APP_URL_PROD}/app/`,
  `${VELMORIA_WEB_APP_URL_STG}/app/`,
  "exp+velmoria://",
];

/** The values of a link's path and query, decoded. */
type Given = Partial<Record<string, string>>;
/**
 * Gets query and path values together and picks what it needs; undefined refuses the link although
 * its path fits.
 */
type Line = (given: Given) => RouteWithParams | undefined;

/**
 * Ignores what the link gives, so a query on such a link does not reach the screen.
 */
const screen = (name: PlainRouteName) => () => ({ name }) as RouteWithParams;

/**
 * Tabs are reached through Home, with the tab's own params nested one level deeper.
 */
const tab = <Tab extends keyof HomeTabParamList>(name: Tab, params?: HomeTabParamList[Tab]) =>
  ({ name: "Home", params: { screen: name, params } }) as RouteWithParams;

function withId(text: string | undefined, routeOf: (id: number) => RouteWithParams) {
  // The leading digits count and the rest is dropped: "42abc" gives 42. Without leading digits
  // match gives null, which Number turns into 0, and a missing text gives NaN. The check below
  // refuses both.
  const id = Number(text?.match(/^\d+/));
  return Number.isSafeInteger(id) && id > 0 ? routeOf(id) : undefined;
}

/** A segment that begins with a colon is a value; a question mark makes it optional. */
const lines: Record<string, Line> = {
  login: screen("Welcome"),

  "pickup/:defaultTabName?": ({ defaultTabName }) => tab("PickupTab", { defaultTabName }),
  approach: () => tab("Approach"),
  "message-list": () => tab("MessageList"),
  "message-list/matching": () => tab("MessageList", { screen: "MatchingTabMessageList" }),
  "message-list/messaging": () => tab("MessageList", { screen: "MessagingTabMessageList" }),
  mypage: () => tab("MyPage"),
  // These two have no screen of their own.
  "velmoria-date": () => tab("PickupTab"),
  "rank-reward": () => tab("MyPage"),

  "message-room/:matchId": (given) =>
    withId(given.matchId, (matchId) => ({ name: "MessageRoom", params: { matchId } })),
  "footprint-list": screen("FootprintList"),
  setting: screen("Setting"),
  "web-view": ({ url }) => (url && /^https?:\/\/\S/i.test(url) ? { name: "WebView", params: { url } } : undefined),

  "my-profile-detail": screen("MyProfileDetail"),
  "my-profile-edit": screen("MyProfileEdit"),
  "hobby-tag-input": screen("HobbyTagInput"),

  "member-status": ({ from }) => ({ name: "MemberStatus", params: { from } }),
  "income-certification-intro": screen("IncomeCertificationIntro"),
  "income-confirmation": screen("IncomeConfirmation"),
  "celebrity-certification": screen("CelebrityAuthIntro"),
  "trust-mode": screen("TrustMode"),

  "my-plan": screen("MyPlan"),
  "paid-plan/:defaultTabName?": ({ defaultTabName }) => ({ name: "PaidPlan", params: { defaultTabName } }),
  "paid-ladies-plan": screen("PaidLadiesPlan"),
  "trial-gold-detail": screen("TrialGoldDetail"),
  "upgrade-platinum": screen("UpgradePlatinum"),
  "paid-ticket": screen("PaidTicket"),

  "news-list": screen("NewsList"),
  "news-detail/:newsId": (given) => withId(given.newsId, (newsId) => ({ name: "NewsDetail", params: { newsId } })),
  "ambassador-referral": screen("AmbassadorReferral"),
  "someone-vl-entry/:someoneId?": ({ someoneId }) => ({ name: "InAppEventToVLEntry", params: { someoneId } }),
  "velmoria-jumbo": screen("VelmoriaJumbo"),
};

/**
 * Fits decoded segments to one pattern. A fit without values gives an empty object, which the
 * caller still takes as true; undefined means no fit.
 */
function valuesOfPath(pattern: string, segments: string[]) {
  const parts = pattern.split("/");
  if (segments.length > parts.length) return undefined;

  const values: Given = {};
  for (const [position, part] of parts.entries()) {
    const segment = segments[position];
    // A missing segment falls to the else branch, where only a part ending in a question mark is
    // let off: pickup alone fits its pattern, message-room alone does not.
    if (part.startsWith(":") && segment) values[part.replace(/[:?]/g, "")] = segment;
    else if (part !== segment && !part.endsWith("?")) return undefined;
  }
  return values;
}

function segmentsOf(path: string) {
  try {
    // Split before decoding, so an encoded slash stays inside its segment. Empty segments go,
    // which makes /mypage/ the same as mypage.
    return path.split("/").filter(Boolean).map(decodeURIComponent);
  } catch {
    // A broken percent sequence throws. An empty list then fits no pattern, since each begins with
    // a fixed word.
    return [];
  }
}

/** Nothing for a link that is not ours, or that names no screen or a value that cannot be right. */
export function routeOfLink(link: string) {
  const prefix = prefixes.find((start) => link.startsWith(start));
  if (!prefix) return undefined;

  // The query stays undefined without a question mark, and whatever follows a # is dropped.
  const [, path = "", query] = /^([^?#]*)(?:\?([^#]*))?/.exec(link.slice(prefix.length)) ?? [];
  const segments = segmentsOf(path);
  for (const [pattern, line] of Object.entries(lines)) {
    const values = valuesOfPath(pattern, segments);
    // The first pattern that fits decides, even if its line refuses. Path values are spread last
    // and win over the query: message-room/1?matchId=2 opens 1.
    if (values) return line({ ...Object.fromEntries(new URLSearchParams(query)), ...values });
  }
  return undefined;
}
