import type { CurrentUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { forgetUnreadSaves } from "./unreadSaves";

/**
 * For a form that is sent whole: it must not undo what another phone has saved since the last reading.
 * Gives nothing when the record cannot be read; the save then goes by the held one.
 */
export function useReadForSave() {
  const { refetchChangedUser } = useCurrentUser();
  return async (): Promise<CurrentUser | undefined> => {
    const latest = await refetchChangedUser().catch(reportError);
    if (latest) forgetUnreadSaves();
    return latest || undefined;
  };
}
