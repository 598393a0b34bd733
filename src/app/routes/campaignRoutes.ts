import { sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const campaignRoutes = {
  NewsList: { getComponent: () => Placeholder, options: { title: "お知らせ" } },
  NewsDetail: { getComponent: () => Placeholder, options: sheet("お知らせ") },

  InAppEventToVLEntry: { getComponent: () => Placeholder, options: sheet("あの人とデート！応募") },
  SomeoneVLEntry: { getComponent: () => Placeholder, options: sheet("あの人とデート！応募") },
  SomeoneVLEventForm: { getComponent: () => Placeholder, options: ({ route }) => sheet(route.params.title) },

  AmbassadorReferral: {
    getComponent: () => Placeholder,
    options: ({ route }) => (route.params?.fromMyPage ? { title: "ご友人推薦" } : sheet("ご友人推薦")),
  },
  AmbassadorReferralTheme: { getComponent: () => Placeholder, options: sheet("推薦テーマ") },
  AmbassadorReferralCommentInput: { getComponent: () => Placeholder, options: sheet("推薦コメントを入力") },

  VelmoriaJumbo: { getComponent: () => Placeholder, options: sheet("ヴェルモリアジャンボ") },
  ApplySticker: { getComponent: () => Placeholder, options: { title: "ヴェルモリアステッカー" } },
  ApplyStickerInput: { getComponent: () => Placeholder, options: { title: "ヴェルモリアステッカー" } },
} satisfies Partial<RouteTable>;
