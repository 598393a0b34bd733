export const TOP_PICKS_CONSTANTS = {
  /** The cards that a member who may not open top picks sees without a blur. */
  NUMBER_OF_DISPLAY_TOP_PICKS_FOR_UNAVAILABLE: 20,
} as const;
