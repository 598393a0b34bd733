export const PICKUP_CONSTANTS = {
  /** A day's likes of a man who has not proved his identity. 0 switches the limit off. */
  LIKE_LIMIT_COUNT_BEFORE_IDENTIFICATION: 3,
  /** The members that one paid extension adds. */
  NUMBER_OF_CONTINUOUS_PICKUP: 5,
} as const;

/** What the member reads wherever the feature is named. */
export const STANDARDIZED_TERMS = {
  PICKUP: "ピックアップ",
  TOP_PICKS: "トップピックス",
  ADDITIONAL_PICKUP: "追加ピックアップ",
  CONTINUOUS_PICKUP: "連続ピックアップ",
} as const;

/** The screens from which a swipe or a like can come, as the server and the unread counters know them. */
export const SWIPE_FROM_SCREEN_NAME = {
  pickup: "Pickup",
  searchUser: "SearchUser",
  topPicks: "TopPicks",
  approach: "Approach",
} as const;

export type SwipeFromScreenName = (typeof SWIPE_FROM_SCREEN_NAME)[keyof typeof SWIPE_FROM_SCREEN_NAME];
