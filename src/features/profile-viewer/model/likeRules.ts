// Who may be liked how, after what.
import type { ApproachType } from "~/api/generated";
import type { OtherUser } from "~/api/records";
import {
  checkCanUserAdditionalApproach,
  combineApproaches,
  type LikeKind,
} from "~/features/send-like/model/approachTypes";

type Standing = Pick<OtherUser, "id" | "isMatched" | "isApproachedFromLoginUser" | "approachStatus">;

export type SentLike = { userId: number; kind: LikeKind };

/** The member with the likes from this viewer, which the server's record may not hold yet. */
export function withSentLikes<Member extends Standing>(user: Member, sent: readonly SentLike[]): Member {
  const kinds = sent.filter(({ userId }) => userId === user.id).map(({ kind }) => kind);
  if (kinds.length === 0) return user;
  return { ...user, isApproachedFromLoginUser: true, approachStatus: combineApproaches(user.approachStatus, ...kinds) };
}

export function canSend(type: ApproachType, user: Standing | undefined) {
  if (!user || user.isMatched) return false;
  return !user.isApproachedFromLoginUser || checkCanUserAdditionalApproach(user.approachStatus, type);
}
