/*
 * Checks that `ConfigProvider` follows two separate answers, the maintenance state and the minimum
 * version, when one of them fails and when the client is replaced. A fake link answers each
 * operation from the module variable `server`, which therefore has to be set before mounting.
 * `refetchFrom` changes that state, refetches and returns the pair `[isUnderMaintenance,
 * needsUpdateVersion]`.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from "@apollo/client";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { ConfigProvider, useConfig } from "./ConfigProvider";

/** What is left out fails. The app under test is version 2.0.0. */
let server: { isUnderMaintenance?: boolean; minimum?: string };

function answerTo(operationName: string) {
  const { isUnderMaintenance, minimum } = server;
  if (operationName === "MaintenanceStatus") {
    // Compares with undefined, because false is a real answer and only a missing field stands for
    // a failure.
    return isUnderMaintenance === undefined ? undefined : { maintenanceStatus: { isUnderMaintenance } };
  }
  // The iOS minimum is far above 2.0.0: reading the wrong platform's field would ask for an update
  // and break the expectations of false.
  const versionRequirement = { minimumAvailableVersionForAndroid: minimum, minimumAvailableVersionForIos: "9" };
  return minimum === undefined ? undefined : { versionRequirement };
}

// Failures come at once, answers a little later.
const link = new ApolloLink(
  ({ operationName }) =>
    new Observable((observer) => {
      const data = answerTo(operationName);
      if (!data) return observer.error(new Error("offline"));
      setTimeout(() => {
        observer.next({ data });
        observer.complete();
      }, 5);
    }),
);
const newClient = () => new ApolloClient({ link, cache: new InMemoryCache() });

function mountConfig() {
  let client = newClient();
  // Reads `client` at each render, so a rerender after the swap hands the provider the new client
  // without remounting it.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      <ConfigProvider>{children}</ConfigProvider>
    </ApolloProvider>
  );
  const { result, rerender } = renderHook(useConfig, { wrapper });
  return {
    result,
    async refetchFrom(state: typeof server) {
      server = state;
      await act(result.current.refetchMaintenance);
      return [result.current.isUnderMaintenance, result.current.needsUpdateVersion];
    },
    swapClient() {
      client.stop();
      client = newClient();
      rerender({});
    },
  };
}

test("each answer is followed by itself, and a failure leaves the last one standing", async () => {
  server = {};
  const { refetchFrom } = mountConfig();

  expect(await refetchFrom({})).toEqual([false, false]);
  expect(await refetchFrom({ minimum: "2.0.1" })).toEqual([false, true]);
  // The version read fails here, so the true from 2.0.1 stays.
  expect(await refetchFrom({ isUnderMaintenance: true })).toEqual([true, true]);
  expect(await refetchFrom({})).toEqual([true, true]);
  // A minimum equal to the app's own version asks for no update, and neither does the empty one
  // below.
  expect(await refetchFrom({ isUnderMaintenance: false, minimum: "2.0.0" })).toEqual([false, false]);
  expect(await refetchFrom({ isUnderMaintenance: false, minimum: "" })).toEqual([false, false]);
});

test("the answers are still followed once the GraphQL client has been replaced", async () => {
  server = { isUnderMaintenance: true, minimum: "1.0" };
  const { result, refetchFrom, swapClient } = mountConfig();
  await waitFor(() => expect(result.current.isUnderMaintenance).toBe(true));

  swapClient();
  await waitFor(() => expect(result.current.isUnderMaintenance).toBe(true));
  // Only the new client can bring this answer, as the old one is stopped. The short "3" counts as
  // above 2.0.0.
  expect(await refetchFrom({ isUnderMaintenance: false, minimum: "3" })).toEqual([false, true]);
});
