import { useRoute } from "@react-navigation/native";
import { useNormalNewsDetailQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import type { RootRouteProp } from "~/core/navigation/routes";

export function useNewsDetailScreen() {
  const { newsId, news: passed } = useRoute<RootRouteProp<"NewsDetail">>().params ?? {};
  const { data, error, loading, refetch } = useNormalNewsDetailQuery({
    variables: { newsId: newsId ?? 0 },
    skip: !newsId,
    notifyOnNetworkStatusChange: true,
  });
  // A link can change the id of the open screen and leave the old record beside it.
  const isPassedAsked = !newsId || passed?.id === newsId;
  return {
    news: isPassedAsked ? passed : data?.normalNewsDetail,
    loading,
    failed: !!error,
    retry: () => refetch().catch(reportError),
  };
}
