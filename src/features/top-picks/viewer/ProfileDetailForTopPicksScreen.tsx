/*
 * Shows the opened top picks as a carousel of profiles. The route's params name the members and
 * tell which list opened the screen; as the pages move, the index goes into that list's
 * scroll-back variable, from which the list takes its position. `useTopPicksLikes` binds the top
 * picks mutations, the confirmation and the free like to the shared sending of likes, and its
 * result is spread into the carousel.
 */
import {
  useMessageLikeFromTopPicksMutation,
  useSuperLikeTopPicksMutation,
  useSwipeTopPicksMutation,
} from "~/api/generated";
import type { RootRouteProp } from "~/core/navigation/routes";
import { needsScrollBack } from "~/features/profile-viewer/model/scrollBack";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { topPicksGridScrollBackVar, topPicksRowScrollBackVar } from "../topPicksScrollBack";
import { useFreeTopPicksLike } from "./useFreeTopPicksLike";

const fromScreenName = "ProfileDetailForTopPicks";

/** Checks no plan: each list that opens it decides who may. */
export function ProfileDetailForTopPicksScreen({ route }: { route: RootRouteProp<typeof fromScreenName> }) {
  // `isFromHorizontalList` is split off so that the carousel receives just the params about
  // members.
  const { isFromHorizontalList, ...members } = route.params;
  // The row and the grid have separate variables, so paging for one leaves the other's position
  // alone.
  const scrollBackVar = isFromHorizontalList ? topPicksRowScrollBackVar : topPicksGridScrollBackVar;
  useDetectScreenshot(fromScreenName, { blackoutForAndroid: true });
  // An index is stored only when `needsScrollBack` agrees; otherwise the variable keeps what it
  // had.
  return (
    <UserProfileDetailCarousel
      {...members}
      {...useTopPicksLikes()}
      footprintSource="TopPicks"
      onPageMoved={(index) => needsScrollBack(index, members) && scrollBackVar(index)}
    />
  );
}

function useTopPicksLikes() {
  const { currentUser } = useCurrentUser();
  const [like] = useSwipeTopPicksMutation();
  const [superLike] = useSuperLikeTopPicksMutation();
  const [messageLike] = useMessageLikeFromTopPicksMutation();

  // Like and super like get a bare id and wrap it as the mutation's input, while a message like
  // passes on the input it is given.
  return useProfileLikes({
    fromScreenName,
    sendLike: (targetUserId) => like({ variables: { input: { targetUserId } } }),
    sendSuperLike: (targetUserId) => superLike({ variables: { input: { targetUserId } } }),
    sendMessageLike: (input) => messageLike({ variables: { input } }),
    confirmation: {
      text: "人気会員にいいねを送ることができます",
      isGuideDue: currentUser?.needsShowFirstLikeFromTopPicksGuide,
      readsMemberAfter: true,
    },
    freeLike: useFreeTopPicksLike(),
  });
}
