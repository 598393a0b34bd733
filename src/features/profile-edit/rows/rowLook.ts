import type { IconName } from "~/ui/icons/iconNames";

export const ROW_FONT_SIZE = 16;

/** What a picker row comes to with its line. The other kinds of row are brought to the same. */
export const ROW_HEIGHT = 57;

export const rowLook = (label: string, icon: IconName) => ({
  innerLabel: label,
  innerIcon: icon,
  fontSize: ROW_FONT_SIZE,
});

/** The field's frame adds 8 above and below, and the line. */
export const textRowLook = (label: string, icon: IconName) => ({ ...rowLook(label, icon), h: ROW_HEIGHT - 17 });
