import { Layout } from "../layout/Layout";
import { RetryButton } from "../notices/RetryButton";
import { Loading } from "./LoadingOverLay";

/** `onRetry` is there while the next page is lost. */
type Props = { isLoading: boolean; onRetry?(): void };

/** The footer of a paged list. It keeps its height: a list whose length changes reports its end again. */
export function NextPageSpinner({ isLoading, onRetry }: Props) {
  return (
    <Layout h={56} alignItems="center" justifyContent="center">
      {isLoading ? <Loading size="small" /> : onRetry && <RetryButton onRetry={onRetry} />}
    </Layout>
  );
}
