import { Layout } from "../layout/Layout";
import { Loading } from "./LoadingOverLay";

/** The footer of a paged list. It keeps its height: a list whose length changes reports its end again. */
export function NextPageSpinner({ isLoading }: { isLoading: boolean }) {
  return (
    <Layout h={56} justifyContent="center">
      {isLoading && <Loading size="small" />}
    </Layout>
  );
}
