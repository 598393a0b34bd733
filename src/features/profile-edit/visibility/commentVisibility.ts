import type { UpdateProfileInput } from "~/api/generated";

type Visibility = UpdateProfileInput["referralCommentVisibility"];

/** Which of the friends' comments show, once the latest change of each is made. */
export const withChanges = (saved: Visibility, changes: Visibility) => [
  ...new Map([...(saved ?? []), ...(changes ?? [])].map((entry) => [entry.commentId, entry])).values(),
];
