// What the grid shares with the screens that it opens.
import { DateUtils } from "~/core/dates/dates";
import { memberVar } from "~/core/signIn/memberVar";

/** The loaded pages lie in the cache under this input. */
export const firstPageInput = { cursor: null };

/** The id of the member to whom the grid returns after the viewer. A position would shift when somebody is blocked. */
export const searchScrollBackVar = memberVar<number | undefined>(undefined);

const lastFetchedAtVar = memberVar<Date | undefined>(undefined);

export const noteResultsFetched = () => void lastFetchedAtVar(DateUtils.now());

/** The held results may be those of another condition or order: the grid reads them again at its next focus. */
export const noteResultsOutdated = () => void lastFetchedAtVar(new Date(0));

export function areResultsStale() {
  const fetchedAt = lastFetchedAtVar();
  return !!fetchedAt && DateUtils.differenceInHours(DateUtils.now(), fetchedAt) >= 1;
}
