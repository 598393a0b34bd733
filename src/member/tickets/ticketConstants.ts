// What the app shows and checks before it asks. The server does the charging.

export const TICKET_VALUE_YEN = 190;

export const NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM = {
  LIKE_TO_NORMAL_USER: 3,
  LIKE_TO_TOP_VELMORIA_USER: 5,
  LIKE_FROM_SEARCH_WOMAN_TO_MAN: 1,
  LIKE_FROM_PICKUP: 0,
  LIKE_WHEN_APPROACHED_FROM_LOGIN_USER: 0,

  /** On top of the like that it carries. */
  SUPER_LIKE: 3,
  /** On top of the like, and for men only. */
  MESSAGE_LIKE: 6,
  HYPER_LIKE: 50,
  ULTRA_LIKE: 200,

  UNDO_SKIP: 1,
  RE_MATCH: 3,
  CONTINUOUS_PICKUP: 6,
  APPEAL: 16,

  // No price rule reads these at present.
  INCREASE_NORMAL_PICKUP: 10,
  INCREASE_SPECIAL_PICKUP: 30,
  TOP_PICKS_LIKE: 6,
  LIKE_TO_RANK1: 1,
  LIKE_TO_RANK2: 2,
  LIKE_TO_RANK3: 3,
  LIKE_TO_RANK4: 4,
  LIKE_TO_RANK5: 5,
} as const;

export const NUMBER_OF_TICKET_GRANTED = { GOLD_PLAN_MONTHLY: 30, PLATINUM_PLAN_MONTHLY: 50 } as const;

export const TICKET_CONSTANTS = {
  TICKET_VALUE_YEN,
  NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM,
  NUMBER_OF_TICKET_GRANTED,
} as const;
