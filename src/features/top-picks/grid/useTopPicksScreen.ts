/*
 * Gathers what the top picks grid draws and does. Access decides how much of the loaded list is
 * kept, and the blur and the hint of more users follow from that cut. Focus and a return to the
 * app fetch the list, while a welcome waits until the member is loaded, users are there and no
 * modal or pickup is in the way. A press on a card passes the same access check before the viewer
 * opens.
 */
import { useReactiveVar } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import type { User } from "~/api/records";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";
import { useFirstVisit } from "~/core/store/useFirstVisit";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import welcomePicture from "../../../../assets/images/topPicks/top_picks_first_visit_image.webp";
import { TOP_PICKS_CONSTANTS } from "../constants";
import { openFirstVisitModal } from "../offers/firstVisitModal";
import { useMayWelcome } from "../offers/useMayWelcome";
import { useModalToPlatinum } from "../offers/useModalToPlatinum";
import { usePlatinumAccessGuard } from "../offers/usePlatinumAccessGuard";
import { useTopPicks } from "../TopPicksProvider";
import { topPicksGridScrollBackVar } from "../topPicksScrollBack";

const CLEAR_COUNT = TOP_PICKS_CONSTANTS.NUMBER_OF_DISPLAY_TOP_PICKS_FOR_UNAVAILABLE;
const BLURRED_COUNT = 4;

export function useTopPicksScreen() {
  const navigation = useNavigation();
  const { isMan, isUserLoaded } = useCurrentUser();
  const { topPicksUsers, hasLoadedTopPicks, failed, refetchTopPicks } = useTopPicks();
  const { showModalToPlatinum } = useModalToPlatinum();
  const { hasAccess, checkAccessAndRun } = usePlatinumAccessGuard({ onRequirePlatinum: showModalToPlatinum });

  // Without access at most four cards follow the clear ones. A shorter list stays whole, since
  // `slice` stops at its end.
  const users = hasAccess ? topPicksUsers : topPicksUsers.slice(0, CLEAR_COUNT + BLURRED_COUNT);
  // Measured on the cut list: with CLEAR_COUNT + 1 users just the card at position CLEAR_COUNT is
  // blurred, and with CLEAR_COUNT or fewer none is.
  const hasMoreUsers = !hasAccess && users.length > CLEAR_COUNT;

  useOnFocus(() => {
    // A list that has loaded is kept when the screen regains focus; this fetch is for a first load
    // that is still outstanding.
    if (!hasLoadedTopPicks) void refetchTopPicks();
  });
  useRefetchOnForeground(refetchTopPicks);
  const mayWelcome = useMayWelcome();
  useFirstVisit(ASYNC_STORAGE_KEY.TOP_PICKS_FIRST_VISITED_AT, {
    hasContent: users.length > 0 && mayWelcome,
    isReady: isUserLoaded,
    welcome: () =>
      openFirstVisitModal({
        id: "TopPicksFirstVisitModalContent",
        title: STANDARDIZED_TERMS.TOP_PICKS,
        picture: welcomePicture,
        description: `人気のお相手の閲覧といいねを送ることができます。いいねには${isMan ? "プラチナプランへの加入と" : ""}チケットが必要です`,
      }),
  });

  // `users` is undefined until the first load, so that an empty array can mean that there are no
  // top picks.
  return {
    users: hasLoadedTopPicks ? users : undefined,
    failed,
    retry: refetchTopPicks,
    hasMoreUsers,
    isBlurred: (position: number) => hasMoreUsers && position >= CLEAR_COUNT,
    scrollBack: {
      position: useReactiveVar(topPicksGridScrollBackVar),
      // Emptied once the grid has scrolled, or the old position would still stand there at the
      // next drawing.
      onDone: () => topPicksGridScrollBackVar(undefined),
    },
    // The action runs only with access, when `users` is the uncut list, so an index in the viewer
    // is also a position in the grid.
    onPressProfileArea: ({ user }: { user: User }) =>
      checkAccessAndRun(() =>
        navigation.navigate("ProfileDetailForTopPicks", { userIds: users.map(({ id }) => id), userId: user.id }),
      ),
  };
}
