/*
 * Drives the member context against a fake server and checks which requests go out, in what order,
 * and what the context offers afterwards. An answer is a plain record, `refuse` for a failure, or
 * a late answer that the test releases itself, so that a logout or another answer can be placed
 * between a request and its reply. Replacing an entry of `server.answers` midway lets a later
 * request succeed where an earlier one failed.
 */
import { logEvent } from "@react-native-firebase/analytics";
import { act, renderHook } from "@testing-library/react-native";
import { authVar, clearAuth } from "~/core/signIn/signInRecord";
import { pushPermission } from "~/platform/push/pushPermission";
import { fakeServer, lateAnswer, MemberTestBed, pass, refuse, signIn } from "../testBed";
import { useCurrentUser } from "./CurrentUserProvider";
import { useUpdatePushTokenUsecase } from "./useUpdatePushTokenUsecase";

/**
 * The order counts: tests compare the sent operations with this list or a slice of it.
 */
const chain = [
  "CurrentUser",
  "LatestScreeningImage",
  "GetLatestLegalDocumentAgreementStatuses",
  "CheckAgreedLatestPrivacyPolicy",
];
/**
 * Carries no refresh token, which makes `ensureRefreshToken` ask for one. A plain `signIn(1)`
 * holds one already.
 */
const oldSignIn = {};
const tokens = { issueRefreshToken: { refreshToken: "issued" }, refreshAccessToken: { accessToken: "traded" } };

const mount = () => renderHook(useCurrentUser, { wrapper: MemberTestBed }).result;
/**
 * Drops requests outside the chain, such as those for tokens, so that they cannot disturb the
 * comparison of the order.
 */
const readsOf = ({ received }: ReturnType<typeof fakeServer>) =>
  received.map(({ operation }) => operation).filter((operation) => chain.includes(operation));
const events = () => jest.mocked(logEvent).mock.calls.map(([, name]) => name);

/**
 * The empty catch only keeps a rejection from being reported as unhandled while `pass` runs. The
 * promise itself is returned, so the caller still sees the failure.
 */
async function answerOf<Answer>(action: () => Promise<Answer>) {
  const answer = action();
  answer.catch(() => {});
  await pass();
  return answer;
}

test("nothing is read while signed out, then one thing after the other, and not the counters", async () => {
  // Held back to show that the third read waits for the second: two operations are out before this
  // answer, all four after it.
  const images = lateAnswer();
  const server = fakeServer({
    currentUser: { id: 1 },
    latestIdentificationImage: images.wait,
    checkAgreedLatestPrivacyPolicy: { agreed: false, id: 7 },
  });
  const member = mount();
  await pass();
  expect(server.received).toEqual([]);

  await signIn(1);
  expect(readsOf(server)).toEqual(chain.slice(0, 2));
  await images.give({ id: 1, failedReason: "Unclear" });
  expect(readsOf(server)).toEqual(chain);
  expect(member.current).toMatchObject({
    failedReasonForIdentification: "Unclear",
    failedReasonForJobCertification: undefined,
    hasAgreedLatestPrivacyPolicy: false,
    latestPrivacyPolicyId: 7,
  });
  expect([...server.sent("UnreadCount"), ...server.sent("IssueRefreshToken")]).toEqual([]);
});

test("a failed first read ends the chain, and new tokens start it again", async () => {
  const issued = lateAnswer();
  const server = fakeServer({ currentUser: refuse, ...tokens, issueRefreshToken: issued.wait });
  const member = mount();
  await signIn(1, oldSignIn);
  expect(readsOf(server)).toEqual(["CurrentUser"]);
  // Consents without an answer read as agreed, so a failed first read does not ask the member to
  // agree again.
  expect(member.current).toMatchObject({
    isUserLoaded: false,
    hasAllAgreedLatestLegalDocument: true,
    hasAgreedLatestPrivacyPolicy: true,
  });

  server.answers.currentUser = { id: 1 };
  await issued.give(tokens.issueRefreshToken);
  expect(authVar()).toEqual({ id: 1, accessToken: "traded", refreshToken: "issued" });
  // The refused read stays in the list, followed by the four of the new run: five in all.
  expect(readsOf(server)).toEqual(["CurrentUser", ...chain]);
  expect(member.current.isUserLoaded).toBe(true);
  expect(server.sent("IssueRefreshToken")).toHaveLength(1);
});

