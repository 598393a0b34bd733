/*
 * Gathers what the recommendation tab shows: the shared top picks and five lists of its own, each
 * with its press handlers. It loads the top picks if they are missing, refreshes everything
 * together on a pull, on retry or on return to the foreground, and marks the tab as visited when
 * it gains focus. From the separate loading states it derives one answer for the whole screen:
 * waiting, failed or showing rows.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import {
  DateFirstUsersDocument,
  FootprintUsersDocument,
  LikedUsersDocument,
  RecentUsersDocument,
  TrustedUsersDocument,
} from "~/api/generated";
import type { User } from "~/api/records";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { usePlatinumAccessGuard } from "~/features/top-picks/offers/usePlatinumAccessGuard";
import { useTopPicks } from "~/features/top-picks/TopPicksProvider";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { openPlatinumPlanGuideModal } from "./platinumPlanGuideModal";
import { useRecommendList } from "./useRecommendList";
import { markRecommendVisited } from "./visitMark";

/**
 * The detail screen gets the ids of the whole row in order, besides the one pressed, so it can
 * page through them.
 */
const viewerParams = (users: User[], { id }: User) => ({ userIds: users.map((user) => user.id), userId: id });

export function useRecommendScreen() {
  const navigation = useNavigation();
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();
  const { checkAccessAndRun } = usePlatinumAccessGuard({
    onRequirePlatinum: () => openPlatinumPlanGuideModal(directToPaidPlatinumPlan),
  });

  const { topPicksUsers, hasLoadedTopPicks, failed, fetchTopPicks, refetchTopPicks } = useTopPicks();
  const trusted = useRecommendList(TrustedUsersDocument, "trustedUsers");
  const recent = useRecommendList(RecentUsersDocument, "recentUsers");
  const dateFirst = useRecommendList(DateFirstUsersDocument, "dateFirstUsers");
  const liked = useRecommendList(LikedUsersDocument, "likedUsers");
  const footprint = useRecommendList(FootprintUsersDocument, "footprintUsers");
  // The keys double as the route's `listType`, which the detail screen looks up in turn.
  const listsByType = { trusted, recent, dateFirst, liked, footprint };
  const lists = Object.values(listsByType);

  const loadTopPicks = useEffectEvent(() => void fetchTopPicks());
  useEffect(() => {
    // A failed load leaves the flag false and so does not run this effect again; trying anew is
    // left to a refresh.
    if (!hasLoadedTopPicks) loadTopPicks();
  }, [hasLoadedTopPicks]);

  // The first list that fails ends the waiting; the others still land.
  const refresh = useOneAtATime(() =>
    Promise.all([refetchTopPicks(), ...lists.map((list) => list.refetch())]).catch(() => {}),
  );
  useRefetchOnForeground(refresh.run);
  useOnFocus(markRecommendVisited);

  function rowOf(listType: keyof typeof listsByType) {
    const { users } = listsByType[listType];
    const open = (user: User) =>
      navigation.navigate("ProfileDetailForRecommendList", { ...viewerParams(users, user), listType });
    // Of these five rows just `dateFirst` goes through the Platinum check before a profile opens.
    return {
      users,
      onPressProfile: listType === "dateFirst" ? (user: User) => checkAccessAndRun(() => open(user)) : open,
    };
  }

  // One answered source is enough to keep the tab in use when others fail.
  const holdsAnything = hasLoadedTopPicks || lists.some((list) => list.isLoaded);
  // A failure of the top picks ends their part of the waiting; otherwise the spinner would stay
  // for good.
  const isFirstLoading = !(hasLoadedTopPicks || failed) || lists.some((list) => list.loading);
  // A refresh leaves existing rows in view. With nothing to show, as on a retry after total
  // failure, it brings back the full spinner.
  const isLoading = refresh.busy ? !holdsAnything : isFirstLoading;

  return {
    isLoading,
    failed: !isLoading && !holdsAnything,
    refreshing: refresh.busy,
    onRefresh: () => void refresh.run(),
    rowOf,
    topPicks: {
      users: topPicksUsers,
      onPressProfile: (user: User) =>
        checkAccessAndRun(() => navigation.navigate("ProfileDetailForTopPicks", viewerParams(topPicksUsers, user))),
      // The check wraps the navigation itself, so without access the list is not opened and the
      // guide modal can appear instead.
      onPressViewAll: () => checkAccessAndRun(() => navigation.navigate("TopPicksList")),
    },
  };
}
