import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import type { UserStatus } from "~/api/generated";
import { navigateWithReset } from "~/core/navigation/go";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import { followStatus } from "~/member/status/followStatus";

const REREAD_MS = 10_000;
const MOVE_ON_MS = 300;

const views: Partial<Record<UserStatus, "underReview" | "refused" | "passed">> = {
  Screening: "underReview",
  Rescreening: "underReview",
  Failed: "refused",
  Passed: "passed",
};

export function useScreeningScreen() {
  const status = useCurrentUser().currentUser?.status;
  const view = status && views[status];

  // A first screening takes days, so it is not watched. Without a view the record is missing or out of date.
  const hasReadOnArrival = useStatusReads({ keepReading: status === "Rescreening" || !view });
  // Until then the record may still hold the status from before a re-screening.
  useMoveOn(hasReadOnArrival ? status : undefined);

  return { view };
}

/** Answers whether the first read has ended. A read that fails leaves the screen as it is. */
function useStatusReads({ keepReading }: { keepReading: boolean }) {
  const { refetchCurrentUser, refetchOffers } = useCompositedCurrentUser();
  const isFocused = useIsFocused();
  const [hasReadOnArrival, setHasReadOnArrival] = useState(false);

  const read = useEffectEvent(async () => {
    refetchOffers().catch(() => {});
    await refetchCurrentUser().catch(() => {});
  });

  useEffect(() => {
    void read().then(() => setHasReadOnArrival(true));
  }, []);

  useEffect(() => {
    if (!keepReading || !isFocused) return;
    const timer = setInterval(() => read(), REREAD_MS);
    return () => clearInterval(timer);
  }, [keepReading, isFocused]);

  return hasReadOnArrival;
}

const belongsHere = (status: UserStatus) => getDestinationScreenNameByUserStatus(status) === "Screening";

function useMoveOn(status: UserStatus | undefined) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!status || !isFocused) return;
    const timer = setTimeout(() => {
      if (status === "Passed") navigateWithReset(navigation, "Passed");
      else if (!belongsHere(status)) followStatus(status, navigation);
    }, MOVE_ON_MS);
    return () => clearTimeout(timer);
  }, [status, isFocused, navigation]);
}
