import { useReactiveVar } from "@apollo/client";
import { useState } from "react";
import { isToday } from "~/core/dates/dates";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { lastRequestIdentifyModalShownAtVar } from "~/member/pickup/pickupStore";
import type { RaisedNotice } from "./model/pickupNotices";

const swipesBeforeJobRequest = 10;

/** The two requests that swiping calls for. They wait, so that a quick next swipe or a match does not lose them. */
export function useRaisedNotices({ isLimitReached, swipeCount }: { isLimitReached: boolean; swipeCount: number }) {
  const { currentUser } = useCurrentUser();
  const [raised, setRaised] = useState<readonly RaisedNotice[]>([]);
  const raise = (notice: RaisedNotice) => setRaised((before) => [...new Set([...before, notice])]);

  const closings = [
    currentUser?.userHistory?.lastPickupAlertClosedAt,
    useReactiveVar(lastRequestIdentifyModalShownAtVar),
  ];
  const [wasLimitReached, setWasLimitReached] = useState(false);
  if (isLimitReached !== wasLimitReached) {
    setWasLimitReached(isLimitReached);
    if (isLimitReached && !closings.some(isToday)) raise("RequestIdentify");
  }

  const jobStatus = currentUser?.jobCertificationStatus;
  const owesJobProof =
    !!currentUser?.userComputed?.isInvitedByAmbassador && jobStatus !== "Screening" && jobStatus !== "Passed";
  const [hasRaisedJobRequest, setRaisedJobRequest] = useState(false);
  if (owesJobProof && swipeCount === swipesBeforeJobRequest && !hasRaisedJobRequest) {
    setRaisedJobRequest(true);
    raise("RequestJobCertification");
  }

  return {
    raised,
    /** For a refused swipe. At the limit it asks again, however often that was closed today. */
    raiseIdentifyRequest() {
      if (isLimitReached) raise("RequestIdentify");
    },
    lower: (notice: RaisedNotice) => setRaised((before) => before.filter((other) => other !== notice)),
  };
}
