import type { ExpoConfig } from "expo/config";
import type { Settings } from "./src/core/settings/environment";

const appEnvs = ["development", "staging", "production"] as const;

/** Every setting of the app; `.env.example` explains them. */
function readSettings(): Settings {
  const env = process.env;
  const appEnv = appEnvs.find((name) => name === (env.APP_ENV || "development"));
  if (!appEnv) throw new Error(`APP_ENV is "${env.APP_ENV}": set it to one of ${appEnvs.join(", ")}.`);
  if (appEnv !== "development" && !env.API_BASE_URL) {
    throw new Error(`A ${appEnv} build has no local server: set API_BASE_URL.`);
  }
  if (appEnv === "production" && !env.GOOGLE_SERVICES_FILE) {
    throw new Error("A production build measures and gets pushes: set GOOGLE_SERVICES_FILE.");
  }
  const unlessLocal = (url: string) => (appEnv === "development" ? "" : url);

  return {
    appEnv,
    appVersion: env.APP_VERSION || "2.0.0",
    androidPackageName: env.ANDROID_PACKAGE_NAME || "example.velmoria.app",
    apiBaseUrl: env.API_BASE_URL || "",
    webAppUrlProduction: env.WEB_APP_URL_PRODUCTION || "https://app.velmoria.example",
    webAppUrlStaging: env.WEB_APP_URL_STAGING || "https://app.staging.velmoria.example",
    webSiteUrl: env.WEB_SITE_URL || unlessLocal("https://velmoria.example"),
    helpCenterUrl: env.HELP_CENTER_URL || unlessLocal("https://help.velmoria.example"),
    supportSiteUrl: env.SUPPORT_SITE_URL || unlessLocal("https://support.velmoria.example"),
    downloadUrlIos: env.DOWNLOAD_URL_IOS || unlessLocal("https://velmoria.example/download/ios"),
    downloadUrlAndroid: env.DOWNLOAD_URL_ANDROID || unlessLocal("https://velmoria.example/download/android"),
    passedShareUrl: env.PASSED_SHARE_URL || "https://link.velmoria.example/passed",
    topRankShareUrl: env.TOP_RANK_SHARE_URL || "https://link.velmoria.example/top-rank",
    referralInvitationUrl: env.REFERRAL_INVITATION_URL || unlessLocal("https://velmoria.example/invitation"),
    pictureStoreUrl: env.PICTURE_STORE_URL || unlessLocal("https://images.velmoria.example"),
    severalIncomesHelpUrl: env.SEVERAL_INCOMES_HELP_URL || unlessLocal("https://help.velmoria.example/several-incomes"),
    storeCancelHelpUrl: env.STORE_CANCEL_HELP_URL || unlessLocal("https://help.velmoria.example/store/cancel"),
    storeSubscriptionsUrlAndroid:
      env.STORE_SUBSCRIPTIONS_URL_ANDROID || unlessLocal("https://store.example/android/subscriptions"),
    storeSubscriptionsUrlIos: env.STORE_SUBSCRIPTIONS_URL_IOS || unlessLocal("https://store.example/ios/subscriptions"),
    snsUrlLine: env.SNS_URL_LINE || unlessLocal("https://line.example/velmoria"),
    snsUrlInstagram: env.SNS_URL_INSTAGRAM || unlessLocal("https://instagram.example/velmoria"),
    snsUrlX: env.SNS_URL_X || unlessLocal("https://x.example/velmoria"),
    snsUrlYoutube: env.SNS_URL_YOUTUBE || unlessLocal("https://youtube.example/velmoria"),
    lineAddFriendUrl: env.LINE_ADD_FRIEND_URL || unlessLocal("https://line.example/velmoria/add-friend"),
    zqPageUrl: env.ZQ_PAGE_URL || unlessLocal("https://zq.example"),
    advertiserTrackingUrl: env.ADVERTISER_TRACKING_URL || unlessLocal("https://tracking.advertiser.example"),
    advertiserAccessKey: env.ADVERTISER_ACCESS_KEY || "00000.0.00000",
    supportEmail: env.SUPPORT_EMAIL || "support@velmoria.example",
    videoCallAppId: env.VIDEO_CALL_APP_ID || "0".repeat(32),
    attributionAppToken: env.ATTRIBUTION_APP_TOKEN || "0".repeat(12),
    pushProjectId: env.PUSH_PROJECT_ID || "00000000-0000-4000-8000-000000000000",
    measurementLogUrl: env.MEASUREMENT_LOG_URL || (env.API_BASE_URL ? "" : "/measurement"),
    crashReportingApiKey: env.CRASH_REPORTING_API_KEY || "",
    lineChannelId: env.LINE_CHANNEL_ID || "0".repeat(10),
    lineIosScheme: env.LINE_IOS_SCHEME || "line3rdp.example.velmoria.app",
    appStoreId: env.APP_STORE_ID || "0".repeat(10),
    appStoreIdStaging: env.APP_STORE_ID_STAGING || "0".repeat(10),
    staffDeviceIds: env.STAFF_DEVICE_IDS?.match(/[^,\s]+/g) ?? [],
  };
}

