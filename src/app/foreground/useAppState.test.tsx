/*
 * Plays an hour in the background followed by two quick returns, and expects the mounted list to
 * be refetched exactly once.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { ConfigProvider } from "~/member/configuration/ConfigProvider";
import { fakeServer, lateAnswer, MemberTestBed, pass, signIn } from "~/member/testBed";
import { useAppState } from "./useAppState";

test("after an hour away the lists are read again, however short the return is and full the phone", async () => {
  // The time of leaving cannot be written to storage, yet the hour away must still count.
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error("full"));
  // The maintenance answer never comes, so the first return hangs there; the refetch must be
  // flagged before that wait.
  fakeServer({ currentUser: { id: 1 }, maintenanceStatus: lateAnswer().wait });
  const refetch = jest.fn(async () => {});
  renderHook(() => [useAppState(), useRefetchOnForeground(refetch)], {
    wrapper: ({ children }) => (
      <MemberTestBed>
        <ConfigProvider>{children}</ConfigProvider>
      </MemberTestBed>
    ),
  });
  await signIn(1);
  const change = (state: "active" | "background") =>
    act(async () => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell(state)));

  await change("background");
  await pass(3_600_000);
  // This return lasts only a moment, and the one after it follows a fresh leaving.
  await change("active");
  await change("background");
  await change("active");
  await pass();
  expect(refetch).toHaveBeenCalledTimes(1);
});
