/*
 * Lays out the recommendation tab as a scrolling column of member rows, with the top picks first.
 * The screen hook supplies the members, the press handlers and the loading state, and this code
 * adds titles, order and decoration. Pulling down and the retry button start the same refresh.
 */
import { RefreshControl, ScrollView } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { SuperLikeIcon } from "~/ui/icons/drawn/likes";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { RecommendContent } from "./RecommendContent";
import { useRecommendScreen } from "./useRecommendScreen";

export function Recommend() {
  const { isMan } = useCurrentUser();
  // `rowOf` gives a row its members and press handler together, so they can be spread into the row
  // and cannot come from different lists.
  const { isLoading, failed, refreshing, onRefresh, topPicks, rowOf } = useRecommendScreen();

  // Pressing retry makes the hook report loading instead of failure, so this view gives way to the
  // spinner in the scroll view while the refresh runs.
  if (failed) return <ErrorRetryView onRetry={onRefresh} />;
  return (
    <ScrollView
      contentContainerStyle={{ flexGrow: 1, paddingBottom: 36 }}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      {isLoading ? (
        <LoadingFullScreen />
      ) : (
        <>
          <RecommendContent {...topPicks} title={STANDARDIZED_TERMS.TOP_PICKS} isPlatinumContent isTopPicks />
          <RecommendContent
            {...rowOf("trusted")}
            title={isMan ? "本人確認済みのお相手" : "各種証明済みの信頼できるお相手"}
          />
          <RecommendContent {...rowOf("recent")} title="最近入会したお相手" />
          <RecommendContent {...rowOf("dateFirst")} title="デートから始めたいお相手" isPlatinumContent />
          <RecommendContent {...rowOf("liked")} title="いいねしたお相手" description={<ApproachAgainHint />} />
          <RecommendContent {...rowOf("footprint")} title="最近見たお相手" />
        </>
      )}
    </ScrollView>
  );
}

/**
 * Stands under the title of the liked row and points to the super like as a way to approach
 * someone again.
 */
function ApproachAgainHint() {
  return (
    <Layout flexDirection="row" alignItems="center" gap={4}>
      <Text fontSize={12} fontWeight="600" color={theme.colors.text.secondary}>
        再アプローチでマッチング率向上
      </Text>
      <SuperLikeIcon size={15} />
    </Layout>
  );
}
