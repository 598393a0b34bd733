// Who has referred whom, and what the two have written about each other.
import type { CreateAmbassadorReferralCommentInput } from "~/api/generated";
import { ambassadorReferralThemes } from "../master/choices";
import type { Member } from "../members/member";
import { checkInput } from "../refusal";
import type { World } from "../world";

/**
 * Adding 36 ** 5, which is "100000" in base 36, gives the number at least six digits even for a
 * small id. Id 1 gives 60466176 + 104729, or "1028T5", so the code is "A11028T5". Different ids
 * give different codes, and the code can be worked out again whenever it is needed.
 */
const codeOf = ({ id }: Member) => `A1${(36 ** 5 + id * 104_729).toString(36).toUpperCase()}`;

/**
 * checkReferralCode accepts only codes listed in the settings, so a member's code becomes usable
 * once it has been handed out here. Asking again returns the same code and adds no second entry.
 */
export function handOutCode({ settings }: World, me: Member) {
  const code = codeOf(me);
  if (!settings.referralCodes.includes(code)) settings.referralCodes.push(code);
  return code;
}

/** A code that is no member's, or the friend's own, refers nobody. */
export function addReferral(world: World, code: string, friend: Member) {
  // No member stores a code, so the referrer is found by working out the code of each member in
  // turn.
  const referrer = [...world.members.values()].find((member) => codeOf(member) === code);
  if (!referrer || referrer === friend) return;
  // `commentIds` is keyed by the author's member id and holds the id of the comment that author
  // wrote about the other.
  world.referrals.push({ id: world.nextId(), referrerId: referrer.id, friendId: friend.id, commentIds: {} });
}

const notAdmitted = ["Unscreened", "Screening", "Failed", "FailedWithdrawn"];

/** Oldest first. A referral counts once the friend is admitted. */
export function referralsOf(world: World, me: Member) {
  return world.referrals.flatMap((referral) => {
    const { referrerId, friendId, commentIds } = referral;
    if (me.id !== referrerId && me.id !== friendId) return [];
    if (notAdmitted.includes(world.members.get(friendId)!.status)) return [];
    // The same record serves both sides. If 5 referred 9, then 5 sees `isReferralFromMe` true with
    // 9 as `other`, and 9 sees it false with 5 as `other`.
    const isReferralFromMe = referrerId === me.id;
    const other = world.members.get(isReferralFromMe ? friendId : referrerId)!;
    // This is the comment `me` wrote, which lies in the other member's received list. Before the
    // first one there is no id to look for, and `comment` is undefined.
    const comment = other.receivedAmbassadorReferralComments.find(({ id }) => id === commentIds[me.id]);
    // The spread copies only the top level, so `commentIds` is still the object in
    // world.referrals. writeComment depends on that when it stores a new id through it.
    return { ...referral, isReferralFromMe, other, comment };
  });
}

export const uncommentedReferralsOf = (world: World, me: Member) =>
  referralsOf(world, me).filter(({ comment }) => !comment);

export const referralWith = (world: World, me: Member, otherId: number) =>
  referralsOf(world, me).find(({ other }) => other.id === otherId);

/**
 * An undefined id matches no comment, so a first comment can go through here without a special
 * case.
 */
function takeOff(member: Member, commentId: number | undefined) {
  member.receivedAmbassadorReferralComments = member.receivedAmbassadorReferralComments.filter(
    ({ id }) => id !== commentId,
  );
}

/** Takes the place of the member's earlier comment. */
export function writeComment(world: World, me: Member, input: CreateAmbassadorReferralCommentInput) {
  const { opponentUserId, ambassadorReferralThemeId, comment } = input;
  const referral = referralWith(world, me, opponentUserId);
  const isTheme = ambassadorReferralThemes.some(({ id }) => id === ambassadorReferralThemeId);
  // The `referral!` below counts on this check not returning when it fails. The limit of 100
  // applies to the untrimmed text, while a text of spaces alone is refused.
  checkInput(!!referral && isTheme && !!comment.trim() && comment.length <= 100, "CreateAmbassadorReferralComment");

  const { other, commentIds } = referral!;
  // The old comment has to go before the next line overwrites the only note of its id.
  takeOff(other, commentIds[me.id]);
  const id = (commentIds[me.id] = world.nextId());
  other.receivedAmbassadorReferralComments.push({
    id,
    ambassadorReferralThemeId,
    comment,
    nickname: me.profile.nickname,
    isVisible: true,
  });
}

export function removeComment(world: World, me: Member, commentId: number) {
  // referralsOf yields only comments that `me` wrote, so the id of somebody else's comment finds
  // nothing. The id left in `commentIds` then leads to no comment, and the referral counts as
  // uncommented again.
  const referral = referralsOf(world, me).find(({ comment }) => comment?.id === commentId);
  checkInput(!!referral, "RemoveAmbassadorReferralComment");
  takeOff(referral!.other, commentId);
}
