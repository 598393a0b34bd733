/*
 * Reads the mail switches; a missing member or setting counts as on.
 */
import type { CurrentUser } from "~/api/records";

export const emailSwitchesOf = (member: CurrentUser | undefined) => ({
  isEmailEnable: member?.userSetting?.isEmailEnable ?? true,
  isAdvertisingEmailEnable: member?.userSetting?.isAdvertisingEmailEnable ?? true,
});
