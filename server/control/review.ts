// The operator's decisions, for walks and for the start page.
import {
  ScreeningFailedReasonEnum,
  ScreeningImageFailedReasonEnum,
  SelfIntroductionFailedReasonEnum,
} from "~/api/generated";
import { BadRequest } from "../http";
import { isInUse } from "../world/joining/accounts";
import { decideCelebrity, decideProof, type Proof } from "../world/profile/certifications";
import type { Member } from "../world/members/member";
import { waitingTagsOf } from "../world/profile/hobbyTags";
import { decideItem, decideSelfIntroduction, waitingItemsOf } from "../world/profile/screenedTexts";
import { decideScreening } from "../world/joining/screening";
import { decideLikeMessage, likesWithWaitingMessageOf } from "../world/meeting/sendLike";
import type { World } from "../world/world";

type Subject = "screening" | Proof | "celebrity" | "selfIntroduction" | "item" | "hobbyTag" | "likeMessage";

export type Review = {
  userId: number;
  what: Subject;
  passed: boolean;
  /** One of `reasonsAgainst`, "Other" if left out. For a celebrity, the message that the member reads. */
  reason?: string;
  /** An item's type, a tag's name or the id of a like's receiver. Without it, all that wait are decided. */
  which?: string;
};

/**
 * Subjects without an entry take no listed reason: a celebrity gets free text, and for items, tags
 * and like messages only `passed` counts.
 */
export const reasonsAgainst = {
  screening: ScreeningFailedReasonEnum,
  identification: ScreeningImageFailedReasonEnum,
  income: ScreeningImageFailedReasonEnum,
  job: ScreeningImageFailedReasonEnum,
  selfIntroduction: SelfIntroductionFailedReasonEnum,
};

/**
 * Carries out one decision on a member. The checks made here come before the call that changes
 * anything, so a refused decision leaves the member untouched.
 */
export function review(world: World, member: Member, { what, passed, reason, which }: Review) {
  // Without this check a left-out `passed` would be falsy and count as a rejection.
  if (typeof passed !== "boolean") throw new BadRequest('Say whether it "passed".');

  // Null stands for approval, and a reason sent along with it is ignored. On a rejection the
  // reason must equal one of the enum's values; without one, "Other" is looked up.
  function failedReason<Reason extends string>(reasons: Record<string, Reason>) {
    if (passed) return null;
    const known = Object.values(reasons).find((value) => value === (reason ?? "Other"));
    if (!known) throw new BadRequest(`"reason" is one of ${Object.values(reasons).join(", ")}.`);
    return known;
  }

  function checkWaiting(isWaiting: boolean) {
    // Status 409 tells a well-formed request that does not fit the member's state from a malformed
    // one.
    if (!isWaiting) throw new BadRequest(`Member ${member.id} has no ${what} that waits.`, 409);
  }

  // Names are compared as text, so `which: "12"` picks the like whose receiver has id 12. A name
  // that matches nothing is refused like an empty queue.
  function chosen<T>(waiting: T[], nameOf: (entry: T) => string) {
    const entries = waiting.filter((entry) => !which || nameOf(entry) === which);
    checkWaiting(entries.length > 0);
    return entries;
  }

  switch (what) {
    case "screening":
      // A screening counts as waiting for as long as the account is not in use.
      checkWaiting(!isInUse(member));
      return decideScreening(member, failedReason(reasonsAgainst[what]));
    case "identification":
    case "income":
    case "job":
      return decideProof(world, member, what, failedReason(reasonsAgainst[what]));
    case "celebrity":
      // This reason is not checked against a list, since it is the text shown to the member.
      return decideCelebrity(world, member, passed ? null : (reason ?? "ご活動の内容を確認できませんでした。"));
    case "selfIntroduction":
      checkWaiting(!!member.latestSelfIntroduction);
      return decideSelfIntroduction(member, failedReason(reasonsAgainst[what]));
    case "item":
      // `chosen` returns a new array, so the loop is not disturbed if a decision takes an item out
      // of the waiting ones.
      for (const item of chosen(waitingItemsOf(member), ({ type }) => type)) decideItem(member, item, passed);
      return;
    case "hobbyTag":
      for (const tag of chosen(waitingTagsOf(world, member), ({ name }) => name)) {
        tag.status = passed ? "Passed" : "Failed";
      }
      return;
    case "likeMessage":
      for (const like of chosen(likesWithWaitingMessageOf(world, member), ({ targetUserId }) => String(targetUserId))) {
        decideLikeMessage(like, passed);
      }
      return;
    // The type covers all subjects, but a request's value is not bound by the type at run time.
    default:
      throw new BadRequest(`The operator decides no "${what}".`);
  }
}
