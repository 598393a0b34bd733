import { fetchAndActivate, getRemoteConfig, getValue } from "@react-native-firebase/remote-config";

/** `isRemote`: the value came from the service's server, not from the defaults. */
type RemoteValue<T> = { value: T; isRemote: boolean };

type RemoteValues = {
  text(key: string): RemoteValue<string>;
  flag(key: string): RemoteValue<boolean>;
};

type FetchOptions = { defaults: Record<string, string | boolean>; minimumFetchIntervalMillis: number };

/** Fetches and activates the remote values. Gives nothing when none of them is new. */
export async function fetchNewRemoteValues(options: FetchOptions): Promise<RemoteValues | undefined> {
  const service = getRemoteConfig();
  // The fetch waits by itself until these two have reached the service.
  service.defaultConfig = options.defaults;
  service.settings = { ...service.settings, minimumFetchIntervalMillis: options.minimumFetchIntervalMillis };
  if (!(await fetchAndActivate(service))) return undefined;

  const isRemote = (key: string) => getValue(service, key).getSource() === "remote";
  return {
    text: (key) => ({ value: getValue(service, key).asString(), isRemote: isRemote(key) }),
    flag: (key) => ({ value: getValue(service, key).asBoolean(), isRemote: isRemote(key) }),
  };
}
