/*
 * Checks which route a press leads to, by screening status, quick check flag and proven identity.
 */
import { documentRoad, identityRoad } from "./certificationRoads";

test.each([
  ["Screening", true, "MemberStatus"],
  ["Failed", true, "IdentificationIntro"],
  [undefined, false, "Identification"],
] as const)("an identity check that is %s (quick check: %s) leads to %s", (status, isQuick, route) => {
  expect(identityRoad(status, { featureFlagUseQuickTrustIdentification: isQuick })).toBe(route);
});

// Without a proven identity the job's status does not matter; with one, Screening holds the member
// back but Rescreening opens the intro.
test.each([
  [false, "None", "MemberStatus"],
  [true, "Screening", "MemberStatus"],
  [true, "Rescreening", "JobCertificationIntro"],
] as const)("identified: %s, with a job that is %s, leads to %s", (isIdentified, status, route) => {
  expect(documentRoad("JobCertificationIntro", { isIdentified, status })).toBe(route);
});
