/*
 * Issues the tokens that members carry and finds out who is behind a request. Access tokens and id
 * tokens are signed by the same function and told apart by their issuer, while a refresh token is
 * a random id that means something only through the world's records. An access token needs both a
 * matching signature and an entry under its `jti`, which lets it be ended before its own time is
 * up.
 */
import { createHmac, randomUUID } from "node:crypto";
import { TOKEN_EXPIRED, UNAUTHORIZED } from "../refusal";
import type { Member } from "../members/member";
import type { World } from "../world";

export type Provider = "Line" | "Apple";

type Claims = { iss: string; sub: string; jti: string; iat: number; exp: number };

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString("base64url");
const signatureOf = (world: World, text: string) => createHmac("sha256", world.secret).update(text).digest("base64url");

function sign(world: World, iss: string, sub: string, seconds: number) {
  // JWT times are whole seconds while the clock gives milliseconds; verify multiplies by 1000 to
  // compare them again.
  const iat = Math.floor(world.clock.now() / 1000);
  const claims: Claims = { iss, sub, jti: randomUUID(), iat, exp: iat + seconds };
  const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return { jti: claims.jti, token: `${text}.${signatureOf(world, text)}` };
}

/** The claims of a token that this world has signed for that issuer. */
function verify(world: World, iss: string, token: string) {
  const [header, payload = ""] = token.split(".");
  // The whole token is rebuilt and compared, so missing or extra parts fail as well as a wrong
  // signature. The payload is parsed only afterwards, so JSON.parse sees nothing but text signed
  // with this world's secret.
  if (token !== `${header}.${payload}.${signatureOf(world, `${header}.${payload}`)}`) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(payload, "base64url").toString());
  // Expired claims are still returned, only marked, so that callerOf can tell an expired token
  // from an unknown one. A token issued at second 1000 for 60 seconds counts as expired from
  // exactly second 1060.
  return claims.iss === iss ? { ...claims, isExpired: claims.exp * 1000 <= world.clock.now() } : undefined;
}

export function issueAccessToken(world: World, userId: number) {
  const { jti, token } = sign(world, "service", String(userId), world.settings.accessTokenSeconds);
  world.accessTokens.set(jti, { userId, isEnded: false });
  return token;
}

export function issueRefreshToken(world: World, userId: number) {
  const token = randomUUID();
  world.refreshTokens.set(token, { userId, isEnded: false });
  return token;
}

export const issueTokens = (world: World, userId: number) => ({
  accessToken: issueAccessToken(world, userId),
  refreshToken: issueRefreshToken(world, userId),
});

/** Who is asking. `userId` names the member of a token of ours also when that token is refused. */
export type Caller = { userId: number | null } & ({ member: Member } | { member?: undefined; refusedWith: string });

export function callerOf(world: World, authorization: string | undefined): Caller {
  // A missing header or one without "Bearer " becomes an empty token, which verify turns down. An
  // id token fails too, as its issuer is not "service".
  const claims = verify(world, "service", /^Bearer (.+)$/.exec(authorization ?? "")?.[1] ?? "");
  if (!claims) return { userId: null, refusedWith: UNAUTHORIZED };

  const userId = Number(claims.sub);
  const issued = world.accessTokens.get(claims.jti);
  const member = world.members.get(userId);
  // revokeTokens deletes the entry, so a revoked token ends up here. expireTokens only marks it,
  // which leads to TOKEN_EXPIRED below.
  if (!issued || !member) return { userId, refusedWith: UNAUTHORIZED };
  return claims.isExpired || issued.isEnded ? { userId, refusedWith: TOKEN_EXPIRED } : { userId, member };
}

/** The access tokens that a member holds count as expired; the refresh tokens still work. */
export function expireTokens(world: World, userId: number) {
  for (const issued of world.accessTokens.values()) if (issued.userId === userId) issued.isEnded = true;
}

export function revokeTokens(world: World, userId: number) {
  // Deleting from a Map while going through it is well defined in JavaScript and skips no other
  // entry. Refresh tokens are marked instead, so their entries remain.
  for (const [jti, issued] of world.accessTokens) if (issued.userId === userId) world.accessTokens.delete(jti);
  for (const issued of world.refreshTokens.values()) if (issued.userId === userId) issued.isEnded = true;
}

/** Stands in for what LINE or Apple gives the app when somebody logs in there. */
export const issueIdToken = (world: World, provider: Provider, account: string) =>
  sign(world, provider, account, 3600).token;

export function accountOfIdToken(world: World, provider: Provider, idToken: string) {
  const claims = verify(world, provider, idToken);
  return claims && !claims.isExpired ? claims.sub : undefined;
}
