/*
 * Checks which matches and headers `matchingItemsOf` returns, and in what order.
 */
import type { MatchWithOpponentUser } from "~/api/records";
import { matchingItemsOf } from "./matchingItems";

// Each index becomes an id, so in the first case the null status at index 2 lands in neither
// section.
test.each([
  [["OverTimeLimit", "Unlimited", null, "WithinTimeLimit"], true, ["live", 1, 3, "released", 0]],
  [["WithinTimeLimit"], true, ["live", 0]],
  [["WithinTimeLimit"], false, ["live", 0, "released"]],
])("matches %j (further pages: %s) stand as %j", (states, hasNextPage, ids) => {
  const matches = states.map((timeLimitStatus, id) => ({ id, timeLimitStatus }) as MatchWithOpponentUser);
  expect(matchingItemsOf(matches, hasNextPage).map(({ id }) => id)).toEqual(ids);
});
