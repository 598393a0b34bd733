import type { AnyUser } from "~/api/records";

/** `canHide` is the viewer's feature flag. Without it a celebrity's badge is shown whatever they chose. */
export const getIsCelebrityBadgeVisible = (user: Partial<Pick<AnyUser, "userSetting">>, canHide: boolean) =>
  !canHide || (user.userSetting?.isCelebrityBadgeVisible ?? true);
