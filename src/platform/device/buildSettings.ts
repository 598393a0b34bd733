import Constants from "expo-constants";

/** What `app.config.ts` put under `extra.settings`. An over-the-air update carries a copy of its own. */
export const buildSettings: unknown = {
  ...Constants.manifest2?.extra?.expoClient?.extra?.settings,
  ...Constants.expoConfig?.extra?.settings,
};
