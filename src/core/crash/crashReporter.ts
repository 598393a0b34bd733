import { ApolloError } from "@apollo/client";
import { type CrashEvent, crashService } from "~/platform/measuring/crashService";
import {
  getAppEnv,
  getAppVersion,
  getCrashReportingApiKey,
  isProductionAppEnv,
  isStagingAppEnv,
} from "../settings/environment";
import { isIgnoredMessage, listedSeverity, Severity } from "./messageLists";
import { requestErrorDetails } from "./requestErrors";
import { withoutSecrets } from "./secrets";

type ReportOptions = { severity?: Severity; section?: string; values?: Record<string, unknown> };

const isEnabled = isProductionAppEnv || isStagingAppEnv;

/** The service would take a plain record for a nameless object and lose its name and message. */
function asError(failure: unknown) {
  if (failure instanceof Error) return failure;
  const { name, message, errorMessage } = Object(failure);
  const error = new Error(String(message ?? errorMessage ?? failure));
  if (typeof name === "string") error.name = name;
  return error;
}

const isIgnoreError = (failure: unknown) => isIgnoredMessage(asError(failure).message);

/** Sees every event, also those that the service caught by itself. */
function filterEvent(event: CrashEvent, failure: unknown): CrashEvent | null {
  // The phone's service appends an error's causes to this list.
  const message = event.exception?.values?.[0]?.value ?? "";
  if (isIgnoredMessage(message)) return null;

  const level = event.tags?.isSeverityGiven ? event.level : (listedSeverity(message) ?? event.level);
  const contexts = { ...event.contexts };
  if (failure instanceof ApolloError) contexts["GraphQL client"] = requestErrorDetails(failure);

  const { exception, extra, breadcrumbs } = event;
  return { ...event, level, ...withoutSecrets({ message: event.message, exception, contexts, extra, breadcrumbs }) };
}

function start() {
  if (!isEnabled) return;
  crashService.start({
    apiKey: getCrashReportingApiKey(),
    releaseStage: getAppEnv(),
    appVersion: getAppVersion(),
    filterEvent,
    filterBreadcrumb: withoutSecrets,
  });
}

/** Names the member in the reports from now on; without an id, nobody. */
function setUser(id: number | undefined) {
  if (isEnabled) crashService.setUserId(id?.toString());
}

function notify(failure: unknown, options?: ReportOptions) {
  if (!isEnabled || !failure) return;
  try {
    if (isIgnoreError(failure)) return;
    crashService.send(asError(failure), {
      level: options?.severity ?? Severity.Warning,
      tags: { isSeverityGiven: !!options },
      contexts: options?.section && options.values ? { [options.section]: options.values } : {},
    });
  } catch {
    // There is nobody left to tell, and the caller is already handling a failure.
  }
}

/** Takes route names only: parameters hold phone numbers and whole profiles. */
function noteRouteChange(data: { previousRouteName?: string; currentRouteName: string }) {
  if (isEnabled) crashService.leaveBreadcrumb({ type: "navigation", message: "Route was just changed", data });
}

export const crashReporter = { start, setUser, notify, noteRouteChange, isIgnoreError, Severity };

/** For a step whose failure is reported and otherwise ignored: `refreshTickets().catch(reportError)`. */
export function reportError(failure: unknown): undefined {
  notify(failure);
}
