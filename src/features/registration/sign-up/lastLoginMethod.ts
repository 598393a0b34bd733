// It lies in the secure store because logout empties the device store, and the login sheet marks it afterwards.
import { useEffect, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { readSecret, writeSecret } from "~/platform/device/secureStore";
import { LoginProviderEnum } from "./credential";

const key = "LAST_LOGIN_PROVIDER";

export async function getLastLoginProvider() {
  const stored = await readSecret(key);
  return Object.values(LoginProviderEnum).find((provider) => provider === stored);
}

export const setLastLoginProvider = (provider: LoginProviderEnum) => writeSecret(key, provider);

/** Read once, when the screen is built: nothing at the first draw, and nothing when the read fails. */
export function useLastLoginProvider() {
  const [provider, setProvider] = useState<LoginProviderEnum>();
  useEffect(() => {
    getLastLoginProvider().then(setProvider, reportError);
  }, []);
  return provider;
}
