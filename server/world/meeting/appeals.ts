// An appeal shows a man above the search of every woman for an hour.
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { HOUR } from "../clock";
import type { Member } from "../members/member";
import { workedOut } from "../members/views";
import type { Appeal } from "../records";
import { refusal } from "../refusal";
import { chargeTickets } from "../tickets";
import type { World } from "../world";

/**
 * An appeal that ends at this very moment no longer runs. Ended ones stay in world.appeals,
 * because hasUsed looks for them there.
 */
export const runningAppeals = ({ appeals, clock }: World) => appeals.filter(({ endedAt }) => endedAt > clock.now());

export const runningAppealOf = (world: World, memberId: number) =>
  runningAppeals(world).find(({ userId }) => userId === memberId);

function startOfMonthInJapan(world: World) {
  // Moved ahead by nine hours, the UTC getters read Japan's calendar; the next line moves the
  // result back. At 16:00 UTC on 30 April it is already 1 May in Japan, so the month began at
  // 15:00 UTC that day.
  const there = new Date(world.clock.now() + 9 * HOUR);
  return Date.UTC(there.getUTCFullYear(), there.getUTCMonth()) - 9 * HOUR;
}

/**
 * Taking the hour off `endedAt` gives the start, so an appeal that runs over the end of a month
 * counts for the month it began in. With `since` at 0, any earlier use counts.
 */
const hasUsed = (world: World, me: Member, kind: Appeal["kind"], since = 0) =>
  world.appeals.some((appeal) => appeal.userId === me.id && appeal.kind === kind && appeal.endedAt - HOUR >= since);

export const hasMonthlyAppeal = (world: World, me: Member, since = startOfMonthInJapan(world)) =>
  workedOut(world, me).isPlatinumMember && !hasUsed(world, me, "monthly", since);

/**
 * No start is passed to hasUsed, so this one is available once for good and not again each month.
 */
export const hasFirstPlanAppeal = (world: World, me: Member) =>
  me.gender === "Man" && workedOut(world, me).hasSubscribed && !hasUsed(world, me, "firstPlan");

export function startAppeal(world: World, me: Member, kind: "paid" | "monthly" | "firstPlan") {
  if (runningAppealOf(world, me.id)) throw refusal("ExecuteAppealUsecaseError:AlreadyRunning", "現在アピール中です");
  // The charge comes before the appeal is stored, so if it throws, no appeal begins. The free
  // kinds cost nothing but have to pass their own check.
  if (kind === "paid") chargeTickets(world, me, costs.APPEAL, "アピール", "ExecuteAppeal");
  else if (!(kind === "monthly" ? hasMonthlyAppeal : hasFirstPlanAppeal)(world, me)) {
    throw refusal("ExecuteAppealUsecaseError:NoFreeAppeal", "無料で使えるアピールがありません");
  }
  const appeal: Appeal = { id: world.nextId(), userId: me.id, kind, endedAt: world.clock.now() + HOUR };
  world.appeals.push(appeal);
  return appeal;
}
