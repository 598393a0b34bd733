/*
 * Shows the profiles of one recommendation row as a carousel, opened at the member who was
 * pressed. The route's list type is turned into a content type, from which the ways of sending a
 * like are built; the remaining parameters go to the carousel as they are. For the footprint list
 * the online status is not shown.
 */
import {
  RecommendContentType,
  useMessageLikeFromRecommendMutation,
  useSuperLikeFromRecommendMutation,
  useSwipeLikeFromRecommendMutation,
} from "~/api/generated";
import type { RootRouteProp } from "~/core/navigation/routes";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

/**
 * The keys are the route's list types, so a new row needs an entry here as well.
 */
const contentTypes = {
  trusted: RecommendContentType.Trusted,
  recent: RecommendContentType.Recent,
  footprint: RecommendContentType.Footprint,
  dateFirst: RecommendContentType.DateFirst,
  liked: RecommendContentType.Liked,
};

export function ProfileDetailForListScreen({ route }: { route: RootRouteProp<"ProfileDetailForRecommendList"> }) {
  const { listType, ...members } = route.params;
  useDetectScreenshot(route.name, { blackoutForAndroid: true });
  return (
    <UserProfileDetailCarousel
      {...members}
      {...useRecommendLikes(contentTypes[listType])}
      footprintSource="Recommend"
      showOnlineStatus={listType !== "footprint"}
    />
  );
}

function useRecommendLikes(recommendContentType: RecommendContentType) {
  const { currentUser } = useCurrentUser();
  const [like] = useSwipeLikeFromRecommendMutation();
  const [superLike] = useSuperLikeFromRecommendMutation();
  const [messageLike] = useMessageLikeFromRecommendMutation();

  // Used both for the likes hook and in the super like's own input, so the two name the same
  // origin.
  const fromScreenName = `Recommend${recommendContentType}`;
  const sendLike = (targetUserId: number) =>
    like({ variables: { input: { targetUserId, swipedType: "Like", recommendContentType } } });

  // In the list of members already liked no ordinary like is handed over; super likes and message
  // likes remain.
  return useProfileLikes({
    fromScreenName,
    sendLike: recommendContentType === RecommendContentType.Liked ? undefined : sendLike,
    sendSuperLike: (id) => superLike(swipeLike(id, fromScreenName)),
    sendMessageLike: (input) => messageLike({ variables: { input } }),
    needsIdentity: true,
    confirmation: { text: "おすすめからいいねができます", isGuideDue: currentUser?.needsShowFirstLikeFromSearchGuide },
  });
}
