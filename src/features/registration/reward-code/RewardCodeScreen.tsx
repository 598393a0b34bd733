/*
 * The form for a signed-in member: without nextButtonLabel it has no button at the bottom.
 */
import { RewardCodeForm } from "./RewardCodeForm";
import { useRewardCode } from "./useRewardCode";

export function RewardCodeScreen() {
  const { campaignCodes, applyCode } = useRewardCode();
  return <RewardCodeForm campaignCodes={campaignCodes} onSubmit={applyCode} />;
}
