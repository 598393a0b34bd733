/*
 * Shows the skipped members of the viewer route in a carousel, where a like is sent as an
 * acceptance from the rejected list.
 */
import { useAcceptFromRejectedListMutation } from "~/api/generated";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useViewerRoute } from "../lists/useViewerRoute";

export function ProfileDetailForRejectedListScreen() {
  const { members, fromScreenName } = useViewerRoute();
  const [accept] = useAcceptFromRejectedListMutation();
  // Only like is taken from the result, so the carousel is given no higher likes here.
  const { like } = useProfileLikes({ fromScreenName, sendLike: (id) => accept(swipeLike(id)) });
  return <UserProfileDetailCarousel {...members} like={like} />;
}
