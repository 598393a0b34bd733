/*
 * The reward-code form during sign-up: useSignUpRewardCode checks the codes, and the next button
 * stays disabled until one is held.
 */
import { RewardCodeForm } from "./RewardCodeForm";
import { useSignUpRewardCode } from "./useSignUpRewardCode";

export function RegistrationReferralCodeInputScreen() {
  const { campaignCodes, hasCode, checkCode } = useSignUpRewardCode();
  return (
    <RewardCodeForm
      campaignCodes={campaignCodes}
      onSubmit={checkCode}
      nextButtonLabel="次へ進む"
      goNextBtnDisabled={!hasCode}
    />
  );
}
