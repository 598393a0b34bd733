/*
 * Posts events to the measurement log, ignores user data and conversions, and answers a fixed
 * instance id.
 */
import { postToMeasurementLog } from "./measurementLog";

export const analytics: typeof import("./analytics").analytics = {
  logEvent: async (name, params) => postToMeasurementLog("analytics", { name, params }),
  async setUserId() {},
  async setUserProperties() {},
  getAppInstanceId: async () => "browser-app-instance",
  async measureConversion() {},
};