// Member 1 signing in again is the harder case: the user id is the same, so only comparing the
// sign-ins themselves keeps the late tokens out.
test.each([1, 2])("tokens that come after a logout do not get into the next sign-in, of member %d", async (next) => {
  const trade = lateAnswer();
  fakeServer({ currentUser: { id: 1 }, ...tokens, refreshAccessToken: trade.wait });
  mount();
  await signIn(1, oldSignIn);

  // The logout falls between the issued refresh token and the access token that is still being
  // traded for it.
  await act(clearAuth);
  await signIn(next);
  await trade.give(tokens.refreshAccessToken);
  expect(authVar()).toEqual({ id: next, accessToken: String(next), refreshToken: "refresh" });
});

test("the match lists are asked for with their own variables, and a failure troubles nobody", async () => {
  const server = fakeServer({ currentUser: { id: 1 }, acceptedMatchesHavingUserMessage: refuse });
  const member = mount();
  await signIn(1);
  member.current.refetchHomeQueries();
  await pass();
  // Keyed by operation, so the order of the two requests does not matter. The variables do,
  // because they are part of the cache key under which the lists find these answers.
  expect(
    Object.fromEntries(server.received.slice(-2).map(({ operation, variables }) => [operation, variables])),
  ).toEqual({
    AcceptedTimeLimitedMatchesNotHavingUserMessage: { input: { page: 1 } },
    AcceptedMatchesHavingUserMessage: { input: { page: 1 } },
  });
});

