// What outlives one visit to the pickup, or is shared with other screens.
import { memberVar } from "~/core/signIn/memberVar";

export const shouldRefetchPickupVar = memberVar(false);

/** Has the pickup select the day's set again: at once when it is open, else as it opens. */
export const requestPickupRefetch = () => void shouldRefetchPickupVar(true);

export const lastPickupFetchedAtVar = memberVar<Date | undefined>(undefined);

export const lastRequestIdentifyModalShownAtVar = memberVar<Date | undefined>(undefined);

/** While it is true, the pickup does not open by itself for a set that is not selected yet. */
export const pickupSelectFailedVar = memberVar(false);
