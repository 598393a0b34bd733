/*
 * Wraps the analytics service so that callers can fire and forget. A rejected call is caught here
 * and, except in `setUserId`, passed to `reportFailure` with the name of its operation. The
 * wrappers live in one module-level object, so `useAnalytics` returns the same functions at every
 * render, and an effect that lists one as a dependency does not run again because of it.
 */
import { makeVar } from "@apollo/client";
import { CryptoDigestAlgorithm, digestStringAsync } from "expo-crypto";
import { isIos } from "~/core/settings/phone";
import { analytics, type EventParams } from "~/platform/measuring/analytics";
import { normalizeToGoogleEmail } from "./normalizeToGoogleEmail";
import { reportFailure } from "./reportFailure";

/** Empty until the start-up has read it. It belongs to the installation, so it outlives a logout. */
export const appInstanceIdVar = makeVar("");

/**
 * Fixes the operation's name when the handler is attached; the failure arrives later. The tests
 * tell the sources apart by the resulting text, such as `useFirebaseAnalytics.logEvent`.
 */
const reportAs = (operation: string) => (failure: unknown) =>
  reportFailure(failure, { from: `useFirebaseAnalytics.${operation}` });

/**
 * Sends the SHA-256 digest, not the address. Normalizing has to come before hashing, because one
 * differing character gives an entirely different digest.
 */
async function measureConversion(email: string | null | undefined) {
  if (!email || !isIos) return;
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, normalizeToGoogleEmail(email));
  await analytics.measureConversion(digest);
}

export const logEvent = (name: string, params?: EventParams) =>
  analytics.logEvent(name, params).catch(reportAs("logEvent"));

const accessors = {
  logEvent,
  logScreenView: ({ screenName }: { screenName: string }) =>
    analytics
      .logEvent("screen_view", { screen_name: screenName, screen_class: screenName })
      .catch(reportAs("logScreenView")),
  /** Without an id, nobody. */
  setUserId: (id: number | undefined) => analytics.setUserId(id?.toString() ?? null).catch(() => {}),
  setUserProps: (properties: Record<string, string>) =>
    analytics.setUserProperties(properties).catch(reportAs("setUserProps")),
  getAppInstanceId: async () => (await analytics.getAppInstanceId().catch(reportAs("getAppInstanceId"))) ?? null,
  initiateOnDeviceConversionMeasurementWithEmailAddress: (email: string | null | undefined) =>
    measureConversion(email).catch(reportAs("initiateOnDeviceConversionMeasurementWithEmailAddress")),
};

/** The analytics service. None of these ever fails. */
export const useAnalytics = () => accessors;
