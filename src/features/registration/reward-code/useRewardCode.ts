/*
 * Reads the reward codes that the member holds and applies new ones. The list shown is the
 * server's: after an accepted code it is read again rather than extended here.
 */
import { useApplyRewardCodeMutation, useGetRewardCodeQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { confirmReward, rewardOf } from "./rewardCodes";
import type { CodeValues } from "./useRegistrationReferralCodeInputScreen";

/** The codes of the signed-in member. */
export function useRewardCode() {
  const { data, refetch } = useGetRewardCodeQuery({ fetchPolicy: "network-only" });
  const [applyRewardCode] = useApplyRewardCodeMutation();

  const readAgain = () => void refetch().catch(reportError);
  useOnEachLook(readAgain);

  async function applyCode({ code }: CodeValues) {
    // A failed mutation, or an answer that rewardOf does not know, throws before the confirmation
    // and reaches the form, which shows it.
    const answer = await applyRewardCode({ variables: { code } });
    confirmReward(rewardOf(answer.data?.applyRewardCode));
    // Not awaited, and its errors are only reported: an unreadable list must not turn an accepted
    // code into a failure.
    readAgain();
  }

  const held = data?.getRewardCode;
  return { campaignCodes: held?.campaignCodes ?? [], isReferred: held?.isReferred ?? false, applyCode };
}
