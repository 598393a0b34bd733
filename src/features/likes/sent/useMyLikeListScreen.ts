/*
 * Reads the sent likes page by page and turns them into the entries of the grid. Three things are
 * laid over the server's list at each render: blocked members, members found to be answered, and
 * likes sent since. So a card can go or change its grade without another reading. The order chosen
 * here goes into the query, and the entries on show go on to the profile viewer.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import {
  type MyLikeListSortType,
  PaginatedMyApproachedMatchesDocument,
  type PaginatedMyApproachedMatchesQuery,
} from "~/api/generated";
import { byPageNumber } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import type { OverlayAction } from "~/features/profile-viewer/actions/ActionOverlay";
import { combineApproaches } from "~/features/send-like/model/approachTypes";
import { useLikesSentTo } from "~/features/send-like/sending/sentLikes";
import { useEventLog } from "~/member/analytics/useEventLog";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { useAppLoading } from "~/ui/waiting/loading";
import { useOfferUpgrade } from "./useOfferUpgrade";

export function useMyLikeListScreen(playOverlay: (action: OverlayAction) => void) {
  const navigation = useNavigation();
  const { writeEventLog } = useEventLog();
  const blockedIds = useBlockedIds();
  const likesSentTo = useLikesSentTo();
  // Stays undefined until the member picks an order. Kept apart from sortType, it lets isOpening
  // tell the first reading from one that follows a choice.
  const [chosenOrder, setOrder] = useState<MyLikeListSortType>();
  const [answeredIds, setAnsweredIds] = useState<readonly number[]>([]);
  const sortType = chosenOrder ?? "LikedOrderNewest";

  const list = usePagedList({
    query: PaginatedMyApproachedMatchesDocument,
    input: { page: 1, sortType },
    paging: byPageNumber<PaginatedMyApproachedMatchesQuery>("paginatedMyApproachedMatches", "matches"),
    fetchPolicy: "network-only",
  });
  const isOpening = list.isFirstLoading && !chosenOrder;
  useAppLoading(isOpening);

  // Holds no order until there are items, and the order itself from then on. The first list thus
  // logs one view and a switch to Recommend another, while a further page leaves the string as it
  // is and logs nothing.
  const loadedOrder = list.items && sortType;
  const logView = useEffectEvent(
    () => void writeEventLog({ eventName: "ViewMyLikeList", metaData: { screenName: "MyLikeList" } }),
  );
  useEffect(() => {
    if (loadedOrder) logView();
  }, [loadedOrder]);

  // Reading the list again would throw whoever has scrolled far back to its beginning.
  const offerUpgrade = useOfferUpgrade({
    playOverlay,
    onAnswered: (userId) => setAnsweredIds((ids) => [...ids, userId]),
  });

  // Of three items, one with a blocked user and one without a user, a single entry remains. While
  // list.items is undefined entries is too, which the screen takes as waiting and not as empty.
  // The grade combines the server's approachType with the likes sent from the app, so a raised
  // like shows at once.
  const entries = list.items?.flatMap(({ targetUser: user, approachType }) =>
    user && ![...blockedIds, ...answeredIds].includes(user.id)
      ? { id: user.id, user, sent: combineApproaches(approachType, ...likesSentTo(user.id)) }
      : [],
  );
  // Taken from the entries and not from the raw items, so the viewer gets the members of the grid
  // in the same order, without those left out.
  const userIds = entries?.map(({ user }) => user.id) ?? [];

  return {
    list,
    entries,
    isOpening,
    sortType,
    setOrder,
    offerUpgrade,
    openProfile: (userId: number) => navigation.navigate("ProfileDetailForMyLikeList", { userIds, userId }),
  };
}
