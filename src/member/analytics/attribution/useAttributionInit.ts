/*
 * Starts the attribution service and ends its first session's delay as soon as the member is
 * introduced or the wait runs out. The state is kept in module variables, so a new mount neither
 * starts the service again nor reopens the delay. `useSaveAttributionDeviceId` watches
 * `hasEndedFirstSessionDelayVar` to know when to ask for the id.
 */
import { makeVar } from "@apollo/client";
import { useEffect, useRef } from "react";
import { getEnvConfig, isDevelopmentAppEnv } from "~/core/settings/environment";
import { attribution } from "~/platform/measuring/attribution";
import { reportFailure } from "../reportFailure";

const waitForMemberMs = 5000;

export const isAdjustInitializedVar = makeVar(false);
export const hasEndedFirstSessionDelayVar = makeVar(false);

function startOnce() {
  if (isAdjustInitializedVar()) return;
  attribution.start({ appToken: getEnvConfig().attributionAppToken, isSandbox: isDevelopmentAppEnv });
  isAdjustInitializedVar(true);
}

/**
 * False when the service throws: the delay then goes on, and the timer ends it.
 */
function introduceMember(uuid: string) {
  try {
    attribution.setExternalDeviceIdInDelay(uuid);
    return true;
  } catch (error) {
    reportFailure(error, { from: "useAdjustInit.setExternalDeviceIdInDelay" });
    return false;
  }
}

function endDelay(reason: "timeout" | "userId") {
  if (hasEndedFirstSessionDelayVar()) return;
  try {
    attribution.endFirstSessionDelay();
    // Set after the call, so a failed end does not pass for a begun session.
    hasEndedFirstSessionDelayVar(true);
  } catch (error) {
    reportFailure(error, { from: "useAdjustInit.endFirstSessionDelay", reason });
  }
}

/**
 * Starts the attribution service. It can learn who the member is only before its first session,
 * so that session waits a little for the `uuid` of the member's record.
 */
export function useAttributionInit(uuid: string | null | undefined) {
  const isMemberIntroduced = useRef(false);

  useEffect(() => {
    startOnce();
    // The introduction has to succeed before `endDelay` runs, as it is of no use once the session
    // has begun.
    if (uuid && !isMemberIntroduced.current && !hasEndedFirstSessionDelayVar() && introduceMember(uuid)) {
      isMemberIntroduced.current = true;
      endDelay("userId");
    }
    if (hasEndedFirstSessionDelayVar()) return;

    // A changed uuid clears this timer and the wait starts again in full.
    const timer = setTimeout(() => endDelay("timeout"), waitForMemberMs);
    return () => clearTimeout(timer);
  }, [uuid]);
}
