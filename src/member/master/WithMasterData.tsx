import type { ReactNode } from "react";
import { useMasterQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";

/** Holds back what would have nothing to choose from without the operator's catalogue. */
export function WithMasterData({ children }: { children: ReactNode }) {
  const { data, loading, refetch } = useMasterQuery({ notifyOnNetworkStatusChange: true });
  if (data) return children;
  return loading ? <LoadingFullScreen /> : <ErrorRetryView onRetry={() => refetch().catch(reportError)} />;
}
