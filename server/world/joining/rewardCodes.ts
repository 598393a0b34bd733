/*
 * Tells campaign codes from referral codes, refuses the unusable ones and enters the rest on the
 * member. A code is looked up among the campaigns first, and then goes to the check for its kind.
 * Applying builds on that check and changes the member only once nothing has been refused.
 */
import { addReferral } from "../campaigns/referrals";
import type { Member } from "../members/member";
import { refusal } from "../refusal";
import type { World } from "../world";

const usedUp = () => refusal("RewardCodeUsecaseError:NotUsable", "このコードは使用できません");

const campaignOf = ({ settings }: World, code: string) => {
  const campaign = settings.campaigns.find((candidate) => candidate.code === code);
  // `isActive` comes last so that the list of ended campaigns decides it, whatever the campaign
  // entry holds. An unknown code gives undefined.
  return campaign && { description: "", ...campaign, isActive: !settings.endedCampaigns.includes(code) };
};

export function checkCampaignCode(world: World, code: string) {
  const campaign = campaignOf(world, code);
  // This comes before the check of the term, so a code that is both used up and ended is refused
  // as used up.
  if (!campaign || world.settings.usedUpCodes.includes(code)) throw usedUp();
  if (!campaign.isActive) {
    throw refusal("RewardCodeUsecaseError:OutOfTerm", "期間内のキャンペーンコードではありません");
  }
  return campaign;
}

export function checkReferralCode({ settings }: World, code: string) {
  if (settings.usedUpCodes.includes(code)) throw usedUp();
  if (!settings.referralCodes.includes(code)) {
    throw refusal("RewardCodeUsecaseError:NotFound", "推薦コードが正しくありません。お確かめの上、再度入力ください");
  }
}

/** What kind of code this is. One of a known kind that cannot be used is refused. */
export function checkRewardCode(world: World, code: string) {
  if (campaignOf(world, code)) {
    return { isValid: true, type: "CampaignCode", campaignCode: checkCampaignCode(world, code) };
  }
  // The prefix "A1" marks a code as meant for a referral. An unknown code with it is refused by
  // the check below, while any other unknown code is merely reported as not valid.
  if (!code.startsWith("A1") && !world.settings.referralCodes.includes(code)) return { isValid: false, type: null };
  checkReferralCode(world, code);
  return { isValid: true, type: "ReferralCode" };
}

/** A member uses each campaign once, and is referred once. */
export function applyRewardCode(world: World, member: Member, code: string) {
  const checked = checkRewardCode(world, code);
  if (checked.type === "CampaignCode") {
    if (member.campaignCodes.includes(code)) throw usedUp();
    member.campaignCodes.push(code);
  }
  if (checked.type === "ReferralCode") {
    // signUp sets the same flag when a referral code is given, so such a member cannot be referred
    // again here.
    if (member.userComputed.isInvitedByAmbassador) throw usedUp();
    member.userComputed.isInvitedByAmbassador = true;
    addReferral(world, code, member);
  }
  return checked;
}

/**
 * Ended campaigns stay in the list with `isActive` false; only codes without a campaign in the
 * settings drop out.
 */
export const campaignsOf = (world: World, member: Member) =>
  member.campaignCodes.flatMap((code) => campaignOf(world, code) ?? []);
