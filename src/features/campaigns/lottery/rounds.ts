// In the phone's own time zone; both ends count as inside.
const rounds = [
  { round: 1, start: "2024-12-12T15:00:00", end: "2024-12-25T23:59:59" },
  { round: 2, start: "2024-12-26T15:00:00", end: "2025-01-13T23:59:59" },
];

/** `nowRound` is 0 outside the rounds. */
export function lotteryAt(moment: Date) {
  const current = rounds.find(({ start, end }) => new Date(start) <= moment && moment <= new Date(end));
  return { nowRound: current?.round ?? 0, isOver: rounds.every(({ end }) => moment > new Date(end)) };
}
