import { tracking } from "~/platform/measuring/tracking";

const accessors = {
  requestTrackingPermission: () => tracking.request(),
  getTrackingPermissionStatus: () => tracking.read(),
  // A phone without Google Play has no such id and fails the read: that is nothing to report.
  getTrackingAdvertisingId: () => tracking.getAdvertisingId().catch(() => null),
};

export const useTrackingPermission = () => accessors;
