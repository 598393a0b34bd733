/*
 * Covers joining: the optional profile, the application for screening, and reward and referral
 * codes. Checking a reward code works without a member, so it stands under forAnyone, while
 * everything else acts for a signed-in member. Referral codes are checked first and then applied
 * by the same function as reward codes.
 */
import type * as Op from "~/api/generated";
import { saveForm } from "../world/profile/form";
import { applyRewardCode, campaignsOf, checkReferralCode, checkRewardCode } from "../world/joining/rewardCodes";
import { applyForScreening } from "../world/joining/screening";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

/**
 * Shared by both versions of the mutation, so they cannot differ in behaviour.
 */
function apply({ input }: Op.ApplyForScreeningMutationVariables, { me }: MemberVisit) {
  applyForScreening(me, input.profileImagePublicSetting);
  return true;
}

export const registration: Family = {
  forAnyone: {
    validateRewardCode: ({ code }: Op.ValidateRewardCodeMutationVariables, { world }) => checkRewardCode(world, code),
  },

  forMembers: {
    registerOptionalProfile({ input }: Op.RegisterOptionalProfileMutationVariables, { world, me }) {
      saveForm(world, me, input);
      return true;
    },
    applyForScreening: apply,
    applyForScreeningV2: apply,
    todaysPassedRate: () => ({ todaysPassedRate: "10.0" }),
    // The screening image is skipped when identification is under way or already passed. Every
    // other status shows it.
    getAutoScreeningInfo: (_, { me }) => ({
      shouldSkipScreeningImage: me.identificationStatus === "Screening" || me.identificationStatus === "Passed",
    }),

    applyRewardCode: ({ code }: Op.ApplyRewardCodeMutationVariables, { world, me }) => applyRewardCode(world, me, code),
    getRewardCode: (_, { world, me }) => ({
      isReferred: me.userComputed.isInvitedByAmbassador,
      campaignCodes: campaignsOf(world, me),
    }),
    validateReferralCode({ code }: Op.ValidateReferralCodeMutationVariables, { world }) {
      // The result is not used, so a bad code can be reported only by checkReferralCode throwing.
      checkReferralCode(world, code);
      return true;
    },
    useReferralCode({ code }: Op.UseReferralCodeMutationVariables, { world, me }) {
      // Must stay ahead of applyRewardCode: when the check throws, nothing has been applied yet.
      checkReferralCode(world, code);
      applyRewardCode(world, me, code);
      return { message: "推薦コードを確認できました。" };
    },
  },
};
