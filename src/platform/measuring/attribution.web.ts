/*
 * Posts an event's token to the measurement log without its parameters, and answers a fixed device
 * id after 100 ms.
 */
import { postToMeasurementLog } from "./measurementLog";

export const attribution: typeof import("./attribution").attribution = {
  start() {},
  setExternalDeviceIdInDelay() {},
  endFirstSessionDelay() {},
  trackEvent: (token) => postToMeasurementLog("attribution", { token }),
  getDeviceId: () => new Promise((resolve) => setTimeout(resolve, 100, "browser-attribution-device")),
};
