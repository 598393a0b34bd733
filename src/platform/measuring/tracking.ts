/*
 * Reduces the tracking permission to its status and gives the advertising id. `read` shows no
 * prompt, while `request` may show one if the status is undetermined.
 */
import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";

type TrackingStatus = "granted" | "undetermined" | "denied";

/** Only iOS has such a permission: Android always answers "granted". */
export const tracking = {
  read: async (): Promise<TrackingStatus> => (await getTrackingPermissionsAsync()).status,
  request: async (): Promise<TrackingStatus> => (await requestTrackingPermissionsAsync()).status,
  getAdvertisingId: async (): Promise<string | null> => getAdvertisingId(),
};
