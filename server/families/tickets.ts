/*
 * Shows a member's tickets and sends the mails that lead to purchases on the web. The three mail
 * operations differ in subject and item, and all go through mail, which records what the member
 * may buy beside the message it sends.
 */
import type * as Op from "~/api/generated";
import { workedOut } from "../world/members/views";
import { pageOf } from "../world/paging";
import { webPlanNamed, webTicketPack, webUpgradeFor } from "../world/purchases";
import type { PurchaseItem } from "../world/records";
import { refusal } from "../world/refusal";
import type { MemberVisit } from "../world/world";
import { type Family, noted } from "./family";

function mail({ world, me }: MemberVisit, subject: string, item: PurchaseItem | undefined, plan?: string | null) {
  // Comes first, so that without an address neither a mail nor a purchase link is made.
  if (!me.email) throw refusal("EmailUsecaseError:NotRegistered", "メールアドレスが登録されていません");
  world.sendMail({ userId: me.id, to: me.email, subject, plan });
  // When no item was found the mail still goes out and the answer is true, but no link is
  // recorded.
  if (item) world.purchaseLinks.push({ userId: me.id, item });
  return true;
}

export const tickets: Family = {
  forMembers: {
    currentTicket: (_, { world, me }) => ({
      purchaseTicket: me.purchaseTicket,
      bonusTicket: me.bonusTicket,
      totalTicket: workedOut(world, me).totalTicket,
    }),
    ticketHistories({ input: { page } }: Op.TicketHistoryQueryVariables, { me }) {
      // Renames the page's items to the field that the operation answers with.
      const { items, pageInfo } = pageOf(me.ticketHistory, page);
      return { histories: items, pageInfo };
    },

    sendAppSubscriptionToWebEmail: ({ plan }: Op.SendAppSubscriptionToWebEmailMutationVariables, visit) =>
      mail(visit, "有料プラン購入のご案内", webPlanNamed(plan), plan),
    sendAppSubscriptionUpgradeToWebEmail: (_, visit) => mail(visit, "アップグレードのご案内", webUpgradeFor(visit.me)),
    sendTicketPurchaseToWebEmail: (_, visit) => mail(visit, "チケット購入のご案内", webTicketPack),

    checkHasValidWebPaymentCard: (_, { me }) => !!me.activeWebSubscription,
    // Ranks never change here, so nobody is rewarded for one.
    latestRankRewardTicket: () => null,
    updateLastRankRewardCheckedAt: noted,
  },
};
