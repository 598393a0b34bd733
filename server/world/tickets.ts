import { DAY } from "./clock";
import type { Member } from "./members/member";
import type { TicketHistoryRow } from "./records";
import { refusal } from "./refusal";
import type { World } from "./world";

function book(world: World, member: Member, row: Omit<TicketHistoryRow, "id" | "createdAt">) {
  member.bonusTicket += row.changeValueOfBonus;
  member.purchaseTicket += row.changeValueOfPurchase;
  member.ticketHistory.unshift({ ...row, id: world.nextId(), createdAt: world.clock.text() });
}

export function grantTickets(world: World, member: Member, count: number, label: string) {
  book(world, member, { type: "BonusTicket", label, changeValueOfBonus: count, changeValueOfPurchase: 0 });
}

export function addBoughtTickets(world: World, member: Member, count: number) {
  book(world, member, {
    type: "PurchaseTicket",
    label: "チケット購入",
    changeValueOfBonus: 0,
    changeValueOfPurchase: count,
    expiredAt: world.clock.text(180 * DAY),
  });
}

/** For a reward that a member can come by a second time, after another screening. */
export function grantTicketsOnce(world: World, member: Member, count: number, label: string) {
  if (!member.ticketHistory.some((row) => row.label === label)) grantTickets(world, member, count, label);
}

/** Takes bonus tickets first, then bought ones; with too few it takes none. `usecase` begins the refusal's code. */
export function chargeTickets(world: World, member: Member, count: number, label: string, usecase: string) {
  if (count === 0) return;
  if (member.bonusTicket + member.purchaseTicket < count) {
    throw refusal(`${usecase}UsecaseError:NotEnoughTickets`, "チケットが足りません");
  }
  const bonus = Math.min(count, member.bonusTicket);
  book(world, member, {
    type: "GetTicketItem",
    label,
    changeValueOfBonus: 0 - bonus,
    changeValueOfPurchase: bonus - count,
  });
}
