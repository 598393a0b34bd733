/*
 * Brings together what the search screen works with: the list, the appeals, the sort sheet, the
 * first-visit modal and the ways to other screens. A pull and a return to the foreground both read
 * list and appeals again, while the sort sheet gets a way to start the list over.
 * `searchScrollBackVar` holds a member's id, which becomes a place in the grid here and is cleared
 * after use.
 */
import { useReactiveVar } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import type { User } from "~/api/records";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useReceivingAppeals } from "~/features/likes/appeal/useReceivingAppeals";
import { showModalToRequireIdentification } from "~/features/send-like/identity/identityModal";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useLogPickupSelectTrigger } from "~/member/pickup/useLogPickupSelectTrigger";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useSearchUserFirstVisitModal } from "../offers/useSearchUserFirstVisitModal";
import { useSearchUserSortBottomSheet } from "../offers/useSearchUserSortBottomSheet";
import { searchScrollBackVar } from "../searchState";
import { useSearchUserList } from "./useSearchUserList";

export function useSearchUserScreen() {
  const navigation = useNavigation();
  const { isIdentified } = useCurrentUser();
  const logPickupSelectTrigger = useLogPickupSelectTrigger();

  const list = useSearchUserList();
  const appeals = useReceivingAppeals();
  // A list without cells does not count as loaded, since a length of 0 becomes false.
  useSearchUserFirstVisitModal({ isLoaded: !!list.cells?.length });
  // `startOver` and not `readFirstPage`, because results in a new order should be seen from the
  // top.
  const sort = useSearchUserSortBottomSheet({ readResults: list.startOver });

  // With `allSettled`, one failed reading neither rejects the pull nor cuts the other short.
  const pull = useOneAtATime(() => Promise.allSettled([list.readFirstPage(), appeals.refetch()]));
  useRefetchOnForeground(async () => {
    // `list.refetch` stops waiting for a slow answer after 3 seconds by itself.
    void Promise.allSettled([list.refetch(), appeals.refetch()]);
  });

  // A new function for every page would draw every card again.
  const onPressProfileArea = useSteadyCallback(({ user }: { user: User }) => {
    if (!isIdentified) return showModalToRequireIdentification();
    // The ids are those of the loaded members who are not blocked, in grid order and without the
    // cards between them.
    navigation.navigate("ProfileDetailForSearchUser", { userIds: list.members.map(({ id }) => id), userId: user.id });
  });

  const lastSeenId = useReactiveVar(searchScrollBackVar);

  return {
    list,
    sort,
    ReceivingAppeals: appeals.ReceivingAppeals,
    isAwaitingAppeals: appeals.isAwaited,
    onPressProfileArea,
    loadingRefresh: pull.busy,
    onRefresh: () => void pull.run(),
    scrollBack: {
      position: list.positionOf(lastSeenId),
      // Cleared so that a later draw does not ask for the same place again.
      onDone: () => searchScrollBackVar(undefined),
    },
    toMemberStatus: () => navigation.navigate("MemberStatus"),
    toSearchUserPreference: () => navigation.navigate("SearchUserCondition"),
    toPickup() {
      logPickupSelectTrigger("manual");
      navigation.navigate("Pickup", { isAutoTransition: false });
    },
  };
}
