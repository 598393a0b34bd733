// Stands in for LINE Login: its consent page and its token exchange, as strict as the real ones.
import { createHash, randomUUID } from "node:crypto";
import { answerAsStaged, laidOver } from "../control/nextAnswers";
import { BadRequest, type Incoming, json } from "../http";
import type { Service } from "../service";
import { holderOf } from "../world/joining/accounts";
import { issueIdToken } from "../world/joining/tokens";
import type { World } from "../world/world";
import { consentPage } from "./consentPage";

/**
 * Anchored at both ends, so just the package name may vary: "com.example.app" fits, while a name
 * with a hyphen does not.
 */
const androidRedirect = /^intent:\/\/result#Intent;package=[\w.]+;scheme=lineauth;end$/;

/** Every account that a member has used, and two that nobody has. */
function accountsOf(world: World) {
  const accounts = new Set([...world.members.values()].flatMap(({ lineAccount }) => lineAccount ?? []));
  // Fixed before the loop, because the set grows inside it. Suppose members use three accounts,
  // one of them line-new-1: five are wanted, adding number 1 changes nothing, and numbers 2 and 3
  // fill the list.
  const wanted = accounts.size + 2;
  for (let number = 1; accounts.size < wanted; number++) accounts.add(`line-new-${number}`);
  return [...accounts];
}

function askForConsent({ url }: Incoming, { world }: Service) {
  const { redirect_uri: redirectUri = "", code_challenge: challenge, state } = Object.fromEntries(url.searchParams);
  // A missing redirect_uri becomes an empty string, which fits neither form. The check comes
  // before any grant is stored or any link is built from the address.
  if (redirectUri !== `${url.origin}/line-auth` && !androidRedirect.test(redirectUri)) {
    throw new BadRequest("This redirect_uri is not registered.");
  }
  if (!challenge || !state) throw new BadRequest("Send a code_challenge and a state.");

  // Setting `search` replaces the query and leaves the fragment alone, so the Android address
  // keeps its "#Intent;" part behind the new query. The state goes back unchanged for the app to
  // compare.
  const backWith = (answer: Record<string, string>) =>
    Object.assign(new URL(redirectUri), { search: new URLSearchParams({ ...answer, state }) }).href;

  const choices = accountsOf(world).map((account) => {
    // Each account gets its own code in advance, since its link leads straight back to the app.
    // The grant remembers what redeem compares later.
    const code = randomUUID();
    world.lineGrants.set(code, { account, redirectUri, challenge });
    const holder = holderOf(world, { kind: "lineAccount", value: account });
    return { account, nickname: holder?.profile.nickname, address: backWith({ code }) };
  });
  return consentPage(choices, backWith({ error: "access_denied" }));
}

/** A code works once, with the address and the verifier of its own request. */
function redeem(world: World, { code = "", redirect_uri, code_verifier = "" }: Record<string, string>) {
  const grant = world.lineGrants.get(code);
  // Deleted before the checks, so a failed attempt spends the code as well.
  world.lineGrants.delete(code);
  // The S256 method of PKCE: the verifier's SHA-256 hash in base64url must equal the challenge
  // sent with the consent request.
  const challenge = createHash("sha256").update(code_verifier).digest("base64url");
  return grant && grant.redirectUri === redirect_uri && grant.challenge === challenge ? grant.account : undefined;
}

function exchangeCode({ body }: Incoming, service: Service) {
  const variables = Object.fromEntries(new URLSearchParams(body.toString()));
  const refuse = () => ({ reply: json({ error: "invalid_grant" }, 400), outcome: "invalid_grant" });

  async function carryOut(stagedAnswer: unknown = {}) {
    // Redeemed before the staged answer is laid on, so that answer cannot turn a bad code into
    // tokens.
    const account = redeem(service.world, variables);
    if (!account) return refuse();
    const tokens = { access_token: randomUUID(), id_token: issueIdToken(service.world, "Line", account) };
    return { reply: json(laidOver(tokens, stagedAnswer)), outcome: "ok" };
  }
  return answerAsStaged(service, { operation: "lineToken", as: null, variables }, { carryOut, refuse });
}

export function answerLine(incoming: Incoming, service: Service) {
  // The pathname leaves out the query, so the parameters of the consent request do not disturb the
  // comparison. A known path with another method gets the 404 too.
  const call = `${incoming.method} ${incoming.url.pathname}`;
  if (call === "GET /line/oauth2/v2.1/authorize") return askForConsent(incoming, service);
  if (call === "POST /line/oauth2/v2.1/token") return exchangeCode(incoming, service);
  throw new BadRequest("There is no such page.", 404);
}
