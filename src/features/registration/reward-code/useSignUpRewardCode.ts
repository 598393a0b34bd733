/*
 * Validates a code on the server and keeps it in the shared sign-up input, from which the list and
 * the next button are derived.
 */
import { useReactiveVar } from "@apollo/client";
import { useValidateRewardCodeMutation } from "~/api/generated";
import { signUpInputVar, updateSignUpInput } from "../sign-up/signUpInput";
import { confirmReward, hasRewardCode, rewardOf } from "./rewardCodes";
import type { CodeValues } from "./useRegistrationReferralCodeInputScreen";

/** Before there is an account, an accepted code waits in the sign-up input: one of each kind. */
export function useSignUpRewardCode() {
  const input = useReactiveVar(signUpInputVar);
  const [validateRewardCode] = useValidateRewardCodeMutation();

  async function checkCode({ code }: CodeValues) {
    const { data } = await validateRewardCode({ variables: { code } });
    // Throws for an unknown kind of code, so nothing is stored in that case.
    const { campaign } = rewardOf(data?.validateRewardCode);
    await updateSignUpInput(
      campaign
        ? { campaignCode: { code, name: campaign.name, description: campaign.description ?? "" } }
        : { referralCode: code },
    );
    // Comes after the awaited update, so a code is confirmed only once storing it has succeeded.
    confirmReward({ campaign });
  }

  // A referral code sets hasCode but adds no row, as only the campaign is listed.
  return { campaignCodes: input.campaignCode ? [input.campaignCode] : [], hasCode: hasRewardCode(input), checkCode };
}
