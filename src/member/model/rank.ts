import { VelmoriaRankEnum } from "~/api/generated";

const { Star1, Star2, Star3, Star4, Star5 } = VelmoriaRankEnum;

export const ACTIVE_VELMORIA_RANKS: readonly VelmoriaRankEnum[] = [Star1, Star2, Star3, Star4, Star5];
export const TOP_VELMORIA_RANKS: readonly VelmoriaRankEnum[] = [Star4, Star5];

const rankNumbers: Record<VelmoriaRankEnum, number> = {
  None: 0,
  Ashikiri: 0,
  Star1: 1,
  Star2: 2,
  Star3: 3,
  Star4: 4,
  Star5: 5,
};

export const isVelmoriaRankEnumValue = (value: string): value is VelmoriaRankEnum => Object.hasOwn(rankNumbers, value);

/** The number of stars; nothing for a rank that is newer than this app. */
export const getVelmoriaRankNumber = (rank: string) => (isVelmoriaRankEnumValue(rank) ? rankNumbers[rank] : undefined);

export const compareVelmoriaRankEnum = (a: VelmoriaRankEnum, b: VelmoriaRankEnum) => rankNumbers[a] - rankNumbers[b];

export const isActiveVelmoriaRank = (rank: VelmoriaRankEnum) => ACTIVE_VELMORIA_RANKS.includes(rank);

export const isTopVelmoria = (rank: VelmoriaRankEnum) => TOP_VELMORIA_RANKS.includes(rank);

/** Whoever had no stars before has not risen, wherever they start. */
export function isRankUpToTopVelmoria(before: VelmoriaRankEnum, after: VelmoriaRankEnum) {
  return isActiveVelmoriaRank(before) && !isTopVelmoria(before) && isTopVelmoria(after);
}
