import { sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const campaignRoutes = {
  NewsList: { component: Placeholder, options: { title: "お知らせ" } },
  NewsDetail: { component: Placeholder, options: sheet("お知らせ") },

  InAppEventToVLEntry: { component: Placeholder, options: sheet("あの人とデート！応募") },
  SomeoneVLEntry: { component: Placeholder, options: sheet("あの人とデート！応募") },
  SomeoneVLEventForm: { component: Placeholder, options: ({ route }) => sheet(route.params.title) },

  AmbassadorReferral: {
    component: Placeholder,
    options: ({ route }) => (route.params?.fromMyPage ? { title: "ご友人推薦" } : sheet("ご友人推薦")),
  },
  AmbassadorReferralTheme: { component: Placeholder, options: sheet("推薦テーマ") },
  AmbassadorReferralCommentInput: { component: Placeholder, options: sheet("推薦コメントを入力") },

  VelmoriaJumbo: { component: Placeholder, options: sheet("ヴェルモリアジャンボ") },
  ApplySticker: { component: Placeholder, options: { title: "ヴェルモリアステッカー" } },
  ApplyStickerInput: { component: Placeholder, options: { title: "ヴェルモリアステッカー" } },
} satisfies Partial<RouteTable>;
