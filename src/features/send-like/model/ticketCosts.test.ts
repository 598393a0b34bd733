/*
 * Pins the ticket prices for the ways a like can be discounted, with the same flags fed to all
 * three price functions.
 */
import { getCarriedLikeTicketCount, getHigherLikeTicketCount, getMessageLikeTicketCount } from "./ticketCosts";

// The prices: plain like, super like, a man's message like, a woman's.
test.each([
  { liked: false, top: false, oneTicket: false, prices: [3, 6, 9, 3] },
  { liked: false, top: true, oneTicket: false, prices: [5, 8, 11, 5] },
  { liked: false, top: true, oneTicket: true, prices: [1, 4, 7, 1] },
  { liked: true, top: true, oneTicket: true, prices: [0, 3, 6, 0] },
])("liked: $liked, top: $top, one ticket: $oneTicket", ({ liked, top, oneTicket, prices }) => {
  const opts = { isWomanToManSearchNormalLike: oneTicket };
  const message = (isMan: boolean) =>
    getMessageLikeTicketCount({ isApproachedFromLoginUser: liked, isTopVelmoria: top, isMan, opts });
  // Third row: the one-ticket price wins over the top price, so 1, then 1 + 3, 1 + 6 and 1. In the
  // last row an earlier like wins over both.
  expect([
    getCarriedLikeTicketCount(liked, top, opts),
    getHigherLikeTicketCount("SuperLike", liked, top, opts),
    message(true),
    message(false),
  ]).toEqual(prices);
});