/** The phone runs only updates that are signed for the given certificate. */
function overTheAirUpdates(): ExpoConfig["updates"] {
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
  if (!url) return { enabled: false };
  if (!codeSigningCertificate) throw new Error("Updates must be signed: set UPDATES_CERTIFICATE beside UPDATES_URL.");
  return { url, codeSigningCertificate, codeSigningMetadata: { keyid: "main", alg: "rsa-v1_5-sha256" } };
}

/** Google Play takes no number twice. */
function androidVersionCode() {
  const text = process.env.ANDROID_VERSION_CODE || "1";
  if (!/^[1-9]\d*$/.test(text)) throw new Error(`ANDROID_VERSION_CODE is "${text}": set it to a whole number from 1.`);
  return Number(text);
}

// A function, because a plain object would be read before `.env` is.
export default function appConfig(): ExpoConfig {
  const settings = readSettings();
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE || undefined;
  return {
    name: "ヴェルモリア",
    slug: "velmoria",
    scheme: ["velmoria", "exp+velmoria", "lineauth"],
    version: settings.appVersion,
    runtimeVersion: { policy: "appVersion" },
    updates: overTheAirUpdates(),
    platforms: ["android", "web"],
    orientation: "portrait",
    userInterfaceStyle: "light",
    icon: "./assets/icon.png",
    primaryColor: "#CF9E6D",
    android: {
      package: settings.androidPackageName,
      versionCode: androidVersionCode(),
      googleServicesFile,
      // For the video call. A web page, too, gets the camera and the microphone only if the app declares the first three.
      permissions: ["CAMERA", "RECORD_AUDIO", "MODIFY_AUDIO_SETTINGS", "BLUETOOTH_CONNECT"],
      // Others declare these and the app never asks for them. The store and members would want a reason.
      blockedPermissions: [
        "android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION", // the call package, to share screens
        "android.permission.READ_MEDIA_IMAGES", // the screen capture package; the photo picker needs none
        "android.permission.SYSTEM_ALERT_WINDOW", // the project template; a debug build declares its own
      ],
      adaptiveIcon: { foregroundImage: "./assets/adaptive-icon.png", backgroundColor: "#FAF9F0" },
      intentFilters: [
        {
          action: "VIEW",
          autoVerify: true,
          category: ["BROWSABLE", "DEFAULT"],
          data: [settings.webAppUrlProduction, settings.webAppUrlStaging].map((url) => ({
            scheme: "https",
            host: new URL(url).host,
            pathPrefix: "/app",
          })),
        },
      ],
    },
    // In any other language the browser takes the Chinese forms of many kanji.
    web: { lang: "ja", output: "single", favicon: "./assets/favicon.png" },
    plugins: [
      // This plugin refuses to build without the key file. The app runs without both, unmeasured and without pushes.
      ...(googleServicesFile ? ["@react-native-firebase/app"] : []),
      "expo-tracking-transparency",
      "expo-secure-store",
      ["expo-splash-screen", { image: "./assets/splash.png", imageWidth: 200, backgroundColor: "#FFFFFF" }],
      [
        "expo-notifications",
        // The channel is that of src/platform/push/pushPermission.ts. A push need not name one.
        { icon: "./assets/notification-icon.png", color: "#CF9E6D", defaultChannel: "default" },
      ],
      "./plugins/newestIntent",
      "./plugins/pageCamera",
      ["./plugins/accentColor", "#A37A52"],
    ],
    experiments: { reactCompiler: true },
    // We use no file-based router; naming a root only stops the tools from announcing src/app as one.
    extra: { settings, router: { root: "unused" } },
  };
}
