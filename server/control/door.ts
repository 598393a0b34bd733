// The control door, through which a walk sets its stage. The app knows nothing of it.
// Checks outside this repository use these calls too: add to them, but do not change their form.
import { type DocumentNode, print } from "graphql";
import * as generated from "~/api/generated";
import { execute } from "../graphql";
import { BadRequest, type Incoming, json, jsonBodyOf, type Reply } from "../http";
import type { Service } from "../service";
import { isRecord } from "../world/members/layOver";
import { addNews } from "../world/news";
import { purchase } from "../world/purchases";
import type { NewsContent, PurchaseItem } from "../world/records";
import { expireTokens, issueAccessToken, issueIdToken, issueTokens, revokeTokens } from "../world/joining/tokens";
import type { Visit, World } from "../world/world";
import { documentsOf } from "./documents";
import { enterPage } from "./enterPage";
import { makeMatch, readAndReply, sendPicture, type StagedMatch } from "./matches";
import { changeMember, makeMember, type MemberChange, recordOf } from "./memberRecord";
import type { Next } from "./nextAnswers";
import { type Review, review } from "./review";
import { layOutPickup, type StagedPickup } from "./stagedPickup";

/**
 * `now` stands beside the settings but is none of them: it sets the world's clock.
 */
export type StageSettings = Partial<World["settings"]> & { now?: string };

/** Without `userId` it is for all members. */
export type StagedNews = NewsContent & { userId?: number };

export type StagedPurchase = PurchaseItem & { userId: number };

/**
 * Takes an id as text or number, so "7" and 7 find the same member. A missing id becomes NaN,
 * which no member has, and ends in the same 404.
 */
function memberOf(world: World, id: unknown) {
  const member = world.members.get(Number(id));
  if (!member) throw new BadRequest(`There is no member ${id}.`, 404);
  return member;
}

/**
 * Without `member` the app opens signed out, on an emptied browser. With it, fresh tokens are
 * issued on each call.
 */
function enter(world: World, query: URLSearchParams) {
  const path = query.get("to") ?? "";
  if (!query.get("member")) return enterPage(null, path);

  const { id } = memberOf(world, query.get("member"));
  // "refreshToken=none" stages a sign-in record that holds an access token alone.
  const isOldRecord = query.get("refreshToken") === "none";
  return enterPage(
    { id, ...(isOldRecord ? { accessToken: issueAccessToken(world, id) } : issueTokens(world, id)) },
    path,
  );
}

/** Not logged and never staged: it is the walk's own hand, not the app's. */
async function act(visit: Visit, { as, operation, variables }: Record<string, unknown>) {
  // Finds the generated document by its export name: "sendLike" becomes "SendLikeDocument". Only
  // operations that the app itself has can be called this way.
  const name = `${String(operation).replace(/^./, (first) => first.toUpperCase())}Document`;
  const document = (generated as Record<string, unknown>)[name] as DocumentNode | undefined;
  if (!document) throw new BadRequest(`There is no operation ${operation}.`);

  const member = memberOf(visit.world, as);
  // The caller is handed over directly, so acting as a member takes no token.
  const { result } = await execute(
    { query: print(document), variables },
    { visit, caller: { userId: member.id, member } },
  );
  return json(result);
}

/**
 * Everything is checked before anything is changed, so a refused call leaves both clock and
 * settings as they were. Only the names of settings are checked, not the types of their values.
 */
function changeSettings({ settings, clock }: World, { now, ...given }: Record<string, unknown>) {
  // A setting may also come inside the record that the schema has it in, such as `maintenanceStatus`.
  const changes = Object.entries(given).flatMap(([name, value]) =>
    isRecord(value) ? Object.entries(value) : [[name, value] as const],
  );
  const unknown = changes.find(([name]) => !Object.hasOwn(settings, name));
  if (unknown) throw new BadRequest(`There is no setting ${unknown[0]}.`);
  if (now !== undefined && Number.isNaN(Date.parse(String(now)))) throw new BadRequest('"now" is an ISO 8601 text.');

  if (now !== undefined) clock.set(Date.parse(String(now)));
  Object.assign(settings, Object.fromEntries(changes));
  return json({ ...settings, now: clock.text() });
}

/** Only the height is taken from outside: of the other kinds, one names a file of this machine. */
function newsPicture({ height }: Record<string, unknown>): StagedNews["picture"] {
  // The kind is fixed below and other fields are ignored, so a caller cannot choose another kind
  // of picture.
  if (typeof height !== "number" || height <= 0) throw new BadRequest('A picture has a "height".');
  return { kind: "news", height };
}

/**
 * Only a missing `userId` means everyone; null would be looked up as member 0. News for all goes
 * to the members there are at this moment.
 */
