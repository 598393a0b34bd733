import { CARD_GAP_PX, SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

/** Two of them fill a row. */
export const cardWidth = (viewportWidth - CARD_GAP_PX) / 2 - SCREEN_PADDING_PX;
export const listCardHeight = cardWidth * 1.35;
export const actionCardHeight = cardWidth * 1.55;
