/*
 * Checks campaign and referral codes against fixed lists and throws a refusal for one that cannot
 * be used. Codes must match exactly, case included.
 */
import { refusal } from "./refusal";
import type { World } from "./world";

const campaigns = new Map([["HARU", { name: "春の応援", description: "春のご入会を応援するキャンペーンです。" }]]);
const referralCodes = ["A1TEST"];

export function checkCampaignCode(world: World, code: string) {
  const campaign = campaigns.get(code);
  if (!campaign) throw refusal("RewardCodeUsecaseError:NotUsable", "このコードは使用できません");
  // Only a known code gets this far, so an unknown one is never reported as out of term.
  if (world.settings.endedCampaigns.includes(code)) {
    throw refusal("RewardCodeUsecaseError:OutOfTerm", "期間内のキャンペーンコードではありません");
  }
  return campaign;
}

export function checkReferralCode(code: string) {
  if (!referralCodes.includes(code)) {
    throw refusal("RewardCodeUsecaseError:NotFound", "推薦コードが正しくありません。お確かめの上、再度入力ください");
  }
}
