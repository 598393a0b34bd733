/*
 * Loads a paged list of matches for whichever query it is given, and adds what a row needs when it
 * is pressed. `list` keeps what was loaded, while `matches` is a view of it without the blocked
 * opponents, made anew at each render.
 */
import type { DocumentNode } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import type { MatchWithOpponentUser } from "~/api/records";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import type { Paging } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { useAppLoading } from "~/ui/waiting/loading";
import { useOpenPartnerProfile } from "../common/useOpenPartnerProfile";

/** What the two top tabs share: their pages, and the ways from a row to the room and the profile. */
export function useMatchList<Answer>(query: DocumentNode, paging: Paging<Answer, MatchWithOpponentUser>) {
  const navigation = useNavigation();
  const blockedIds = useBlockedIds();
  const openProfile = useOpenPartnerProfile();
  const list = usePagedList({ query, input: { page: 1 }, paging });
  useAppLoading(list.isFirstLoading);
  useOnEachLook(() => void list.mergeFirstPage());

  // `matches` stays undefined as long as the list has no items yet, which differs from an empty
  // array: that one means loaded, with nobody to show.
  return {
    list,
    matches: list.items?.filter((match) => !blockedIds.includes(match.opponentUserId)),
    openProfile,
    openRoom: (match: MatchWithOpponentUser) => navigation.navigate("MessageRoom", { matchId: match.id, match }),
  };
}
