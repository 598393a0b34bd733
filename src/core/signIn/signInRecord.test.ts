/*
 * Checks how the sign-in record travels between memory, the secure store and the device store, and
 * what a change of it sets off. Setting and clearing go through the real record functions, while
 * the stores are read directly to see what was left behind. Both stores and the record in memory
 * are shared by the cases, so each one starts signed out. The later cases cover late tokens,
 * telling one sign-in from the next, and values that belong to a member.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import { memberVar } from "./memberVar";
import { authVar, clearAuth, currentSignIn, restoreAuth, setAuth, updateAuth } from "./signInRecord";

const taro = { userId: 1, accessToken: "taro-access", refreshToken: "taro-refresh" };
const hana = { userId: 2, accessToken: "hana-access", refreshToken: "hana-refresh" };
const storedTaro = '{"id":1,"accessToken":"taro-access","refreshToken":"taro-refresh"}';

// Empties memory and the AUTH key in both stores. The sign-in count is not set back, so cases
// compare its values with each other and not with fixed numbers.
beforeEach(() => clearAuth());

test("the record is kept in the secure store and nowhere else", async () => {
  await setAuth(taro);
  expect(await SecureStore.getItemAsync("AUTH")).toBe(storedTaro);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);

  await clearAuth();
  expect(await SecureStore.getItemAsync("AUTH")).toBeNull();
});

test("a record that an older version left in the device store moves into the secure store", async () => {
  await AsyncStorage.setItem("AUTH", storedTaro);
  await restoreAuth();

  expect(authVar()?.id).toBe(1);
  expect(await SecureStore.getItemAsync("AUTH")).toBe(storedTaro);
  expect(await AsyncStorage.getItem("AUTH")).toBeNull();
});

test("it stays in the device store as long as the secure store refuses it", async () => {
  await AsyncStorage.setItem("AUTH", storedTaro);
  // Fails one write only, the one that restoreAuth makes. Its removal from the device store hangs
  // on that write's success, so the old copy must survive.
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error("locked"));
  await restoreAuth();

  expect(authVar()?.id).toBe(1);
  expect(await AsyncStorage.getItem("AUTH")).toBe(storedTaro);
});

// The first text fails in JSON.parse. The other two parse, but isAuth turns them down for want of
// a numeric id.
test.each(["{broken", "null", '{"accessToken":"a"}'])(
  "the stored text %s leaves the device signed out",
  async (text) => {
    await SecureStore.setItemAsync("AUTH", text);
    await restoreAuth();
    expect(authVar()).toBeUndefined();
  },
);

test("tokens that come late reach neither a signed-out device nor the next member", async () => {
  await updateAuth({ accessToken: "late" });
  expect(authVar()).toBeUndefined();

  await setAuth(hana);
  // Id 1 does not match the held id 2, so this change is dropped whole.
  await updateAuth({ userId: taro.userId, accessToken: "late" });
  // The null token falls back to the held one, so only the refresh token changes.
  await updateAuth({ userId: hana.userId, refreshToken: "new-refresh", accessToken: null });
  expect(authVar()).toEqual({ id: 2, accessToken: "hana-access", refreshToken: "new-refresh" });
});

test("signing in again is another sign-in; a new token is not", async () => {
  await setAuth(taro);
  const first = currentSignIn();
  await updateAuth({ accessToken: "renewed" });
  expect(currentSignIn()).toBe(first);

  // Leaving and returning each change the id, so the count rises by two even for the same member.
  await clearAuth();
  await setAuth(taro);
  expect(currentSignIn()).not.toBe(first);
});

// Listeners run only when a defined id gives way to a different one. Signing in from nothing, a
// renewal with the same id and a logout with nobody there therefore keep the value.
test.each([
  { when: "somebody signs in", before: undefined, change: () => setAuth(taro), kept: true },
  { when: "a token is renewed", before: taro, change: () => updateAuth({ accessToken: "renewed" }), kept: true },
  { when: "nobody was signed in at a logout", before: undefined, change: clearAuth, kept: true },
  { when: "the member leaves", before: taro, change: clearAuth, kept: false },
  { when: "another member takes over", before: taro, change: () => setAuth(hana), kept: false },
])("a member's value is kept when $when: $kept", async ({ before, change, kept }) => {
  const draft = memberVar("");
  if (before) await setAuth(before);
  draft("はじめまして");

  await change();
  expect(draft()).toBe(kept ? "はじめまして" : "");
});
