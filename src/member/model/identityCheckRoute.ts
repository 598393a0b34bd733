/** Where this member proves their identity: with the outside quick check, or by sending a document. */
export function identityCheckRoute(featureFlags: { featureFlagUseQuickTrustIdentification?: boolean | null }) {
  return featureFlags.featureFlagUseQuickTrustIdentification ? "IdentificationIntro" : "Identification";
}
