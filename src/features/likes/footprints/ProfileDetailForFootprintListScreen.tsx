/*
 * Shows the visitors' profiles in the carousel, with likes that go out through the footprint
 * list's own mutations. The hook for likes gets the three senders and the terms of the
 * confirmation, and what it returns is spread into the carousel. Page moves are noted in a shared
 * variable.
 */
import {
  useLikeFromFootprintListMutation,
  useMessageLikeFromFootprintListMutation,
  useSuperLikeFromFootprintListMutation,
} from "~/api/generated";
import { needsScrollBack } from "~/features/profile-viewer/model/scrollBack";
import { UserProfileDetailCarousel } from "~/features/profile-viewer/UserProfileDetailCarousel";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import { useProfileLikes } from "~/features/send-like/sending/useProfileLikes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useViewerRoute } from "../lists/useViewerRoute";
import { scrollBackVisitorVar } from "./scrollBackTarget";

export function ProfileDetailForFootprintListScreen() {
  const { members, fromScreenName } = useViewerRoute();
  const { currentUser } = useCurrentUser();
  const [like] = useLikeFromFootprintListMutation();
  const [superLike] = useSuperLikeFromFootprintListMutation();
  const [messageLike] = useMessageLikeFromFootprintListMutation();

  const likes = useProfileLikes({
    fromScreenName,
    // The plain and the super like build their variables from the id and the screen's name, while
    // the message like passes on a finished input.
    sendLike: (id) => like(swipeLike(id, fromScreenName)),
    sendSuperLike: (id) => superLike(swipeLike(id, fromScreenName)),
    sendMessageLike: (input) => messageLike({ variables: { input } }),
    confirmation: {
      text: "足あとからいいねができます",
      isGuideDue: currentUser?.needsShowFirstLikeFromFootprintListGuide,
      readsMemberAfter: true,
    },
  });

  // Notes the member's id, not the page, because rows count differently: with five visitors on one
  // day, page index 4 is row index 3, after the heading and two pairs.
  function notePage(index: number) {
    if (needsScrollBack(index, members)) scrollBackVisitorVar(members.userIds[index]);
  }

  return <UserProfileDetailCarousel {...members} {...likes} footprintSource="FootprintList" onPageMoved={notePage} />;
}
