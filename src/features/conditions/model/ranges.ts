import { PROFILE_CONSTANTS } from "~/core/settings/constants";

const { MIN_AGE, MIN_HEIGHT, MAX_HEIGHT } = PROFILE_CONSTANTS;
const MAX_AGE = 65;

/** What a criterion reads that narrows nothing. */
export const NOT_SPECIFIED = "気にしない";

export type RangeName = "age" | "height" | "income";
export type Pair = readonly [from: number, to: number];

const everyNumber = (min: number, max: number) => Array.from({ length: max - min + 1 }, (_, step) => min + step);

/** The outermost stops are the values that stand for an open end. */
function rangeOf(values: number[], openTo: number, textOf: (value: number) => string) {
  return { openFrom: 0, openTo, stops: [0, ...values, openTo], textOf };
}

export const conditionRanges = {
  age: rangeOf(everyNumber(MIN_AGE, MAX_AGE), 1000, (years) => `${years}歳`),
  height: rangeOf(everyNumber(MIN_HEIGHT, MAX_HEIGHT), 1000, (cm) => `${cm}cm`),
  // In units of 10,000 yen, of which 1000 is a real amount.
  income: rangeOf([300, 500, 750, 1000, 1200, 1500, 2000, 3000, 4000, 5000, 10000], 999999, (amount) =>
    amount >= 10000 ? `${amount / 10000}億` : `${amount}万`,
  ),
};

/** An end that is no stop between the two open ones counts as open. */
function isNotSpecified(name: RangeName, value: number) {
  return !conditionRanges[name].stops.slice(1, -1).includes(value);
}

/** Where the two ends stand among the range's stops. */
export function positionsOf(name: RangeName, [from, to]: Pair): Pair {
  const { stops } = conditionRanges[name];
  return [
    isNotSpecified(name, from) ? 0 : stops.indexOf(from),
    isNotSpecified(name, to) ? stops.length - 1 : stops.indexOf(to),
  ];
}

/** Nothing for an open end. */
export function endText(name: RangeName, end: number) {
  return isNotSpecified(name, end) ? "" : conditionRanges[name].textOf(end);
}

/** Nothing while both ends are open. */
export function rangeText(name: RangeName, ends: Pair) {
  const [from, to] = ends.map((end) => endText(name, end));
  if (!from && !to) return undefined;
  // Nobody is younger.
  if (name === "age" && !from && ends[1] === MIN_AGE) return to;
  return `${from}〜${to}`;
}
