// The phone's key-value store. Values are JSON text; a failure is reported and never reaches the caller.
import AsyncStorage from "@react-native-async-storage/async-storage";
import { reportError } from "../crash/crashReporter";
import { inOrder } from "./inOrder";
import { ASYNC_STORAGE_KEY, type StorageKey } from "./keys";

const reporting = <T>(job: () => Promise<T>) => inOrder(job).catch(reportError);

// What was written in this run. A phone without free storage keeps only this.
const written = new Map<string, string>();

const read = async (key: string) => written.get(key) ?? AsyncStorage.getItem(key);

function write(key: string, text: string) {
  written.set(key, text);
  return AsyncStorage.setItem(key, text);
}

function remove(key: string) {
  written.delete(key);
  return AsyncStorage.removeItem(key);
}

async function readValue<T>(key: StorageKey) {
  const text = await read(key);
  return text ? (JSON.parse(text) as T) : undefined;
}

export const getItem = <T>(key: StorageKey) => reporting(() => readValue<T>(key));

export async function setItem(key: StorageKey, value: unknown) {
  await reporting(() => write(key, JSON.stringify(value)));
}

/** Works a new value out of the held one, with no other change in between. */
export async function changeItem<T>(key: StorageKey, change: (held: T | undefined) => T) {
  await reporting(async () => write(key, JSON.stringify(change(await readValue<T>(key)))));
}

export async function removeItem(key: StorageKey) {
  await reporting(() => remove(key));
}

const accessors = { getItem, setItem, removeItem };
export const useAsyncStorage = () => accessors;

// Installed apps hold this one as bare text, not as JSON.
const pendingCelebrityKey = "pendingCelebrityCertification";

export async function isCelebritySignUpPending() {
  return (await reporting(() => read(pendingCelebrityKey))) === "true";
}

export async function setCelebritySignUpPending(isPending: boolean) {
  await reporting(() => (isPending ? write(pendingCelebrityKey, "true") : remove(pendingCelebrityKey)));
}

/**
 * Removes all but the remembered income, in one call: clearing and writing back would lose it to a kill in between.
 * This one does fail towards its caller, since the member has to be told.
 */
export function forgetMemberOnDevice() {
  const isForgotten = (key: string) => key !== ASYNC_STORAGE_KEY.USER_INCOME;
  return inOrder(async () => {
    [...written.keys()].filter(isForgotten).forEach((key) => written.delete(key));
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter(isForgotten));
  });
}
