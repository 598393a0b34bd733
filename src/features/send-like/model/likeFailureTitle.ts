import { isAlreadyLiked, serverMessage } from "~/core/serverErrors";

/** The title of the alert for a like that failed. Only "already liked" is told in the server's words. */
export const likeFailureTitle = (error: unknown, otherwise = "エラーが発生しました") =>
  (isAlreadyLiked(error) && serverMessage(error)) || otherwise;