describe("what the phone tells the server", () => {
  const permission = jest.spyOn(pushPermission, "read");

  test("a login tells that notifications were switched off; a failed one gives nothing and is not measured", async () => {
    permission.mockResolvedValue("denied");
    const server = fakeServer({ currentUser: { id: 1, hasPushNotifyPermission: true }, loginWithToken: refuse });
    const member = mount();
    await signIn(1);
    expect(await answerOf(member.current.loginWithToken)).toBeUndefined();
    expect(events()).toEqual(["push_off"]);

    // The refused login left the record at true, so the next login counts the switch-off a second
    // time. Its answer sets the record to false, and the last login adds only its own event.
    server.answers.loginWithToken = { id: 1, hasPushNotifyPermission: false };
    await answerOf(member.current.loginWithToken);
    await answerOf(member.current.loginWithToken);
    expect(events()).toEqual(["push_off", "push_off", "login_with_token", "login_with_token"]);
    // Index 0 is the refused login: it already carried the phone's denial, although the record
    // still said true.
    expect(server.sent("LoginWithToken")[0]?.variables.input).toMatchObject({
      hasPushNotifyPermission: false,
      hasTrackingPermission: true,
    });
  });

  test("the record that a foreground update brings counts also when the first read fails after it", async () => {
    permission.mockResolvedValue("granted");
    const firstRead = lateAnswer();
    fakeServer({ currentUser: firstRead.wait, updateUserInfoWhenForeground: { id: 1, age: 31 } });
    const member = mount();
    await signIn(1);
    await answerOf(member.current.updateUserInfoWhenForeground);
    // An Error given as the late answer makes the first read fail, after the update has already
    // brought the record.
    await firstRead.give(new Error("refused"));
    expect(member.current.currentUser?.age).toBe(31);
  });

  test("a failed foreground update reaches its caller, and a good one brings the record that was missing", async () => {
    permission.mockResolvedValue("granted");
    const server = fakeServer({ currentUser: refuse, updateUserInfoWhenForeground: refuse });
    const member = mount();
    await signIn(1);
    // Unlike `loginWithToken`, which turns a failure into undefined, this operation rejects.
    await expect(answerOf(member.current.updateUserInfoWhenForeground)).rejects.toThrow("refused");

    server.answers.updateUserInfoWhenForeground = { id: 1, age: 31 };
    await answerOf(member.current.updateUserInfoWhenForeground);
    expect(member.current.currentUser?.age).toBe(31);
  });

  // The phone's token is "new" in each row. Only the first row both differs from the held token
  // and has permission; the second has nothing new to send, and the third is stopped by the
  // denial.
  test.each([
    { held: "old", status: "granted", sent: [{ variables: { expoPushToken: "new" } }] },
    { held: "new", status: "granted", sent: [] },
    { held: "old", status: "denied", sent: [] },
  ] as const)("the push token goes out only when it is new (held: $held, $status)", async ({ held, status, sent }) => {
    permission.mockResolvedValue(status);
    jest.spyOn(pushPermission, "setUpChannel").mockResolvedValue();
    jest.spyOn(pushPermission, "request").mockResolvedValue(status);
    jest.spyOn(pushPermission, "getToken").mockResolvedValue("new");
    const server = fakeServer({ currentUser: { id: 1, expoPushToken: held } });
    const { updatePushTokenWithRequestPermission } = renderHook(useUpdatePushTokenUsecase, { wrapper: MemberTestBed })
      .result.current;

    // Signed out, the call ends before it even reads the permission. The same function is used
    // again after the sign-in, so it must find the member when it is called, not when it was
    // created.
    await answerOf(updatePushTokenWithRequestPermission);
    expect(permission).not.toHaveBeenCalled();

    await signIn(1);
    await answerOf(updatePushTokenWithRequestPermission);
    expect(server.sent("UpdatePushToken")).toMatchObject(sent);
  });
});

test("the record that the login brings serves when the first read has failed", async () => {
  fakeServer({ currentUser: refuse, loginWithToken: { id: 1, age: 30 } });
  const member = mount();
  await signIn(1);
  await answerOf(member.current.loginWithToken);
  expect(member.current.currentUser).toMatchObject({ id: 1, age: 30 });
});

// A refused check also ends the waiting, and then counts as agreed.
test.each([
  { check: { agreed: false, id: 7 }, drawn: [false] },
  { check: refuse, drawn: [true] },
])("no agreement counts as known before its answer (agreed: $drawn)", async ({ check, drawn }) => {
  fakeServer({ currentUser: { id: 1 }, checkAgreedLatestPrivacyPolicy: check });
  // Collects each value drawn while the consents count as known. If the default were shown as
  // known before the answer, the first row would give [true, false] instead of [false].
  const known = new Set<boolean>();
  renderHook(
    () => {
      const { hasCheckedConsents, hasAgreedLatestPrivacyPolicy } = useCurrentUser();
      if (hasCheckedConsents) known.add(hasAgreedLatestPrivacyPolicy);
    },
    { wrapper: MemberTestBed },
  );
  await signIn(1);
  expect([...known]).toEqual(drawn);
});

test("the consents follow their own re-reads although the chain broke off before them", async () => {
  fakeServer({
    currentUser: { id: 1 },
    latestIdentificationImage: refuse,
    getLatestLegalDocumentAgreementStatuses: { allAgreed: false },
    checkAgreedLatestPrivacyPolicy: { agreed: false, id: 7 },
  });
  const member = mount();
  await signIn(1);
  await answerOf(member.current.getLatestLegalDocumentAgreementStatuses);
  await answerOf(member.current.reCheckAgreedLatestPrivacyPolicy);
  expect(member.current).toMatchObject({ hasAllAgreedLatestLegalDocument: false, hasAgreedLatestPrivacyPolicy: false });
});
