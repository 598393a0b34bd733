/*
 * Checks how chargeTickets splits a price between two kinds of tickets: the bonus tickets go
 * first, and bought ones cover only the rest. Each call of the helper makes a new world with one
 * member, so no balance or history carries over between cases.
 */
import { addMember } from "./members/newMember";
import { chargeTickets } from "./tickets";
import { createEmptyWorld } from "./world";

function memberWith(bonusTicket: number, purchaseTicket: number) {
  const world = createEmptyWorld();
  const member = addMember(world, { bonusTicket, purchaseTicket });
  return { member, charge: (count: number) => chargeTickets(world, member, count, "いいね", "SwipeLike") };
}

// A price of 7 uses both kinds but is written as a single row, -4 and -3, and a price of 0 writes
// no row.
test.each([
  {
    price: 3,
    left: { bonusTicket: 1, purchaseTicket: 3 },
    rows: [{ changeValueOfBonus: -3, changeValueOfPurchase: 0 }],
  },
  {
    price: 7,
    left: { bonusTicket: 0, purchaseTicket: 0 },
    rows: [{ changeValueOfBonus: -4, changeValueOfPurchase: -3 }],
  },
  { price: 0, left: { bonusTicket: 4, purchaseTicket: 3 }, rows: [] },
])("$price of 4 bonus and 3 bought tickets leaves $left", ({ price, left, rows }) => {
  const { member, charge } = memberWith(4, 3);
  charge(price);
  expect(member).toMatchObject({ ...left, ticketHistory: rows });
});

test("with one ticket too few, none is taken", () => {
  const { member, charge } = memberWith(4, 3);
  expect(() => charge(8)).toThrow("チケットが足りません");
  // A price of 8 against 7 tickets must fail before anything changes: both balances and the
  // history stay as they were.
  expect(member).toMatchObject({ bonusTicket: 4, purchaseTicket: 3, ticketHistory: [] });
});
