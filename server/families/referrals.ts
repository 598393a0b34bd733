import type { Family } from "./family";

export const referrals: Family = {
  forMembers: {
    isFlashReferralCampaignActive: (_, { world }) => world.settings.featureFlagAmbassadorCampaign,
    getAmbassadorReferralRewardTicketInfo: () => ({ ticketCount: 30, ticketValueText: "5,700円" }),
    remainingAmbassadorReferralCount: (_, { me }) => me.remainingReferralCount,

    // No member has a referral code of their own yet, so nobody has referred anybody.
    ambassadorReferrals: () => ({ ambassadorReferrals: [] }),
    latestUncommentedAmbassadorReferral: () => ({ ambassadorReferral: null }),
    ambassadorReferralComment: () => ({ ambassadorReferralComment: null }),
  },
};
