/*
 * Gives the build's settings a type and hands them to the rest of the app, as the whole `settings`
 * object or through small getters. The values are read from `buildSettings` at load, and the three
 * environment flags are worked out then too, so they stay as they are for the whole run. Only the
 * server's address is adjusted on the way out.
 */
import { buildSettings } from "~/platform/device/buildSettings";
import { localServerUrl } from "~/platform/device/localServer";

/** Filled by `app.config.ts`, which also holds the defaults; `.env.example` explains each one. */
export type Settings = {
  appEnv: "development" | "staging" | "production";
  appVersion: string;
  androidPackageName: string;
  apiBaseUrl: string;
  webAppUrlProduction: string;
  webAppUrlStaging: string;
  webSiteUrl: string;
  helpCenterUrl: string;
  supportSiteUrl: string;
  downloadUrlIos: string;
  downloadUrlAndroid: string;
  passedShareUrl: string;
  topRankShareUrl: string;
  referralInvitationUrl: string;
  pictureStoreUrl: string;
  storeCancelHelpUrl: string;
  severalIncomesHelpUrl: string;
  storeSubscriptionsUrlAndroid: string;
  storeSubscriptionsUrlIos: string;
  snsUrlLine: string;
  snsUrlInstagram: string;
  snsUrlX: string;
  snsUrlYoutube: string;
  lineAddFriendUrl: string;
  zqPageUrl: string;
  advertiserTrackingUrl: string;
  advertiserAccessKey: string;
  supportEmail: string;
  videoCallAppId: string;
  attributionAppToken: string;
  pushProjectId: string;
  measurementLogUrl: string;
  crashReportingApiKey: string;
  lineChannelId: string;
  lineIosScheme: string;
  appStoreId: string;
  appStoreIdStaging: string;
  staffDeviceIds: string[];
};

/**
 * The cast checks nothing: a field that the build leaves out is `undefined` here in spite of its
 * type.
 */
export const settings = buildSettings as Settings;

export const getAppEnv = () => settings.appEnv;
/**
 * The flags compare with exact names, so at most one of the three is true.
 */
export const isDevelopmentAppEnv = getAppEnv() === "development";
export const isStagingAppEnv = getAppEnv() === "staging";
export const isProductionAppEnv = getAppEnv() === "production";

export const getAppVersion = () => settings.appVersion;
export const getAndroidPackageName = () => settings.androidPackageName;
export const getCrashReportingApiKey = () => settings.crashReportingApiKey;
export const getLineChannelId = () => settings.lineChannelId;

export function getEnvConfig() {
  // Trailing slashes go, so that callers can append "/graphql" without doubling one. If nothing is
  // left, the local server takes over. `restUrl` is the same address under a second name.
  const baseUrl = settings.apiBaseUrl.replace(/\/+$/, "") || localServerUrl;
  const { videoCallAppId, attributionAppToken } = settings;
  return { baseUrl, restUrl: baseUrl, videoCallAppId, attributionAppToken };
}
