/*
 * Handles referrals between members: handing out a code, listing referrals and keeping comments on
 * them. Referrals are read from the world for the calling member and reduced to a small view of
 * the other person. Code creation is limited to identified members, and comment changes are
 * delegated to the campaign functions.
 */
import type * as Op from "~/api/generated";
import {
  handOutCode,
  referralsOf,
  referralWith,
  removeComment,
  uncommentedReferralsOf,
  writeComment,
} from "../world/campaigns/referrals";
import { viewOf, workedOut } from "../world/members/views";
import { refusal } from "../world/refusal";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

/**
 * The parameter type is taken from one element of what referralsOf returns, so it follows changes
 * there. The other person is passed through viewOf, not exposed as the raw record.
 */
const referralView = (visit: MemberVisit, { id, isReferralFromMe, other }: ReturnType<typeof referralsOf>[number]) => ({
  id,
  isReferralFromMe,
  opponentUser: viewOf(visit, other),
});

export const referrals: Family = {
  forMembers: {
    isFlashReferralCampaignActive: (_, { world }) => world.settings.featureFlagAmbassadorCampaign,
    // Fixed values, independent of the member and the world. The count and its price text have to
    // be changed together.
    getAmbassadorReferralRewardTicketInfo: () => ({ ticketCount: 30, ticketValueText: "5,700円" }),
    remainingAmbassadorReferralCount: (_, { me }) => me.remainingReferralCount,

    getOrCreateReferralCode({ type }: Op.GetOrCreateReferralCodeMutationVariables, { world, me }) {
      // Checked before handOutCode runs, so a member who is not identified gets no code.
      if (!workedOut(world, me).isIdentified)
        throw refusal("GetOrCreateReferralCodeUsecaseError:Unidentified", "利用には本人確認が必要です");
      // The type is only echoed back and has no influence on the code.
      return { type, code: handOutCode(world, me) };
    },
    ambassadorReferrals: (_, visit) => ({
      ambassadorReferrals: referralsOf(visit.world, visit.me).map((referral) => referralView(visit, referral)),
    }),
    latestUncommentedAmbassadorReferral(_, visit) {
      // Takes the last entry, which is the latest as long as the list runs from old to new. An
      // empty list gives undefined, and the answer object is still returned around it.
      const latest = uncommentedReferralsOf(visit.world, visit.me).at(-1);
      return { ambassadorReferral: latest && referralView(visit, latest) };
    },

    ambassadorReferralComment: ({ opponentUserId }: Op.AmbassadorReferralCommentQueryVariables, { world, me }) => ({
      ambassadorReferralComment: referralWith(world, me, opponentUserId)?.comment,
    }),
    createAmbassadorReferralComment({ input }: Op.CreateAmbassadorReferralCommentMutationVariables, { world, me }) {
      writeComment(world, me, input);
      return true;
    },
    removeAmbassadorReferralComment({ commentId }: Op.RemoveAmbassadorReferralCommentMutationVariables, { world, me }) {
      removeComment(world, me, commentId);
      return true;
    },
  },
};
