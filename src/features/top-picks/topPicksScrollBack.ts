// The position of the top pick to which a list returns after the viewer. The viewer sets one, its list empties it.
import { memberVar } from "~/core/signIn/memberVar";

export const topPicksGridScrollBackVar = memberVar<number | undefined>(undefined);

/** For the row under the finished pickup. */
export const topPicksRowScrollBackVar = memberVar<number | undefined>(undefined);
