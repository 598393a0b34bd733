/*
 * Turns a platform value into its display name, with "-" for null, undefined or an unknown value.
 */
import { PlatformType } from "~/api/generated";

export function getPlatformTypeLabel(platform: string | null | undefined) {
  if (platform === PlatformType.Ios) return "iOS";
  return platform === PlatformType.Android ? "Android" : "-";
}
