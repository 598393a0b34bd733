// The phone's key-value store. Values are JSON text; a failure is reported and never reaches the caller.
import AsyncStorage from "@react-native-async-storage/async-storage";
import { reportError } from "../crash/crashReporter";
import { inOrder } from "./inOrder";
import { ASYNC_STORAGE_KEY, type StorageKey } from "./keys";

const reporting = <T>(job: () => Promise<T>) => inOrder(job).catch(reportError);

export function getItem<T>(key: StorageKey) {
  return reporting(async () => {
    const text = await AsyncStorage.getItem(key);
    return text ? (JSON.parse(text) as T) : undefined;
  });
}

export async function setItem(key: StorageKey, value: unknown) {
  await reporting(() => AsyncStorage.setItem(key, JSON.stringify(value)));
}

export async function removeItem(key: StorageKey) {
  await reporting(() => AsyncStorage.removeItem(key));
}

const accessors = { getItem, setItem, removeItem };
export const useAsyncStorage = () => accessors;

// Installed apps hold this one as bare text, not as JSON.
const pendingCelebrityKey = "pendingCelebrityCertification";

export async function isCelebritySignUpPending() {
  return (await reporting(() => AsyncStorage.getItem(pendingCelebrityKey))) === "true";
}

export async function setCelebritySignUpPending(isPending: boolean) {
  await reporting(() =>
    isPending ? AsyncStorage.setItem(pendingCelebrityKey, "true") : AsyncStorage.removeItem(pendingCelebrityKey),
  );
}

/**
 * Removes all but the remembered income, in one call: clearing and writing back would lose it to a kill in between.
 * This one does fail towards its caller, since the member has to be told.
 */
export function forgetMemberOnDevice() {
  return inOrder(async () => {
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter((key) => key !== ASYNC_STORAGE_KEY.USER_INCOME));
  });
}
