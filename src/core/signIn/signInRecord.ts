import { makeVar } from "@apollo/client";
import { readSecret, removeSecret, writeSecret } from "~/platform/device/secureStore";
import { reportError } from "../crash/crashReporter";
import { getItem, removeItem } from "../store/deviceStore";
import { inOrder } from "../store/inOrder";
import { ASYNC_STORAGE_KEY } from "../store/keys";

/** Records from before refresh tokens existed have none. */
type Auth = { id: number; accessToken: string; refreshToken?: string };

const key = ASYNC_STORAGE_KEY.AUTH;

/** The sign-in record; empty while signed out. Change it through the functions below. */
export const authVar = makeVar<Auth | undefined>(undefined);

let signInCount = 0;
const leavingListeners = new Set<() => void>();

/**
 * Tells one sign-in from the next, also when the same member signs in again; nothing while signed out.
 * Note it before a wait and compare afterwards.
 */
export const currentSignIn = () => (authVar() ? signInCount : undefined);

/** Calls `listener` whenever a signed-in id goes away. Gives the function that stops it. */
export function onMemberLeft(listener: () => void) {
  leavingListeners.add(listener);
  return () => void leavingListeners.delete(listener);
}

function hold(auth: Auth | undefined) {
  const formerId = authVar()?.id;
  const isAnotherId = auth?.id !== formerId;
  if (isAnotherId) signInCount++;
  authVar(auth);
  if (isAnotherId && formerId !== undefined) leavingListeners.forEach((listener) => listener());
}

const store = (auth: Auth) => inOrder(() => writeSecret(key, JSON.stringify(auth)));

type Tokens = { userId: number; accessToken: string; refreshToken?: string };

/** When the device refuses to keep the record, it still holds for this run. */
export async function setAuth({ userId, accessToken, refreshToken }: Tokens) {
  const auth = { id: userId, accessToken, refreshToken };
  hold(auth);
  await store(auth).catch(reportError);
}

/** Changes the given tokens. Whoever has waited for them names the member, who may have left meanwhile. */
export async function updateAuth(change: { [Field in keyof Tokens]?: Tokens[Field] | null }) {
  const auth = authVar();
  if (!auth || (change.userId ?? auth.id) !== auth.id) return;
  await setAuth({
    userId: auth.id,
    accessToken: change.accessToken ?? auth.accessToken,
    refreshToken: change.refreshToken ?? auth.refreshToken,
  });
}

/** The record in memory always goes; a failure to remove the stored one reaches the caller. */
export async function clearAuth() {
  hold(undefined);
  await Promise.all([inOrder(() => removeSecret(key)), removeItem(key)]);
}

const isAuth = (value: Partial<Auth> | null | undefined): value is Auth =>
  typeof value?.id === "number" && typeof value.accessToken === "string";

async function readSecureRecord() {
  const text = await inOrder(() => readSecret(key));
  return text ? (JSON.parse(text) as Auth) : undefined;
}

/** Reads the stored record at the start. What cannot be read leaves the device signed out. */
export async function restoreAuth() {
  const [secure, inClear] = await Promise.all([readSecureRecord().catch(reportError), getItem<Auth>(key)]);
  const auth = [secure, inClear].find(isAuth);
  if (!auth) return;
  hold(auth);

  // Older versions kept the record in the device store. It leaves there once the secure store has it.
  if (!inClear) return;
  await store(auth).then(() => removeItem(key), reportError);
}
