/*
 * Works out, at load, the addresses of the pages and pictures that the app opens or shows. Nearly
 * all go through `page`, which joins a configured site with a path or falls back to the local
 * server. From some of the results `isOurPage` then draws the line between our own sites and the
 * rest.
 */
import { localServerUrl } from "~/platform/device/localServer";
import { isSameSite } from "~/platform/outside/isSameSite";
import { settings } from "./environment";
import { isIos } from "./phone";

/** A development build that names no such site shows the local server's page of that name. */
const page = (siteUrl: string, path: string, localName: string) =>
  siteUrl ? siteUrl.replace(/\/+$/, "") + path : `${localServerUrl}/pages/${localName}`;

const { webSiteUrl, helpCenterUrl, supportSiteUrl } = settings;

/**
 * With an empty path the configured address stays as it is, apart from trailing slashes.
 */
export const HP_URL = page(webSiteUrl, "", "home");
export const TERMS_PAGE_URL = page(webSiteUrl, "/terms/terms", "terms");
export const PRIVACY_PAGE_URL = page(webSiteUrl, "/terms/privacy", "privacy");
export const TRADE_PAGE_URL = page(webSiteUrl, "/terms/deal", "deal");
export const SAFETY_CENTER_PAGE_URL = page(webSiteUrl, "/terms/safetycenter", "safetycenter");
export const VELMORIA_STORY_PAGE_URL = page(webSiteUrl, "/story", "story");
export const SUPER_LIKE_INFO_PAGE_URL = VELMORIA_STORY_PAGE_URL;

/** The path of a section or an article is appended to it. */
export const HELP_PAGE_URL = page(helpCenterUrl, "/hc/ja", "help");
/**
 * The title is part of the path and not ASCII, so it is percent-encoded. This page hangs on
 * `supportSiteUrl`, not on the help centre's address.
 */
export const ABOUT_FEE_PAGE_URL = page(
  supportSiteUrl,
  `/hc/ja/sections/100000000001-${encodeURIComponent("利用料について")}`,
  "fee",
);

export const DOWNLOAD_IOS_URL = page(settings.downloadUrlIos, "", "app-store");
export const DOWNLOAD_ANDROID_URL = page(settings.downloadUrlAndroid, "", "google-play");
export const SEVERAL_INCOMES_HELP_URL = page(settings.severalIncomesHelpUrl, "", "several-incomes-help");
export const STORE_CANCEL_HELP_URL = page(settings.storeCancelHelpUrl, "", "store-cancel-help");
/**
 * The platform picks the setting, and the browser counts as Android. Both share one local page.
 */
export const STORE_SUBSCRIPTIONS_URL = page(
  isIos ? settings.storeSubscriptionsUrlIos : settings.storeSubscriptionsUrlAndroid,
  "",
  "store-subscriptions",
);

export const OFFICIAL_SNS_URLS = {
  Line: page(settings.snsUrlLine, "", "sns-line"),
  Instagram: page(settings.snsUrlInstagram, "", "sns-instagram"),
  X: page(settings.snsUrlX, "", "sns-x"),
  Youtube: page(settings.snsUrlYoutube, "", "sns-youtube"),
};
export const LINE_ADD_FRIEND_URL = page(settings.lineAddFriendUrl, "", "line-add-friend");
export const REFERRAL_INVITATION_PAGE_URL = page(settings.referralInvitationUrl, "", "home");
export const ZQ_PAGE_URL = page(settings.zqPageUrl, "", "zq");
export const ADVERTISER_TRACKING_URL = page(settings.advertiserTrackingUrl, "", "advertiser");

/**
 * These two skip `page`: they are used just as set, with no local page in their place and no slash
 * cut.
 */
export const VELMORIA_WEB_APP_URL_PROD = settings.webAppUrlProduction;
export const VELMORIA_WEB_APP_URL_STG = settings.webAppUrlStaging;

/**
 * Without a site `page` takes its local branch, so development and test get the local server's
 * "web-app" page.
 */
const developersWebApp = page("", "", "web-app");

export const WEB_APP_URLS_BY_ENV = {
  production: VELMORIA_WEB_APP_URL_PROD,
  staging: VELMORIA_WEB_APP_URL_STG,
  development: developersWebApp,
  test: developersWebApp,
};

/**
 * One address for each site is enough, as `isSameSite` does the comparing. A new site of ours has
 * to be added here, or `isOurPage` won't know its pages.
 */
const ourSites = [HP_URL, HELP_PAGE_URL, ABOUT_FEE_PAGE_URL, VELMORIA_WEB_APP_URL_PROD, VELMORIA_WEB_APP_URL_STG];

/** Any other page may be anybody's. */
export const isOurPage = (address: string) => ourSites.some((site) => isSameSite(site, address));

/**
 * The slash is cut because `storedPicture` puts its own before the name.
 */
const pictureStoreUrl = settings.pictureStoreUrl.replace(/\/+$/, "") || `${localServerUrl}/pictures`;

/** The address of a fixed picture, which the operator can change without a new build. */
export const storedPicture = (name: string) => `${pictureStoreUrl}/${name}`;

export const SPECIAL_SALE_BANNER_URL = storedPicture("special-sale.jpg");
export const WELCOME_CAMPAIGN_BANNER_URL = storedPicture("welcome-campaign.jpg");
