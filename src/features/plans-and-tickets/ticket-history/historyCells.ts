/*
 * Turns a history record into the texts of its table row, in the order of the table's columns.
 */
import type { TicketHistoryQuery } from "~/api/generated";
import { DateUtils } from "~/core/dates/dates";

type HistoryRecord = TicketHistoryQuery["ticketHistories"]["histories"][number];

function dayOf(moment: string | null | undefined) {
  // An unreadable text such as "soon" parses to a date whose time is NaN, so it is caught here and
  // gives "-", as null does.
  const isDate = !!moment && !Number.isNaN(DateUtils.parseISO(moment).getTime());
  return isDate ? DateUtils.format(moment, "yyyy/MM/dd") : "-";
}

/** Tickets that were spent have no expiry to speak of. */
const formatExpiredAt = (type: HistoryRecord["type"], expiredAt: HistoryRecord["expiredAt"]) =>
  type === "GetTicketItem" ? "" : dayOf(expiredAt);

export const historyCells = (row: HistoryRecord) => [
  dayOf(row.createdAt),
  row.label,
  String(row.changeValueOfPurchase),
  String(row.changeValueOfBonus),
  formatExpiredAt(row.type, row.expiredAt),
];
