/*
 * Maps the routes for news, campaigns, referrals and stickers to their components and headers.
 * RootNavigation spreads entries of this shape onto Stack.Screen, so a component is looked up
 * through getComponent when the navigator needs it, and the options are laid over stackDefaults.
 * An entry with just a title keeps the push and the back arrow; one made with sheet slides up and
 * gets a close button.
 */
import { InAppEventToVLEntry } from "~/features/campaigns/celebrity-date/InAppEventToVLEntry";
import { SomeoneVLEntryScreen } from "~/features/campaigns/celebrity-date/SomeoneVLEntryScreen";
import { SomeoneVLEventFormScreen } from "~/features/campaigns/celebrity-date/SomeoneVLEventFormScreen";
import { VelmoriaJumboScreen } from "~/features/campaigns/lottery/VelmoriaJumboScreen";
import { AmbassadorReferralScreen } from "~/features/campaigns/referral/AmbassadorReferralScreen";
import { AmbassadorReferralCommentInputScreen } from "~/features/campaigns/referral/comments/AmbassadorReferralCommentInputScreen";
import { AmbassadorReferralThemeScreen } from "~/features/campaigns/referral/comments/AmbassadorReferralThemeScreen";
import { ApplyStickerInputScreen } from "~/features/campaigns/sticker/ApplyStickerInputScreen";
import { ApplyStickerScreen } from "~/features/campaigns/sticker/ApplyStickerScreen";
import { NewsDetailScreen } from "~/features/news/inbox/NewsDetailScreen";
import { NewsListScreen } from "~/features/news/inbox/NewsListScreen";
import { sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

/**
 * The satisfies at the end checks the entries but keeps their exact keys, so a misspelt route name
 * fails to compile.
 */
export const campaignRoutes = {
  NewsList: { getComponent: () => NewsListScreen, options: { title: "お知らせ" } },
  NewsDetail: { getComponent: () => NewsDetailScreen, options: sheet("お知らせ") },

  InAppEventToVLEntry: { getComponent: () => InAppEventToVLEntry, options: sheet("あの人とデート！応募") },
  SomeoneVLEntry: { getComponent: () => SomeoneVLEntryScreen, options: sheet("あの人とデート！応募") },
  SomeoneVLEventForm: {
    getComponent: () => SomeoneVLEventFormScreen,
    // The title is read from the params without a check, so whoever opens this route must pass
    // them.
    options: ({ route }) => sheet(route.params.title),
  },

  AmbassadorReferral: {
    getComponent: () => AmbassadorReferralScreen,
    // The link table opens this route without params, which gives the sheet; with fromMyPage set
    // it is pushed and keeps the back arrow.
    options: ({ route }) => (route.params?.fromMyPage ? { title: "ご友人推薦" } : sheet("ご友人推薦")),
  },
  AmbassadorReferralTheme: { getComponent: () => AmbassadorReferralThemeScreen, options: sheet("推薦テーマ") },
  AmbassadorReferralCommentInput: {
    getComponent: () => AmbassadorReferralCommentInputScreen,
    options: sheet("推薦コメントを入力"),
  },

  VelmoriaJumbo: { getComponent: () => VelmoriaJumboScreen, options: sheet("ヴェルモリアジャンボ") },
  ApplySticker: { getComponent: () => ApplyStickerScreen, options: { title: "ヴェルモリアステッカー" } },
  ApplyStickerInput: { getComponent: () => ApplyStickerInputScreen, options: { title: "ヴェルモリアステッカー" } },
} satisfies Partial<RouteTable>;
