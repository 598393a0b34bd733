/*
 * Checks the texts of a history row, above all the last one, which depends on the record's type
 * and on whether its expiry can be read.
 */
import { historyCells } from "./historyCells";

/**
 * Months count from zero, so 5 is June.
 */
const noon = new Date(2026, 5, 1, 12).toISOString();

test.each([
  { type: "PurchaseTicket", expiredAt: noon, cell: "2026/06/01" },
  { type: "GetTicketItem", expiredAt: noon, cell: "" },
  { type: "BonusTicket", expiredAt: null, cell: "-" },
  { type: "BonusTicket", expiredAt: "soon", cell: "-" },
] as const)("a $type that expires $expiredAt ends in '$cell'", ({ type, expiredAt, cell }) => {
  const row = {
    id: 1,
    type,
    label: "項目",
    changeValueOfPurchase: -3,
    changeValueOfBonus: 0,
    expiredAt,
    createdAt: noon,
  };
  expect(historyCells(row)).toEqual(["2026/06/01", "項目", "-3", "0", cell]);
});
