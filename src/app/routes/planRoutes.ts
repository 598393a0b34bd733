import { withRequireActiveUser } from "./guard";
import { closableToMyPage, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const planRoutes = {
  MyPlan: { getComponent: () => withRequireActiveUser(Placeholder), options: { title: "会員プラン" } },
  PaidPlan: {
    getComponent: () => withRequireActiveUser(Placeholder),
    options: { ...sheet("有料会員"), ...closableToMyPage },
  },
  PaidLadiesPlan: { getComponent: () => withRequireActiveUser(Placeholder), options: sheet("レディースプラン") },
  TrialGoldDetail: {
    getComponent: () => withRequireActiveUser(Placeholder),
    options: sheet("ゴールドプラン3日間無料体験"),
  },
  UpgradePlatinum: { getComponent: () => withRequireActiveUser(Placeholder), options: sheet("有料会員") },

  PaidTicket: {
    getComponent: () => withRequireActiveUser(Placeholder),
    options: { ...sheet("ヴェルモリアチケット"), ...closableToMyPage },
  },
  FreeTicket: { getComponent: () => withRequireActiveUser(Placeholder), options: sheet("無料でチケットを増やす") },
  TicketHistory: { getComponent: () => withRequireActiveUser(Placeholder), options: sheet("ヴェルモリアチケット履歴") },
} satisfies Partial<RouteTable>;
