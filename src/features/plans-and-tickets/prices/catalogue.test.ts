/*
 * Checks the catalogue's id arithmetic against a separate, compact listing of the price lines. The
 * listing is expanded to one entry per id and compared with what the lookups return. Further cases
 * cover ids outside the list, the families shown in the app, and the plan offered as an upgrade.
 */
import {
  getPlanTypeByProductId,
  getSubscriptionPlanTypeByProductId,
  PAID_PLANS,
  platinumUpgradeOf,
  WEB_GOLD_PLAN_PRODUCT_IDS,
} from "./catalogue";

// The server's 31 price lines in the order of their ids. Small letters are sold on the web.
const lines = "GPGPGPGPGP gp L GP gpp gp gp gp gpp gp gp".replaceAll(" ", "");
const names: Record<string, string> = { G: "Gold", P: "Platinum", L: "Ladies" };
const lengths = ["OneMonth", "ThreeMonths", "SixMonths", "OneYear"];

test("each of the 124 ids has the type of its line and the length of its place in it", () => {
  // The line at index n covers ids 4n + 1 to 4n + 4: L stands at index 12, so 49 to 52 are Ladies.
  const expected = [...lines].flatMap((line) =>
    lengths.map((length) => ({ kind: names[line.toUpperCase()] + length, isWebGold: line === "g" })),
  );
  const actual = Array.from({ length: 124 }, (_, place) => ({
    kind: getSubscriptionPlanTypeByProductId(place + 1),
    isWebGold: WEB_GOLD_PLAN_PRODUCT_IDS.includes(place + 1),
  }));
  expect(actual).toEqual(expected);
});

test.each([0, 125])("the id %i has no subscription type, and counts as Gold", (id) => {
  expect(() => getSubscriptionPlanTypeByProductId(id)).toThrow("Invalid productId");
  expect(getPlanTypeByProductId(id)).toBe("GOLD");
});

test("every family is of the type that it is named after, and shares no id with another", () => {
  const plans = Object.entries(PAID_PLANS).flatMap(([name, family]) =>
    Object.values(family).map(({ PRODUCT_ID }) => ({ name, PRODUCT_ID })),
  );
  // Comparing with an empty list makes a failure name the misplaced plans.
  expect(plans.filter(({ name, PRODUCT_ID }) => !name.startsWith(getPlanTypeByProductId(PRODUCT_ID)))).toEqual([]);
  expect(new Set(plans.map(({ PRODUCT_ID }) => PRODUCT_ID)).size).toBe(plans.length);
});

// Plan 3 is third in its line, so it leads to 5 + 2 = 7. Ladies, unknown and absent plans lead to
// 5.
test.each([
  { held: 3, offered: 7 },
  { held: 20, offered: 8 }, // bought in a sale, upgraded at the regular price
  { held: 60, offered: 8 },
  { held: 52, offered: 5 },
  { held: 128, offered: 5 },
  { held: undefined, offered: 5 },
])("the upgrade from plan $held is plan $offered", ({ held, offered }) => {
  expect(platinumUpgradeOf(held).PRODUCT_ID).toBe(offered);
});
