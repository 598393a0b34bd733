import { withRequireActiveUser } from "./guard";
import { closableToMyPage, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const planRoutes = {
  MyPlan: { component: withRequireActiveUser(Placeholder), options: { title: "会員プラン" } },
  PaidPlan: { component: withRequireActiveUser(Placeholder), options: { ...sheet("有料会員"), ...closableToMyPage } },
  PaidLadiesPlan: { component: withRequireActiveUser(Placeholder), options: sheet("レディースプラン") },
  TrialGoldDetail: { component: withRequireActiveUser(Placeholder), options: sheet("ゴールドプラン3日間無料体験") },
  UpgradePlatinum: { component: withRequireActiveUser(Placeholder), options: sheet("有料会員") },

  PaidTicket: {
    component: withRequireActiveUser(Placeholder),
    options: { ...sheet("ヴェルモリアチケット"), ...closableToMyPage },
  },
  FreeTicket: { component: withRequireActiveUser(Placeholder), options: sheet("無料でチケットを増やす") },
  TicketHistory: { component: withRequireActiveUser(Placeholder), options: sheet("ヴェルモリアチケット履歴") },
} satisfies Partial<RouteTable>;
