import { type ReactNode, useEffect, useState } from "react";
import type { CurrentUser } from "~/api/records";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";

/** Holds a form back until the member's record is there: filled from nothing, its save would wipe the profile. */
export function WithOwnRecord({ children }: { children(currentUser: CurrentUser): ReactNode }) {
  const { currentUser } = useCurrentUser();
  return currentUser ? children(currentUser) : <RecordReading />;
}

/** Reads the missing record: the waiting and the failed face of a form. */
export function RecordReading() {
  const { refetchCurrentUser } = useCurrentUser();
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (hasFailed) return;
    refetchCurrentUser().then(
      (member) => setFailed(!member),
      () => setFailed(true),
    );
  }, [hasFailed, refetchCurrentUser]);

  return hasFailed ? <ErrorRetryView onRetry={() => setFailed(false)} /> : <LoadingFullScreen />;
}
