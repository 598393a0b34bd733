/*
 * Checks that the sign-up input in memory, the record in the device store and the ID token in the
 * secure store stay in step. The tests write through the module's own functions, read the stores
 * directly, and imitate a restart by resetting memory before a restore. The last table compares
 * two logins in a row, to see which answers the second one inherits.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { readSecret } from "~/platform/device/secureStore";
import type { Credential } from "./credential";
import { beginSignUp, clearSignUpInput, restoreSignUpInput, signUpInputVar, updateSignUpInput } from "./signUpInput";

/**
 * Another `iat` gives another token text for the same `sub`, as a second login to one account
 * would.
 */
const tokenOf = (sub: string, iat = 1) => `e30.${btoa(JSON.stringify({ sub, iat }))}.signature`;
const phone = (phoneNumber: string): Credential => ({ loginType: "Phone", phoneNumber });
const line = (idToken: string): Credential => ({ loginType: "Line", idToken });

/**
 * Reads past the module, so a token left in the record would show here. Null means that there is
 * no record.
 */
const inClear = async () => JSON.parse((await AsyncStorage.getItem("SIGN_UP_INPUT")) ?? "null");

async function startAgain() {
  // Memory goes back to its starting value first, so whatever comes back must have been read from
  // the stores.
  signUpInputVar({ loginType: "Phone" });
  await restoreSignUpInput();
  return signUpInputVar();
}

beforeEach(clearSignUpInput);

test("answers outlive a restart, and the ID token never lies in the device store", async () => {
  await beginSignUp(line("secret"));
  // The second change starts before the first is stored. It still keeps the birthday, because each
  // call merges into memory before it waits for a store.
  await Promise.all([updateSignUpInput({ birthday: 0 }), updateSignUpInput({ nickname: "はな" })]);

  expect(await inClear()).toEqual({ loginType: "Line", birthday: 0, nickname: "はな" });
  expect(await startAgain()).toEqual({ loginType: "Line", idToken: "secret", birthday: 0, nickname: "はな" });

  await updateSignUpInput({ idToken: undefined });
  expect(await startAgain()).toEqual({ loginType: "Line", birthday: 0, nickname: "はな" });
});

test("a token that an older version left in the record moves to the secure store", async () => {
  await AsyncStorage.setItem("SIGN_UP_INPUT", JSON.stringify(line("old")));
  expect(await startAgain()).toEqual(line("old"));
  expect(await inClear()).toEqual({ loginType: "Line" });
  // By now the record holds no token, so this one comes from the secure store.
  expect(await startAgain()).toEqual(line("old"));
});

test("the input stays when the account is made, and goes from memory and both stores when the member leaves", async () => {
  await beginSignUp(line("secret"));
  await setAuth({ userId: 1, accessToken: "token" });
  expect(signUpInputVar()).toEqual(line("secret"));

  await clearAuth();
  expect(signUpInputVar()).toEqual({ loginType: "Phone" });
  expect([await inClear(), await readSecret("SIGN_UP_ID_TOKEN")]).toEqual([null, null]);
});

// Two tokens without a readable account id prove nothing, so even the same text "x" twice counts
// as another person.
test.each<[string, Credential, Credential, boolean]>([
  ["the same number", phone("09000009001"), phone("09000009001"), true],
  ["another number", phone("09000009001"), phone("09000009002"), false],
  ["a new token of the same account", line(tokenOf("a")), line(tokenOf("a", 2)), true],
  ["another account", line(tokenOf("a")), line(tokenOf("b")), false],
  ["the same account id at Apple", line(tokenOf("a")), { loginType: "Apple", idToken: tokenOf("a") }, false],
  ["a number after LINE", line(tokenOf("a")), phone("09000009001"), false],
  ["unreadable tokens", line("x"), line("x"), false],
])("a login with %s keeps the codes, and the answers only for the same person", async (_, first, second, isSame) => {
  await beginSignUp(first);
  await updateSignUpInput({ nickname: "はな", referralCode: "A1TEST" });
  await beginSignUp(second);
  // `toEqual` treats an undefined nickname as a missing one.
  expect(signUpInputVar()).toEqual({ ...second, referralCode: "A1TEST", nickname: isSame ? "はな" : undefined });
});
