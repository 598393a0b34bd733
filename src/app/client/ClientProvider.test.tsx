/*
 * Runs the real client and its link chain against a fetch that answers only when a test tells it
 * to. Each request lands in `received` in the order it was sent, so a test can hold one open, let
 * members come and go, and then answer it late. The sign-in record and the client live at module
 * level and outlast a test, which is why each test begins by letting a member leave.
 */
import { gql, useApolloClient } from "@apollo/client";
import { act, renderHook } from "@testing-library/react-native";
import {
  GetStartDocument,
  MaintenanceStatusDocument,
  UpsertTmpUserDocument,
  useCurrentTicketQuery,
  useMaintenanceStatusQuery,
} from "~/api/generated";
import { useAuth } from "~/core/signIn/AuthProvider";
import { globalErrorVar } from "~/core/signIn/refusedSignIn";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { ClientProvider } from "./ClientProvider";

type Received = {
  operation: string;
  bearer?: string;
  answer(body: object | undefined, status?: number): Promise<void>;
};
let received: Received[];

/**
 * Waits five real milliseconds inside act, so that the promise chains between a request, its
 * renewal and its answer run on and React applies the results.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 5)));
const signIn = (userId: number, accessToken = `token-${userId}`) =>
  act(() => setAuth({ userId, accessToken, refreshToken: "refresh" }));
/**
 * A token's `exp` counts seconds since 1970, so 1 lies in the past on any sensible clock and the
 * token is due for renewal before the request goes out.
 */
const expiredToken = `e30.${btoa('{"exp":1}')}.signature`;
const tickets = (totalTicket: number) => ({
  data: { currentTicket: { __typename: "CurrentTicket", purchaseTicket: 0, bonusTicket: totalTicket, totalTicket } },
});
/**
 * Keeps the order of sending, so an index means the nth request of that operation, resent ones
 * included.
 */
const sent = (operation: string) => received.filter((request) => request.operation === operation);
/**
 * Reading `.current` once keeps that client: after a member has left, the test still holds the
 * former one.
 */
const mountClient = () => renderHook(useApolloClient, { wrapper: ClientProvider }).result;

// The departure makes ClientProvider build a fresh client, so no member's data crosses from test
// to test. Answers that hold for everybody are copied over, though. The list is emptied last, so
// it starts with the test's own requests.
beforeEach(async () => {
  await signIn(99);
  await clearAuth();
  received = [];
  globalThis.fetch = (_url, request) =>
    new Promise((resolve) => {
      // The renewal is told apart by its body, which names no operation.
      received.push({
        operation: JSON.parse(request?.body as string).operationName ?? "renewal",
        bearer: new Headers(request?.headers).get("authorization") ?? undefined,
        // A promise resolves only once, so answering a request again, as the cleanup does, changes
        // nothing.
        async answer(body, status = 200) {
          resolve({ status, json: async () => body, text: async () => JSON.stringify(body) } as Response);
          await settle();
        },
      });
    });
});

// An unanswered request keeps its minute's timer, and the test runner alive.
afterEach(async () => {
  // The loop also reaches requests that one of these answers sets off, since for...of sees what is
  // pushed while it runs.
  for (const request of received) await request.answer({ data: { getStart: null } });
});

test("a hook that stays mounted shows each member their own, fresh from the server", async () => {
  const { result } = renderHook(
    () => ({
      balance: useCurrentTicketQuery({ skip: !useAuth().auth }).data?.currentTicket?.totalTicket,
      maintenance: useMaintenanceStatusQuery().data?.maintenanceStatus.isUnderMaintenance,
    }),
    { wrapper: ClientProvider },
  );
  // Nobody is signed in, so the ticket query is skipped and the first request is the maintenance
  // one.
  await settle();
  await received[0]?.answer({
    data: { maintenanceStatus: { __typename: "MaintenanceStatus", isUnderMaintenance: true } },
  });

  // Member 1 comes back with 97 instead of 100, so a balance kept from the first stay would show
  // up.
  for (const [member, balance] of [
    [1, 100],
    [2, 20],
    [1, 97],
  ] as const) {
    await signIn(member);
    await settle();
    expect(result.current.balance).toBeUndefined();
    await received.at(-1)?.answer(tickets(balance));
    expect(result.current.balance).toBe(balance);

    // The balance goes at once, while the maintenance answer survives because it is copied into
    // the next client's cache.
    await act(clearAuth);
    expect(result.current).toEqual({ balance: undefined, maintenance: true });
  }

  // Four requests in all: maintenance once, without a token, and one for tickets at each sign-in.
  expect(received.map(({ bearer }) => bearer)).toEqual([
    undefined,
    "Bearer token-1",
    "Bearer token-2",
    "Bearer token-1",
  ]);
});

test("an expired token is renewed once for all, and what needs no member does not wait for that", async () => {
  await signIn(1, expiredToken);
  const client = mountClient().current;
  void client.mutate({ mutation: GetStartDocument });
  void client.mutate({ mutation: GetStartDocument });
  // Without "no-cache", an answer carried over from an earlier client could be served and no
  // request would go out.
  void client.query({ query: MaintenanceStatusDocument, fetchPolicy: "no-cache" });
  await settle();
  expect(sent("MaintenanceStatus")).toMatchObject([{ bearer: undefined }]);
  expect(sent("renewal")).toMatchObject([{ bearer: undefined }]);
  expect(sent("GetStart")).toEqual([]);

  // Both mutations waited in the refresh step. The bearer step comes after it and reads the record
  // only then, so both carry the new token.
  await sent("renewal")[0]?.answer({ data: { refreshAccessToken: { accessToken: "new" } } });
  expect(sent("GetStart")).toMatchObject([{ bearer: "Bearer new" }, { bearer: "Bearer new" }]);
});

