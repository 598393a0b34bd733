/**
 * Gives null for both fields, so callers must cope with an unknown device.
 */
export const deviceInfo: typeof import("./deviceInfo").deviceInfo = { modelName: null, osVersion: null };
