import { device } from "~/core/settings/phone";

export const viewportWidth = device.window.width;
export const viewportHeight = device.window.height;
export const popupWidth = 0.85 * viewportWidth;
export const popupHeight = 0.5 * viewportHeight;
export const imageSize = popupWidth;

/** Here some texts are set a size smaller. */
export const isNarrowPhone = viewportWidth < 390;
/** Here some pictures and gaps are smaller. */
export const isLowPhone = viewportHeight < 700;

export const SCREEN_PADDING_PX = 20;
export const CARD_GAP_PX = 12;
export const CARD_ROW_GAP_PX = 16;
export const NAVIGATION_HEADER_HEIGHT = 44;
export const NEW_NAVIGATION_HEADER_HEIGHT = 56;

/** For a keyboard-avoiding view on a phone without a bottom inset. */
export const KEYBOARD_VERTICAL_OFFSET = 0.128 * viewportHeight;
