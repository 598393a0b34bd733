/**
 * Answers as Android does, with permission granted, but gives no advertising id.
 */
export const tracking: typeof import("./tracking").tracking = {
  read: async () => "granted",
  request: async () => "granted",
  getAdvertisingId: async () => null,
};