function sendNews(world: World, { userId, picture, ...given }: StagedNews) {
  const content = { ...given, picture: picture && newsPicture(picture) };
  const { id } =
    userId === undefined
      ? addNews(world, null, content, [...world.members.keys()])
      : addNews(world, memberOf(world, userId), content);
  return json({ id });
}

/**
 * Gives nothing back on success, which the door answers with an empty object.
 */
function buy(world: World, { userId, ...item }: StagedPurchase) {
  if (!purchase(world, memberOf(world, userId), item)) throw new BadRequest("The shop has no such plan or pack.", 404);
}

function endTokens(world: World, userId: number, { expire, revoke }: Record<string, unknown>) {
  if (!expire && !revoke) throw new BadRequest('Say "expire" or "revoke".');
  // If both are asked for, revoking wins and nothing is expired.
  (revoke ? revokeTokens : expireTokens)(world, userId);
}

/**
 * Turns one request into one call on the world. The host must be this machine's, and an Origin
 * header, if there is one, must match the address that was called. A request without that header
 * counts as the door's own, so that plain scripts can use it.
 */
export async function answerDoor(incoming: Incoming, service: Service, reset: () => void): Promise<Reply> {
  const { world, log, nextAnswers } = service;
  const { pathname, hostname, origin, searchParams: query } = incoming.url;
  // Being on loopback does not keep out the other pages that are open in this machine's browser: neither those of
  // another address, nor those whose own name has come to lead here.
  if (!["127.0.0.1", "localhost"].includes(hostname) || (incoming.headers.origin ?? origin) !== origin) {
    throw new BadRequest("The door is closed to other sites.", 403);
  }

  const visit = { world, origin };
  // The type is only a claim about the JSON: no field is checked here. Some calls below read the
  // body several times, so `jsonBodyOf` has to bear being called again for the same request.
  const body = <T = Record<string, unknown>>() => jsonBodyOf<T>(incoming);
  // Takes the first number in the path: "/control/members/12/tokens" gives member 12. It is a
  // function so that paths without a member do not fail.
  const member = () => memberOf(world, /\d+/.exec(pathname)?.[0]);

  // Each key is a method and a path with ID in place of its number. The values are functions, so
  // nothing is read or changed until one is chosen. A call that returns nothing is answered with
  // {}.
  const calls: Record<string, () => Reply | Promise<Reply> | void> = {
    "GET /control/enter": () => enter(world, query),
    "POST /control/reset": reset,
    "POST /control/members": () => json(recordOf(visit, makeMember(visit, body<MemberChange>()))),
    "GET /control/members/ID": () => json(recordOf(visit, member())),
    "PATCH /control/members/ID": () => json(recordOf(visit, changeMember(visit, member(), body<MemberChange>()))),
    "GET /control/members/ID/documents": async () => json(await documentsOf(world, member().id)),
    "POST /control/members/ID/tokens": () => endTokens(world, member().id, body()),
    "POST /control/act": () => act(visit, body()),
    "POST /control/review": () => review(world, memberOf(world, body().userId), body<Review>()),
    "POST /control/news": () => sendNews(world, body<StagedNews>()),
    "POST /control/match": () =>
      json(makeMatch(world, memberOf(world, body().userId), memberOf(world, body().targetUserId), body<StagedMatch>())),
    "POST /control/picture-message": () =>
      json(sendPicture({ ...visit, me: memberOf(world, body().userId) }, Number(body().matchId))),
    "POST /control/reply": () =>
      json(readAndReply({ ...visit, me: memberOf(world, body().userId) }, Number(body().matchId), String(body().body))),
    "GET /control/calls": () => json(world.videoCalls),
    "POST /control/pickup": () => json(layOutPickup(world, memberOf(world, body().userId), body<StagedPickup>())),
    "POST /control/purchase": () => buy(world, body<StagedPurchase>()),
    "POST /control/next": () => nextAnswers.add(body<Next>()),
    "POST /control/release": () => nextAnswers.release(String(body().hold)),
    "POST /control/settings": () => changeSettings(world, body()),
    "GET /control/log": () => json(log.after(Number(query.get("after")))),
    "GET /control/sms": () => json({ code: world.sentCodes.get(query.get("phoneNumber") ?? "")?.code ?? null }),
    "GET /control/id-token": () =>
      json({
        idToken: issueIdToken(world, query.get("provider") === "Apple" ? "Apple" : "Line", query.get("account") ?? ""),
      }),
  };

  // "PATCH /control/members/12" is looked up as "PATCH /control/members/ID". Only the first number
  // is replaced, so a path with two would need more than a new key.
  const call = calls[`${incoming.method} ${pathname.replace(/\d+/, "ID")}`];
  if (!call) throw new BadRequest(`The door has no call ${incoming.method} ${pathname}.`, 404);
  // The await comes before the fallback: a promise is never nullish, so without it an asynchronous
  // call that gives nothing would miss the empty answer.
  return (await call()) ?? json({});
}
