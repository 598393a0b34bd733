/*
 * Puts Firebase Analytics behind one object, whose methods look the service up on each call and
 * keep nothing between calls.
 */
import {
  getAnalytics,
  getAppInstanceId,
  initiateOnDeviceConversionMeasurementWithHashedEmailAddress,
  logEvent,
  setUserId,
  setUserProperties,
} from "@react-native-firebase/analytics";

export type EventParams = Record<string, string | number>;

/** Every call fails in a build that was made without the service's key file. */
export const analytics = {
  // Being async turns a throw from `getAnalytics` into a rejected promise, so callers have one
  // kind of failure to handle.
  logEvent: async (name: string, params?: EventParams): Promise<void> => logEvent(getAnalytics(), name, params),
  setUserId: async (id: string | null): Promise<void> => setUserId(getAnalytics(), id),
  setUserProperties: async (properties: Record<string, string>): Promise<void> =>
    setUserProperties(getAnalytics(), properties),
  getAppInstanceId: async (): Promise<string | null> => getAppInstanceId(getAnalytics()),
  // The caller does the hashing: the text is passed on as it comes.
  measureConversion: async (hashedEmail: string): Promise<void> =>
    initiateOnDeviceConversionMeasurementWithHashedEmailAddress(getAnalytics(), hashedEmail),
};
