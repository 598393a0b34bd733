/*
 * Decides which privacy settings a member gets and what a turned switch does. The positions live
 * in `useSettingSwitches`; `setHidden` stands before its setter and may open the plan prompt
 * instead of passing the change on.
 */
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { useLadiesPlanRequiredModal } from "~/features/plans-and-tickets/ladies-prompt/useLadiesPlanRequiredModal";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useSettingSwitches } from "~/member/settings/useSettingSwitches";
import { hasSecretMode } from "./hasSecretMode";

export function usePrivacySetting() {
  const member = useCurrentUser();
  const { openLadiesPlanRequiredModal } = useLadiesPlanRequiredModal();
  // What is absent counts as not hidden.
  const { positions: hidden, setPosition } = useSettingSwitches({
    whenAbsent: { isPickupHidden: false, isSearchAndRecommendHidden: false, isFootprintHidden: false },
    keysPerSend: "one",
  });
  const isCelebrity = !!member.currentUser?.isCelebrityCertified;

  // On leaving, for the next opening. After a logout there is nobody to ask about.
  useOnFocus(() => () => {
    if (currentSignIn() !== undefined) member.refetchCurrentUser().catch(() => {});
  });

  function setHidden(key: keyof typeof hidden, isHidden: boolean) {
    // Hiding the footprint is the one change that needs a plan; showing it again does not, nor do
    // the other two keys. When the prompt opens, `setPosition` is not called, so the switch keeps
    // its position.
    const needsPlan = key === "isFootprintHidden" && isHidden && !isCelebrity && !member.isLadiesMember;
    if (needsPlan) openLadiesPlanRequiredModal();
    else setPosition(key, isHidden);
  }

  return { isCelebrity, hasFootprintRow: hasSecretMode(member), hidden, setHidden };
}
