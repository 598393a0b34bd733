import type { AnyUser } from "~/api/records";

/** Begins the question whether to send a like. Not everybody has a nickname. */
export const toWhom = ({ profile: { nickname } }: Pick<AnyUser, "profile">) =>
  nickname ? `${nickname}さんに` : "お相手に";
