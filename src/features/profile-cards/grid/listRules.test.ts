/*
 * Pins down the two pure rules of the card list: unique keys for mixed items, and computed
 * offsets.
 */
import { cardKeyOf, placeOf } from "./listRules";

test("members, promotions and advertisements with one number get keys of their own", () => {
  const items = [
    { __typename: "User", id: 3 },
    { __typename: "ListPromotion", id: 3, position: 4 },
    { __typename: "ListPromotion", id: 3, position: 12 },
    { __typename: "Advertisement", id: 9, slotId: 3 },
  ];
  expect(items.map(cardKeyOf)).toEqual(["3", "promo_3_4", "promo_3_12", "ad_3"]);
});

// Two steps of 169 + 16 give 370, and two of 222 + 16 give 476. The last case shows that
// `itemLength` without `horizontal` is ignored: 100 + 476 = 576.
test.each([
  { measures: { horizontal: true, itemLength: 169, itemSpacing: 16 }, start: 0, offset: 370 },
  { measures: { horizontal: true }, start: 0, offset: 476 },
  { measures: { itemLength: 169 }, start: 100, offset: 576 },
])("with $measures the third item starts at $offset", ({ measures, start, offset }) => {
  expect(placeOf(2, { cardHeight: 222, ...measures }, start).offset).toBe(offset);
});
