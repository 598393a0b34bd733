import { useEffect } from "react";
import { setCelebritySignUpPending } from "~/core/store/deviceStore";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

/** A celebrity's sign-up ends with the application, also when this phone learns of it only from the record. */
export function useCelebritySignUpEnd() {
  const hasApplied = !!useCurrentUser().currentUser?.celebrityCertificationStatus;
  useEffect(() => {
    if (hasApplied) void setCelebritySignUpPending(false);
  }, [hasApplied]);
}
