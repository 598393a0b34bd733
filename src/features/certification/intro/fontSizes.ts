import { isNarrowPhone } from "~/ui/theme/sizes";

// Many of these sentences are just one letter too long for a line of a narrow phone.
export const HEADING_FONT_SIZE = isNarrowPhone ? 15 : 16;
export const NOTE_FONT_SIZE = isNarrowPhone ? 13 : 14;
