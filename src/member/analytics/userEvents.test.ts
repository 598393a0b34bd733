/*
 * Guards the event list and the tables keyed by it: how many distinct entries each has, that every
 * event has an analytics name or a production token, and that tokens have the expected shape.
 */
import { FirebaseEventName } from "./analyticsNames";
import { AdjustEventToken, StgAdjustEventToken } from "./attribution/attributionTokens";
import { userEvents } from "./userEvents";

const filled = (table: Record<string, string>) => Object.values(table).filter(Boolean);
const distinct = (texts: string[]) => new Set(texts).size;

test("every event goes somewhere, under a name or token of its own", () => {
  const names = filled(FirebaseEventName);
  const production = filled(AdjustEventToken);
  const staging = filled(StgAdjustEventToken);

  expect([userEvents, names, production, staging].map(distinct)).toEqual([139, 99, 82, 74]);
  // Holds only if no token occurs twice, within an environment or across both: 82 + 74 must give
  // 156 distinct ones.
  expect(distinct([...production, ...staging])).toBe(production.length + staging.length);
  expect(userEvents.filter((key) => !FirebaseEventName[key] && !AdjustEventToken[key])).toEqual([]);
  expect([...production, ...staging].filter((token) => !/^[a-z\d]{6}$/.test(token))).toEqual([]);
  expect(names.filter((name) => name.length > 40)).toEqual(["on_message_like_from_rhl_from_search_user"]);
});

// Samples keys whose names a plain split at capitals would not give, such as `CTA` or the
// shortened `withdrawal_wl`.
test.each([
  ["PassedScreeningByIncomeGte500Man", "passed_screening_by_income_gte_500_man"],
  ["ApplyForScreeningBy25_40yMan", "apply_for_screening_by_25_40y_man"],
  ["OnPressListPromotionsCTA", "on_press_list_promotions_cta"],
  ["OnPressZQBanner", "on_press_zq_banner"],
  ["WithdrawalWithLover_Enter", "withdrawal_wl_enter"],
] as const)("%s is known to analytics as %s", (key, name) => {
  expect(FirebaseEventName[key]).toBe(name);
});
