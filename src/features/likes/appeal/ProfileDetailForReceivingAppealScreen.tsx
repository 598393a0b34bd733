/*
 * Shows the members whose appeals reach the user in the profile carousel, with likes sent by a
 * mutation of their own. The route brings the members and the name of the screen they came from.
 * Just the plain like is wired up here.
 */
import { useSwipeLikeFromReceivingAppealMutation } from "~/api/generated";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useViewerRoute } from "../lists/useViewerRoute";

export function ProfileDetailForReceivingAppealScreen() {
  const { members, fromScreenName } = useViewerRoute();
  const [likeForFree] = useSwipeLikeFromReceivingAppealMutation();
  const { like } = useProfileLikes({
    fromScreenName,
    needsIdentity: true,
    sendLike: (id) => likeForFree(swipeLike(id, fromScreenName)),
  });
  return <UserProfileDetailCarousel {...members} like={like} footprintSource="Search" />;
}
