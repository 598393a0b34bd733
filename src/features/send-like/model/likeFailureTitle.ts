import { isAlreadyLiked, serverMessage } from "~/core/serverErrors";

/** Nothing was sent: an earlier like still awaits its answer. */
export class EarlierLikeUnderWay extends Error {}

/** The title of the alert for a like that failed. Only "already liked" is told in the server's words. */
export function likeFailureTitle(error: unknown, otherwise = "エラーが発生しました") {
  if (error instanceof EarlierLikeUnderWay) return "先ほどのいいねを送信中です。\n少し待ってから再度お試しください";
  return (isAlreadyLiked(error) && serverMessage(error)) || otherwise;
}