test("requests of a member who left neither go out nor end, and do not throw out the next one", async () => {
  const ended = jest.fn();
  await signIn(1);
  const client = mountClient().current;
  client.mutate({ mutation: GetStartDocument }).then(ended, ended);
  await settle();
  // The first mutation is already out with a good token. This sign-in makes the second one wait
  // for a renewal, so the member leaves with one request at each stage.
  await signIn(1, expiredToken);
  client.mutate({ mutation: GetStartDocument }).then(ended, ended);
  await settle();

  await act(clearAuth);
  await signIn(2);
  // The refusal comes back when member 2 is signed in. The stay check lies between the network and
  // errorStep, so it swallows the answer before it can be noted against anyone.
  await sent("GetStart")[0]?.answer({ errors: [{ message: "Unauthorized" }] });
  await sent("renewal")[0]?.answer({ data: { refreshAccessToken: { accessToken: "late" } } });

  // The one GetStart is the first mutation's; the second never went out, even after its renewal
  // was answered.
  expect(sent("GetStart")).toHaveLength(1);
  expect(ended).not.toHaveBeenCalled();
  expect(globalErrorVar().isUnauthorized).toBe(false);
});

// A refusal counts only if it speaks of the sign-in and the request carried a token. UpsertTmpUser
// bypasses the token steps and the last row has no member, so neither has a sender to hold
// responsible.
test.each([
  { member: 1, mutation: GetStartDocument, message: "Unauthorized", status: 200, counts: true },
  { member: 1, mutation: GetStartDocument, message: "チケットが足りません", status: 200, counts: false },
  { member: 1, mutation: UpsertTmpUserDocument, message: "Unauthorized", status: 200, counts: false },
  { member: undefined, mutation: GetStartDocument, message: "Unauthorized", status: 200, counts: false },
])("'$message' ($status) for member $member asks for a new login: $counts", async (row) => {
  if (row.member) await signIn(row.member);
  const failed = jest.fn();
  mountClient().current.mutate({ mutation: row.mutation }).catch(failed);
  await settle();
  await received[0]?.answer({ errors: [{ message: row.message }] }, row.status);

  // The caller gets the failure in every row, whether or not a login is asked for.
  expect(failed).toHaveBeenCalledTimes(1);
  expect(globalErrorVar().isUnauthorized).toBe(row.counts);
});

// After a success the second request finds the token already replaced and is resent without
// another renewal, hence 1. After a failure it tries a renewal of its own, hence 2. A lost renewal
// says nothing about the sign-in, so it asks for no login.
test.each([
  { what: "succeeds", renewal: { data: { refreshAccessToken: { accessToken: "new" } } }, ends: "done", renewals: 1 },
  {
    what: "is refused",
    renewal: { data: { refreshAccessToken: null } },
    ends: "failed",
    renewals: 2,
    asksForLogin: true,
  },
  {
    what: "has its own no",
    renewal: { errors: [{ message: "no", extensions: { code: "RefreshAccessTokenUsecaseError:Ended" } }] },
    ends: "failed",
    renewals: 2,
    asksForLogin: true,
  },
  { what: "is lost", renewal: undefined, ends: "failed", renewals: 2 },
])("after a token has run out by the server's clock alone, a renewal that $what decides", async (row) => {
  await signIn(1);
  const client = mountClient().current;
  const send = () =>
    client.mutate({ mutation: GetStartDocument }).then(
      () => "done",
      () => "failed",
    );
  const outcomes = Promise.all([send(), send()]);
  await settle();

  const refused = sent("GetStart");
  // The first refusal arrives with status 401, which Apollo turns into a network error, the second
  // with 200 as an ordinary response, so both ways out of retryStep are taken. Requests 0 and 1
  // are the originals, and 2 and 3 their repeats, if there are any.
  for (const [place, status] of [401, 200].entries()) {
    await refused[place]?.answer({ errors: [{ message: "Could not verify JWT: JWTExpired" }] }, status);
    await sent("renewal")[place]?.answer(row.renewal);
    await sent("GetStart")[2 + place]?.answer({ data: { getStart: true } });
  }
  expect(await outcomes).toEqual([row.ends, row.ends]);
  expect(sent("renewal")).toHaveLength(row.renewals);
  expect(sent("GetStart").slice(2)).toMatchObject(row.ends === "done" ? Array(2).fill({ bearer: "Bearer new" }) : []);
  expect(globalErrorVar().isUnauthorized).toBe(!!row.asksForLogin);
});

test("an answer with a part of the member's profile does not shrink the held one", () => {
  const { cache } = mountClient().current;
  const user = (profile: object) => ({ __typename: "User", id: 1, profile: { __typename: "Profile", ...profile } });
  const whole = gql`
    {
      currentUser {
        id
        profile {
          nickname
          height
        }
      }
    }
  `;

  // Both answers describe the user with id 1, so they share one cache record. The second has no
  // height: merging takes its nickname and keeps 170, whereas replacing the profile would leave
  // the first query incomplete and readQuery would return null.
  cache.writeQuery({ query: whole, data: { currentUser: user({ nickname: "たろう", height: 170 }) } });
  cache.writeQuery({
    query: gql`
      {
        latestSkippedUser {
          id
          profile {
            nickname
          }
        }
      }
    `,
    data: { latestSkippedUser: user({ nickname: "タロウ" }) },
  });

  expect(cache.readQuery({ query: whole })).toEqual({ currentUser: user({ nickname: "タロウ", height: 170 }) });
});
