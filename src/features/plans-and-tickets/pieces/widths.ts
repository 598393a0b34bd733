import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

/** Between the screen's side margins. */
export const contentWidth = viewportWidth - 2 * SCREEN_PADDING_PX;

/** Here the larger texts are set a size smaller. */
export const isNarrowPhone = viewportWidth < 390;
