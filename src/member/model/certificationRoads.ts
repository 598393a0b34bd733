// Where a press leads for somebody who does not hold that certification yet.
import type { ScreeningStatus } from "~/api/generated";
import { identityCheckRoute } from "./identityCheckRoute";

export function identityRoad(
  status: ScreeningStatus | null | undefined,
  featureFlags: Parameters<typeof identityCheckRoute>[0],
) {
  return status === "Screening" ? "MemberStatus" : identityCheckRoute(featureFlags);
}

/** Job and income come after the identity. */
export function documentRoad<Intro extends "JobCertificationIntro" | "IncomeCertificationIntro">(
  intro: Intro,
  { isIdentified, status }: { isIdentified: boolean; status: ScreeningStatus | null | undefined },
) {
  return isIdentified && status !== "Screening" ? intro : "MemberStatus";
}
