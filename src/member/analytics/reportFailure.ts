import { crashReporter } from "~/core/crash/crashReporter";

/** A failure of the analytics or attribution service goes to the crash reports and no further. */
export function reportFailure(
  failure: unknown,
  values: { from: string; reason?: string; attempt?: number },
): undefined {
  crashReporter.notify(failure, { section: "Analytics", values });
}
