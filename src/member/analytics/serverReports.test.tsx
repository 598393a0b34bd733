/*
 * Runs `useMemberProperties` and `useShare` against an Apollo client whose server always fails.
 * The link notes the variables of each request in `received`, which the tests read to learn what
 * was sent. Firebase and the share sheet are mocks.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from "@apollo/client";
import { setUserProperties } from "@react-native-firebase/analytics";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import Share from "react-native-share";
import type { CurrentUser } from "~/api/records";
import { useMemberProperties } from "./useMemberProperties";
import { useShare } from "./useShare";

// This server takes everything in and then fails: none of that may reach the caller.
let received: Record<string, unknown>[];
/**
 * Nothing is forwarded, so no request leaves the test. The variables are noted before the error is
 * raised, hence a failed request counts as sent.
 */
const link = new ApolloLink(({ variables }) => {
  received.push(variables);
  return new Observable((observer) => observer.error(new Error("offline")));
});
const client = new ApolloClient({ link, cache: new InMemoryCache() });
const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;

beforeEach(() => {
  received = [];
});

test("every new record renews the member's properties; the remote values go out once for each member", async () => {
  const { rerender } = renderHook(useMemberProperties, { wrapper, initialProps: undefined });
  // Three new record objects for two members: the properties are set three times, but two requests
  // reach the server.
  for (const id of [1, 1, 2]) {
    await act(async () => rerender({ id, hasPushNotifyPermission: false } as CurrentUser));
  }

  // Values go to Firebase as texts, so false becomes "false" and the prefecture that this record
  // lacks becomes "null".
  const texts = { hasPushNotifyPermission: "false", residencePrefecture: "null" };
  expect(jest.mocked(setUserProperties).mock.calls.map(([, properties]) => properties)).toMatchObject(
    ["1", "1", "2"].map((userId) => ({ userId, ...texts })),
  );
  expect(received).toHaveLength(2);
});

test("only a share that really went out is logged", async () => {
  const { result } = renderHook(useShare, { wrapper });
  const entry = { eventName: "SharePassedScreeningScreen", screenName: "RankChangeModal" } as const;
  const share = () => result.current.share({ message: "見て", url: "https://a.example", ...entry, metadata: { n: 1 } });

  // A sheet that resolves without success is no error but is not logged; one that rejects passes
  // its error to the caller and is not logged either.
  jest.mocked(Share.open).mockResolvedValueOnce({ success: false, message: "" });
  await act(share);
  jest.mocked(Share.open).mockRejectedValueOnce(new Error("no sheet"));
  await expect(share()).rejects.toThrow("no sheet");
  expect(received).toEqual([]);

  // With both one-time results used up, the mock's standing answer counts as a share that went
  // out. The caller's `metadata` is sent as `metaData`.
  await act(share);
  expect(received).toEqual([{ userEventLogInput: { ...entry, metaData: { n: 1 } } }]);
});
