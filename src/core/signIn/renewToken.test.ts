/*
 * Checks when a token is renewed and who gets the result. The clock stands still, and `fetch` is
 * replaced by one that parks each request in `requests` until the test answers, breaks or fails
 * it. That lets a member leave, or another sign in, while a renewal is still on its way.
 */
import * as SecureStore from "expo-secure-store";
import { renewTokenIfDue } from "./renewToken";
import { authVar, clearAuth, setAuth } from "./signInRecord";

const now = Date.UTC(2026, 3, 1);
/**
 * `exp` counts in seconds and `now` in milliseconds, hence the division. As `now` is fixed, the
 * same argument gives the same token, which later comparisons rely on.
 */
const tokenWith = (secondsLeft: number) => `e30.${btoa(JSON.stringify({ exp: now / 1000 + secondsLeft }))}.signature`;
/**
 * A minute left is well inside the limit, so a member signed in this way is due for renewal.
 */
const signIn = (userId: number, accessToken = tokenWith(60)) =>
  setAuth({ userId, accessToken, refreshToken: `refresh-${userId}` });

let requests: { answer(accessToken: string | null): void; breakDown(body: string): void; fail(): void }[];

beforeEach(async () => {
  await clearAuth();
  jest.spyOn(Date, "now").mockReturnValue(now);
  requests = [];
  globalThis.fetch = () =>
    new Promise((resolve, reject) => {
      requests.push({
        answer: (accessToken) =>
          resolve(new Response(JSON.stringify({ data: { refreshAccessToken: { accessToken } } }))),
        breakDown: (body) => resolve(new Response(body, { status: 502 })),
        fail: () => reject(new TypeError("Network request failed")),
      });
    });
});

// The limit lies at eleven minutes: 660 seconds left is still enough, 659 is not. An unreadable
// token is left alone.
test.each([
  { what: "with 11:00 left", token: tokenWith(660), renewed: false },
  { what: "with 10:59 left", token: tokenWith(659), renewed: true },
  { what: "that has expired", token: tokenWith(-3600), renewed: true },
  { what: "that cannot be read", token: "garbage", renewed: false },
])("a token $what is renewed: $renewed", async ({ token, renewed }) => {
  await signIn(1, token);
  const renewal = renewTokenIfDue();
  // Where no renewal is due there is no request, and the `?.` skips the answer.
  requests[0]?.answer("new");

  expect(await renewal).toBe(true);
  expect(authVar()?.accessToken).toBe(renewed ? "new" : token);
});

test("callers share one renewal and its failure; the next caller tries again", async () => {
  await signIn(1);
  const callers = Promise.allSettled([renewTokenIfDue(), renewTokenIfDue(), renewTokenIfDue()]);
  expect(requests).toHaveLength(1);
  requests[0]?.fail();
  expect((await callers).map(({ status }) => status)).toEqual(["rejected", "rejected", "rejected"]);

  const again = renewTokenIfDue();
  // An answer without a token leaves the old one in place. It has a minute to go, so the caller
  // may still proceed.
  requests[1]?.answer(null);
  expect(await again).toBe(true);
  expect(authVar()?.accessToken).toBe(tokenWith(60));
});

test.each([JSON.stringify({ errors: [{ message: "Service Unavailable" }] }), "<h1>502 Bad Gateway</h1>"])(
  "a renewal that is answered by %s does not stop a token that still holds",
  async (body) => {
    await signIn(1);
    const renewal = renewTokenIfDue();
    requests[0]?.breakDown(body);

    expect(await renewal).toBe(true);
    expect(authVar()?.accessToken).toBe(tokenWith(60));
  },
);

test("a renewal that ends after logout signs nobody in", async () => {
  await signIn(1);
  const renewal = renewTokenIfDue();
  await clearAuth();
  requests[0]?.answer("late");

  expect(await renewal).toBe(false);
  expect(authVar()).toBeUndefined();
  // The stored record counts too: a late token written there would sign the member in again at the
  // next start.
  expect(await SecureStore.getItemAsync("AUTH")).toBeNull();
});

test("the next member neither shares the former one's renewal nor gets its token", async () => {
  await signIn(1);
  const former = renewTokenIfDue();
  await clearAuth();
  await signIn(2);
  const next = renewTokenIfDue();

  // The later request is answered first, so that the former member's token arrives when another
  // sign-in is held. It must be dropped, and its caller told `false`.
  requests[1]?.answer("for member 2");
  expect(await next).toBe(true);
  requests[0]?.answer("for member 1");
  expect(await former).toBe(false);
  expect(authVar()?.accessToken).toBe("for member 2");
});
