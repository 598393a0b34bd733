import { useMessageLikeFromMyLikeListMutation, useSuperLikeFromMyLikeListMutation } from "~/api/generated";
import { swipeLike } from "~/features/send-like/model/swipeLike";
import type { HigherLikeOptions } from "~/features/send-like/sending/useHigherLikes";

/** What raises a like that has been sent, from the list and from its viewer alike. */
export function useUpgradeOperations(fromScreenName: string): HigherLikeOptions {
  const [superLike] = useSuperLikeFromMyLikeListMutation();
  const [messageLike] = useMessageLikeFromMyLikeListMutation();
  return {
    fromScreenName,
    sendSuperLike: (id) => superLike(swipeLike(id, fromScreenName)),
    sendMessageLike: (input) => messageLike({ variables: { input } }),
  };
}
