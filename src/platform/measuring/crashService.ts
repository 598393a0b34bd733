/*
 * Hands errors, breadcrumbs and the user id to Sentry. `start` hooks the caller's two filters into
 * the client, so what `send` and `leaveBreadcrumb` pass on later goes through them first.
 */
import * as Sentry from "@sentry/react-native";
import { updateId } from "expo-updates";

export type CrashEvent = Sentry.ErrorEvent;
type Breadcrumb = Sentry.Breadcrumb;
type Report = Pick<CrashEvent, "level" | "contexts" | "tags">;

type CrashServiceOptions = {
  apiKey: string;
  releaseStage: string;
  appVersion: string;
  /** Gives the event to send, or null to drop it. `failure` is what was thrown or reported. */
  filterEvent(event: CrashEvent, failure: unknown): CrashEvent | null;
  filterBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb;
};

export const crashService = {
  start(options: CrashServiceOptions): void {
    Sentry.init({
      dsn: options.apiKey,
      environment: options.releaseStage,
      release: options.appVersion,
      dist: updateId ?? undefined,
      // `originalException` is the thrown value itself, so the filter can judge by more than the
      // event made from it.
      beforeSend: (event, hint) => options.filterEvent(event, hint.originalException),
      beforeBreadcrumb: options.filterBreadcrumb,
    });
  },
  send: (error: Error, report: Report): void => void Sentry.captureException(error, report),
  // An undefined or empty id clears the user, so later reports carry none.
  setUserId: (id: string | undefined): void => Sentry.setUser(id ? { id } : null),
  leaveBreadcrumb: (breadcrumb: Breadcrumb): void => Sentry.addBreadcrumb(breadcrumb),
};
