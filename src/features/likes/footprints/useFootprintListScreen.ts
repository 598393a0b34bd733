/*
 * Loads the member's footprints page by page, leaves out those of blocked members, and hands the
 * screen its rows, the place to scroll back to and the ways out. One filtered list feeds both the
 * rows and the ids given to the profile viewer, so the two stay in step. Once loaded, the list
 * also logs the view and marks the footprints as read, after which the unread count is read again.
 */
import { useApolloClient, useReactiveVar } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import {
  FootprintsDocument,
  type FootprintsQuery,
  MarkAllFootprintsAsReadDocument,
  UnreadCountDocument,
} from "~/api/generated";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { openTab } from "~/core/navigation/go";
import { byCursor } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { useEventLog } from "~/member/analytics/useEventLog";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { readAfterChange } from "~/member/current/serverReads";
import { useOpenAppeal } from "../appeal/useOpenAppeal";
import { footprintRowsOf } from "./footprintRows";
import { scrollBackVisitorVar } from "./scrollBackTarget";

export function useFootprintListScreen() {
  const navigation = useNavigation();
  const client = useApolloClient();
  const { isMan } = useCurrentUser();
  const { writeEventLog } = useEventLog();
  const openAppeal = useOpenAppeal();
  const blockedIds = useBlockedIds();
  const scrollBackVisitor = useReactiveVar(scrollBackVisitorVar);

  const list = usePagedList({
    query: FootprintsDocument,
    input: {},
    paging: byCursor<FootprintsQuery>("footprints", "footprints"),
    fetchPolicy: "network-only",
  });

  // Not on the way back from a profile, which leads to the visitor last seen.
  useOnForeground(() => navigation.isFocused() && list.mergeFirstPage());

  // An empty list counts as loaded too, since `!![]` is true: a member without footprints still
  // has the view logged.
  const isLoaded = !!list.items;
  const logView = useEffectEvent(
    () => void writeEventLog({ eventName: "ViewFootprintList", metaData: { screenName: "FootprintList" } }),
  );
  // It depends on the boolean alone, so further pages and merges do not log the view again.
  useEffect(() => {
    if (isLoaded) logView();
  }, [isLoaded]);

  // A new footprint merged in at the top changes this time and sends the marking again, while a
  // page added at the end leaves it as it was.
  const latestVisit = list.items?.[0]?.createdAt;
  // The count is read only after the marking has succeeded, or it would still include these
  // footprints.
  const noteSeen = useEffectEvent(() => {
    client
      .mutate({ mutation: MarkAllFootprintsAsReadDocument })
      .then(() => readAfterChange(client, UnreadCountDocument))
      .catch(() => {}); // The badge stays until the next visit.
  });
  useEffect(() => {
    if (isLoaded) noteSeen();
  }, [isLoaded, latestVisit]);

  const footprints = (list.items ?? []).filter(({ fromUser }) => !blockedIds.includes(fromUser.id));
  const rows = footprintRowsOf(footprints);
  const userIds = footprints.map(({ fromUser }) => fromUser.id);

  // `position` is an index into `rows`, not `footprints`, because some rows hold no footprints. It
  // is -1 when no visitor is noted or theirs is not among the rows.
  return {
    list,
    rows,
    scrollBack: {
      position: rows.findIndex(
        (row) => "footprints" in row && row.footprints.some(({ fromUser }) => fromUser.id === scrollBackVisitor),
      ),
      onDone: () => void scrollBackVisitorVar(undefined),
    },
    showsAppealBanner: isMan,
    openProfile: (userId: number) => navigation.navigate("ProfileDetailForFootprintList", { userIds, userId }),
    leaveForAppeal() {
      openTab("PickupTab");
      openAppeal();
    },
  };
}
