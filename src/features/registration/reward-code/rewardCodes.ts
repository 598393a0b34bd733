import type { ValidateRewardCodeMutation } from "~/api/generated";
import { showConfirmOnlyOk } from "~/ui/overlays/alerts";
import type { SignUpInput } from "../sign-up/signUpInput";

export const RewardType = { CampaignCode: "CampaignCode", ReferralCode: "ReferralCode" } as const;

export type Campaign = { name: string; description?: string | null };

/** A code without a campaign is another member's referral. */
type Reward = { campaign?: Campaign };

export const hasRewardCode = ({ referralCode, campaignCode }: SignUpInput) => !!referralCode || !!campaignCode;

/** Reads the server's answer about a code. For one of no known kind it fails, with a message for the person. */
export function rewardOf(answer: ValidateRewardCodeMutation["validateRewardCode"] | undefined): Reward {
  if (answer?.type === RewardType.ReferralCode) return {};
  if (answer?.type === RewardType.CampaignCode && answer.campaignCode) return { campaign: answer.campaignCode };
  throw new Error("不明なコードです");
}

export function confirmReward({ campaign }: Reward) {
  showConfirmOnlyOk({ title: `${campaign?.name ?? "推薦コード"}を確認できました。` });
}
