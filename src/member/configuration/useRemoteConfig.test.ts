/*
 * Runs the hook against mocked Firebase calls in one sequence, where each step starts from the
 * record the step before left behind. `toBe` compares identity, because a new but equal object
 * would already count as a change.
 */
import { fetchAndActivate, getValue, type Value } from "@react-native-firebase/remote-config";
import { act, renderHook } from "@testing-library/react-native";
import { FIREBASE_DEFAULT_CONFIG, useRemoteConfig } from "./useRemoteConfig";

/**
 * The activation is prepared for one fetch only, while the value reader stays in force. A key
 * absent from `remote` gives its default with the source "default", which comes out as `isRemote:
 * false`.
 */
function activateNext(remote: Record<string, string | boolean>) {
  jest.mocked(fetchAndActivate).mockResolvedValueOnce(true);
  jest.mocked(getValue).mockImplementation((service, key) => {
    const value = remote[key] ?? service.defaultConfig[key];
    const source = key in remote ? "remote" : "default";
    return { asString: () => String(value), asBoolean: () => value === true, getSource: () => source } as Value;
  });
}

test("the record is replaced only by new values that differ from it", async () => {
  const { result } = renderHook(useRemoteConfig);
  async function fetched() {
    await act(result.current.fetchRemoteConfig);
    return result.current.remoteConfigs;
  }

  expect(await fetched()).toBe(FIREBASE_DEFAULT_CONFIG);

  activateNext({ experiment: true, abSearchOnlineStatus: "A" });
  const remote = await fetched();
  expect(remote).toEqual({
    ...FIREBASE_DEFAULT_CONFIG,
    experiment: { value: true, isRemote: true },
    abSearchOnlineStatus: { value: "A", isRemote: true },
  });

  activateNext({ experiment: true, abSearchOnlineStatus: "A" });
  expect(await fetched()).toBe(remote);

  // The rejection ends the fetch before any state is set.
  jest.mocked(fetchAndActivate).mockRejectedValueOnce(new Error("unreachable"));
  expect(await fetched()).toBe(remote);
});
