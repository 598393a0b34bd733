/*
 * Shows the profiles reached from the search in a carousel and lets the member like them there.
 * `useSearchLikes` binds the search's own three mutations to the shared `useProfileLikes`, and its
 * result is spread into the carousel beside the route's params. As pages move, the id of the
 * member in view is left in `searchScrollBackVar` whenever `needsScrollBack` says so.
 */
import {
  useMessageLikeFromSearchMutation,
  useSuperLikeFromSearchMutation,
  useSwipeLikeFromSearchMutation,
} from "~/api/generated";
import type { RootRouteProp } from "~/core/navigation/routes";
import { needsScrollBack } from "~/features/profile-viewer/model/scrollBack";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { searchScrollBackVar } from "../searchState";

/**
 * One literal serves the route's type, the screenshot detection and the likes, so a renamed route
 * has to be changed here too.
 */
const fromScreenName = "ProfileDetailForSearchUser";

export function ProfileDetailForSearchUserScreen({
  route: { params },
}: {
  route: RootRouteProp<typeof fromScreenName>;
}) {
  useDetectScreenshot(fromScreenName, { blackoutForAndroid: true });
  return (
    <UserProfileDetailCarousel
      {...params}
      {...useSearchLikes()}
      footprintSource="Search"
      showOnlineStatus
      onPageMoved={(index) => needsScrollBack(index, params) && searchScrollBackVar(params.userIds[index])}
    />
  );
}

function useSearchLikes() {
  const { currentUser } = useCurrentUser();
  const [like] = useSwipeLikeFromSearchMutation();
  const [superLike] = useSuperLikeFromSearchMutation();
  const [messageLike] = useMessageLikeFromSearchMutation();

  return useProfileLikes({
    fromScreenName,
    // `swipeLike` builds the whole mutation options from the id and the screen's name. The message
    // like receives a finished input, which only needs wrapping in `variables`.
    sendLike: (id) => like(swipeLike(id, fromScreenName)),
    sendSuperLike: (id) => superLike(swipeLike(id, fromScreenName)),
    sendMessageLike: (input) => messageLike({ variables: { input } }),
    needsIdentity: true,
    confirmation: { text: "さがすからいいねができます", isGuideDue: currentUser?.needsShowFirstLikeFromSearchGuide },
    hasOneTicketPrice: true,
    waitsForStart: true,
    recommendsHigherLike: true,
  });
}
