import { randomUUID } from "expo-crypto";
import { isProductionAppEnv } from "~/core/settings/environment";
import type { EventParams } from "~/platform/measuring/analytics";
import { attribution } from "~/platform/measuring/attribution";
import { FirebaseEventName } from "./analyticsNames";
import {
  AdjustCallbackOrderIdEventsForColorAds,
  AdjustEventToken,
  StgAdjustEventToken,
} from "./attribution/attributionTokens";
import { reportFailure } from "./reportFailure";
import { logEvent } from "./useAnalytics";
import { UserEvent } from "./userEvents";

export { UserEvent };

type EventsByGender = {
  isMan: boolean | undefined;
  event?: UserEvent;
  /** Only `event` carries these. */
  params?: EventParams;
  eventByMan?: UserEvent;
  eventByWoman?: UserEvent;
};

function sendToAttribution(event: UserEvent) {
  const token = (isProductionAppEnv ? AdjustEventToken : StgAdjustEventToken)[event];
  if (!token) return;
  try {
    const hasOrderId = AdjustCallbackOrderIdEventsForColorAds.includes(event);
    attribution.trackEvent(token, hasOrderId ? { order_id: randomUUID() } : {});
  } catch (error) {
    reportFailure(error, { from: "useUserEvent.sendAdjustEvent" });
  }
}

function sendEvent(event: UserEvent, params?: EventParams) {
  const name = FirebaseEventName[event];
  if (name) logEvent(name, params);
  sendToAttribution(event);
}

/** Without a member `isMan` is false and the woman's form goes out: read it before signing out. */
function sendEventByGender({ isMan, event, params, eventByMan, eventByWoman }: EventsByGender) {
  if (event) sendEvent(event, params);
  const genderForm = isMan ? eventByMan : eventByWoman;
  if (genderForm) sendEvent(genderForm);
}

const senders = { sendEvent, sendEventByGender };

/** Tells the analytics and attribution services what the member did. Sending neither waits nor fails. */
export const useUserEvent = () => senders;
