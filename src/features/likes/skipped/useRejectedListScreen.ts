/*
 * Reads the skipped members as two separate lists, all of them for the grid and the highest likes
 * for the strip. Both pass through the same step, which leaves out blocked members and marks those
 * who have been liked back. That mark is worked out anew at each render, so a like sent from here
 * or from the viewer shows without another reading.
 */
import { useNavigation } from "@react-navigation/native";
import {
  RejectedMatchesDocument,
  type RejectedMatchesQuery,
  TopRejectedMatchesDocument,
  type TopRejectedMatchesQuery,
  useAcceptFromRejectedListMutation,
} from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { byPageNumber } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import { useLikesSentTo } from "~/features/send-like/sending/sentLikes";
import { useSendLike } from "~/features/send-like/sending/useSendLike";
import { useBlockedIds } from "~/member/blocking/blockedIds";

const firstPage = { input: { page: 1 }, fetchPolicy: "network-only" } as const;

export type SkippedEntry = ReturnType<typeof useRejectedListScreen>["grid"]["entries"][number];

export function useRejectedListScreen() {
  const navigation = useNavigation();
  const blockedIds = useBlockedIds();
  const likesSentTo = useLikesSentTo();
  const sendLike = useSendLike();
  const [accept] = useAcceptFromRejectedListMutation();

  const grid = usePagedList({
    ...firstPage,
    query: RejectedMatchesDocument,
    paging: byPageNumber<RejectedMatchesQuery>("rejectedMatches", "matches"),
  });
  const strip = usePagedList({
    ...firstPage,
    query: TopRejectedMatchesDocument,
    paging: byPageNumber<TopRejectedMatchesQuery>("topRejectedMatches", "matches"),
  });

  // Missing matches count as an empty list, so entries alone can't tell waiting from empty;
  // isWaiting does that. A member with isAccepted false and one like sent from the app already
  // counts as liked back, before the server's list says so.
  function shown(matches: readonly MatchWithOpponentUser[] = []) {
    const entries = matches.flatMap(({ opponentUser: user, approachType, isAccepted }) =>
      user && !blockedIds.includes(user.id)
        ? { id: user.id, user, approachType, isLikedBack: !!isAccepted || likesSentTo(user.id).length > 0 }
        : [],
    );
    // Worked out for each list by itself: a profile opened from the strip leads on through the
    // strip's members, one from the grid through the grid's.
    const userIds = entries.map(({ user }) => user.id);
    return {
      entries,
      openProfile: (userId: number) => navigation.navigate("ProfileDetailForRejectedList", { userIds, userId }),
    };
  }

  // A strip that has no items and is no longer loading doesn't hold up the grid: it ends with no
  // entries, and the screen leaves it out.
  return {
    // The strip comes in above the grid: shown earlier, a button would move away under the finger.
    isWaiting: !grid.items || strip.isFirstLoading || (!strip.items && strip.isRefreshing),
    grid: { ...grid, ...shown(grid.items) },
    strip: { ...strip, ...shown(strip.items) },
    // Both readings start together, and the caller gets no promise to wait for. The progress shows
    // in the state of each list.
    refresh: () => void Promise.all([grid.refresh(), strip.refresh()]),
    likeBack: (targetUserId: number) =>
      sendLike({ targetUserId, kind: "NormalLike", isFree: true, send: () => accept(swipeLike(targetUserId)) }),
  };
}
