/*
 * Shows the members of the viewer route in a carousel, where likes go out through the same upgrade
 * operations as in the list, under the screen name that the route carries.
 */
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useViewerRoute } from "../lists/useViewerRoute";
import { useUpgradeOperations } from "./useUpgradeOperations";

export function ProfileDetailForMyLikeListScreen() {
  const { members, fromScreenName } = useViewerRoute();
  const likes = useProfileLikes(useUpgradeOperations(fromScreenName));
  return <UserProfileDetailCarousel {...members} {...likes} />;
}
