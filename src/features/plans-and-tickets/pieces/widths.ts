import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

/** Between the screen's side margins. */
export const contentWidth = viewportWidth - 2 * SCREEN_PADDING_PX;

/** Of the block at the left end of a plan's or a pack's card. */
export const LEAD_BLOCK_WIDTH = 96;
