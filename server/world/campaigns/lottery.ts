// Who has joined a round gets one ticket for each of its days with a new match. Days are Japan's.
import { DAY, HOUR } from "../clock";
import type { Member } from "../members/member";
import { refusal } from "../refusal";
import type { World } from "../world";

const inJapan = (text: string) => Date.parse(`${text}+09:00`);
/**
 * Numbers the days by Japan's midnight: 16:00 UTC on 24 December is 01:00 in Japan and so belongs
 * to the 25th.
 */
const dayOf = (moment: number) => Math.floor((moment + 9 * HOUR) / DAY);

const rounds = [
  { round: 1, start: inJapan("2024-12-12T15:00:00"), end: inJapan("2024-12-26T00:00:00") },
  { round: 2, start: inJapan("2024-12-26T15:00:00"), end: inJapan("2025-01-14T00:00:00") },
] as const;

/**
 * The start belongs to a round and the end does not. Between the two rounds lie 15 hours that
 * belong to neither.
 */
const roundAt = (moment: number) => rounds.find(({ start, end }) => start <= moment && moment < end)?.round;
const hasJoined = (me: Member, round: number | undefined) => !!round && !!me.lotteryRounds?.includes(round);

export function lotteryStatusOf(world: World, me: Member) {
  const now = world.clock.now();
  const round = roundAt(now);
  if (round) return hasJoined(me, round) ? "applied" : "can_apply";
  if (now < rounds[0].start) return "before_start";
  // This also covers the gap between the rounds, and after round 2 it lasts one more day, until 15
  // January begins in Japan.
  if (now < rounds[1].end + DAY) return "waiting_result";
  return me.lotteryRounds?.length ? "can_confirm_result" : "ended_without_application";
}

export function joinLottery(world: World, me: Member) {
  const round = roundAt(world.clock.now());
  if (!round || hasJoined(me, round))
    throw refusal("ApplyVelmoriaJumboUsecaseError:NotAvailable", "参加できませんでした");
  (me.lotteryRounds ??= []).push(round);
}

/** The days that have earned a ticket, in one round or in both. */
export function ticketDaysOf(world: World, me: Member, onlyRound?: number) {
  // The member may stand on either side of a match; one without a first judgement is left out.
  const matchedAt = world.matches.flatMap(({ userId, targetUserId, firstJudgedAt }) =>
    firstJudgedAt && [userId, targetUserId].includes(me.id) ? Date.parse(firstJudgedAt) : [],
  );
  // Without onlyRound every joined round counts. Matches made earlier in the round than the
  // joining count too.
  const earns = (round: number | undefined) => hasJoined(me, round) && round === (onlyRound ?? round);
  // The set keeps each day once, so three matches on one day earn one ticket.
  return new Set(matchedAt.filter((moment) => earns(roundAt(moment))).map(dayOf));
}

export function isTicketUntold(world: World, me: Member) {
  const today = dayOf(world.clock.now());
  const wasTold = !!me.lotteryModalLog && dayOf(Date.parse(me.lotteryModalLog.createdAt)) === today;
  return ticketDaysOf(world, me).has(today) && !wasTold;
}
