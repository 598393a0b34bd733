/*
 * Checks the stored form of values, and that broken texts, failing writes and slow writes do not
 * upset later calls. AsyncStorage is read directly where the stored text matters, and through the
 * store's functions where the copy in memory counts too.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import {
  forgetMemberOnDevice,
  getItem,
  isCelebritySignUpPending,
  removeItem,
  setCelebritySignUpPending,
  setItem,
} from "./deviceStore";

// The income needs its own removal, because forgetMemberOnDevice spares it.
beforeEach(async () => {
  await removeItem("USER_INCOME");
  await forgetMemberOnDevice();
});

test("values keep the form in which installed apps hold them", async () => {
  await setItem("SHOWN_JOB_CERTIFICATION_MODAL", "true");
  await setCelebritySignUpPending(true);

  // JSON.stringify puts quotes around a string, while the pending flag is written bare; reading
  // one in the form of the other would break it.
  expect(await AsyncStorage.getItem("SHOWN_JOB_CERTIFICATION_MODAL")).toBe('"true"');
  expect(await AsyncStorage.getItem("pendingCelebrityCertification")).toBe("true");
  expect(await getItem("SHOWN_JOB_CERTIFICATION_MODAL")).toBe("true");
});

test("a broken value reads as nothing, and the store goes on working", async () => {
  await AsyncStorage.setItem("SIGN_UP_INPUT", "{broken");
  expect(await getItem("SIGN_UP_INPUT")).toBeUndefined();

  await setItem("TMP_USER_ID", "7");
  expect(await getItem("TMP_USER_ID")).toBe("7");
});

test("a full phone keeps what is written until it is removed or the member leaves", async () => {
  await setItem("IDENTITY_CHECK", "opened");
  const full = new Error("disk full");
  // One refusal for each of the two writes that follow. The reads then find the new values in
  // memory, not the older "opened" on the disk.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await setItem("IDENTITY_CHECK", "returned");
  await setCelebritySignUpPending(true);

  expect([await getItem("IDENTITY_CHECK"), await isCelebritySignUpPending()]).toEqual(["returned", true]);
  await removeItem("IDENTITY_CHECK");
  await forgetMemberOnDevice();
  expect([await getItem("IDENTITY_CHECK"), await isCelebritySignUpPending()]).toEqual([undefined, false]);
});

test("forgetting the member leaves only the income, even with a slow write under way", async () => {
  await setItem("USER_INCOME", "remembered");
  await setCelebritySignUpPending(true);
  // Holds the write back for 20 ms. Without the shared queue, the removal would finish first and
  // the nickname would land after it.
  jest.mocked(AsyncStorage.setItem).mockImplementationOnce(async (key, value) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await AsyncStorage.multiSet([[key, value]]);
  });

  await Promise.all([setItem("SIGN_UP_INPUT", { nickname: "はな" }), forgetMemberOnDevice()]);

  expect(await AsyncStorage.getAllKeys()).toEqual(["USER_INCOME"]);
});
