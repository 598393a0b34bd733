// What the grid shares with the screens that it opens.
import type { CurrentUser } from "~/api/records";
import { DateUtils } from "~/core/dates/dates";
import { memberVar } from "~/core/signIn/memberVar";
import { isSameCondition } from "~/features/conditions/model/condition";
import { type Client, heldMember } from "~/member/current/serverReads";

/** The loaded pages lie in the cache under this input. */
export const firstPageInput = { cursor: null };

/** The id of the member to whom the grid returns after the viewer. A position would shift when somebody is blocked. */
export const searchScrollBackVar = memberVar<number | undefined>(undefined);

/** Holds the condition and the order, which the server applies by itself. */
type Preference = CurrentUser["userSettingPreference"];

type Results = { fetchedAt: Date; preference: Preference | "in doubt" };

/** When the loaded pages came, and what they were asked for with. */
export const resultsVar = memberVar<Results | undefined>(undefined);

export const noteResults = (preference: Results["preference"]) =>
  void resultsVar({ fetchedAt: DateUtils.now(), preference });

export function areResultsHourOld() {
  const fetchedAt = resultsVar()?.fetchedAt;
  return !!fetchedAt && DateUtils.differenceInHours(DateUtils.now(), fetchedAt) >= 1;
}

/** Reads the first page anew. `read` tells whether it has come. */
export async function readResults(client: Client, read: () => Promise<boolean>) {
  const preference = heldMember(client)?.userSettingPreference;
  const hasCome = await read();
  if (hasCome) noteResults(preference);
  return hasCome;
}

/** Whether the server searches with something else by now: its next page would not continue these. */
export function areOutdated(results: Results | undefined, saved: Preference) {
  if (!results) return false;
  const { preference: asked } = results;
  return (
    asked === "in doubt" ||
    (asked?.sortCondition ?? "Recommend") !== (saved?.sortCondition ?? "Recommend") ||
    !isSameCondition(asked?.searchCondition, saved?.searchCondition)
  );
}
