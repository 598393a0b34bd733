/*
 * Maps the membership and ticket routes to their screens, each one wrapped in
 * withRequireActiveUser. The wrapping sits inside getComponent, so it runs when the screen is
 * asked for and not when this table is built. Headers start from the shared sheet options, except
 * for MyPlan, which has a plain title.
 */
import { PaidLadiesPlan } from "~/features/plans-and-tickets/choose-plan/PaidLadiesPlan";
import { PaidPlan } from "~/features/plans-and-tickets/choose-plan/PaidPlan";
import { UpgradePlatinum } from "~/features/plans-and-tickets/choose-plan/UpgradePlatinum";
import { FreeTicket } from "~/features/plans-and-tickets/free-tickets/FreeTicket";
import { MyPlan } from "~/features/plans-and-tickets/my-plan/MyPlan";
import { TrialGoldDetail } from "~/features/plans-and-tickets/my-plan/TrialGoldDetail";
import { TicketHistory } from "~/features/plans-and-tickets/ticket-history/TicketHistory";
import { PaidTicket } from "~/features/plans-and-tickets/ticket-shop/PaidTicket";
import { withRequireActiveUser } from "./guard";
import { closableToMyPage, sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

/**
 * The type does not demand the guard: an entry without it compiles just as well, so a new route
 * has to be wrapped by hand.
 */
export const planRoutes = {
  MyPlan: { getComponent: () => withRequireActiveUser(MyPlan), options: { title: "会員プラン" } },
  PaidPlan: {
    // closableToMyPage follows sheet so that its settings win wherever both set the same key.
    // PaidTicket depends on the same order.
    getComponent: () => withRequireActiveUser(PaidPlan),
    options: { ...sheet("有料会員"), ...closableToMyPage },
  },
  PaidLadiesPlan: { getComponent: () => withRequireActiveUser(PaidLadiesPlan), options: sheet("レディースプラン") },
  TrialGoldDetail: {
    getComponent: () => withRequireActiveUser(TrialGoldDetail),
    options: sheet("ゴールドプラン3日間無料体験"),
  },
  UpgradePlatinum: { getComponent: () => withRequireActiveUser(UpgradePlatinum), options: sheet("有料会員") },

  PaidTicket: {
    getComponent: () => withRequireActiveUser(PaidTicket),
    options: { ...sheet("ヴェルモリアチケット"), ...closableToMyPage },
  },
  FreeTicket: { getComponent: () => withRequireActiveUser(FreeTicket), options: sheet("無料でチケットを増やす") },
  TicketHistory: {
    getComponent: () => withRequireActiveUser(TicketHistory),
    options: sheet("ヴェルモリアチケット履歴"),
  },
} satisfies Partial<RouteTable>;
