import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { CompletePickupTutorialDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { goHome } from "~/core/navigation/go";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { useTrustModeJobCategorySelection } from "~/features/certification/trust-mode/useTrustModeJobCategorySelection";
import { writeIntoHeldMember } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { useAgePreference } from "./useAgePreference";

/** No button saves here: leaving does. While the tutorial is due, this is its last step. */
export function usePickUpSetting() {
  const client = useApolloClient();
  const navigation = useNavigation<RootNavigationProp>();
  const { currentUser, featureFlags, refetchChangedUser } = useCurrentUser();
  const { ages, setAge, saveAges } = useAgePreference();
  const jobs = useTrustModeJobCategorySelection();
  const hasSaved = useRef(false);

  // It stays so when the tutorial has been completed and the screen is on its way out.
  const [endsTutorial, setEndsTutorial] = useState(false);
  if (currentUser?.needsShowPickupTutorial && !endsTutorial) setEndsTutorial(true);
  useLayoutEffect(() => {
    if (endsTutorial) navigation.setOptions({ headerLeft: () => null, headerBackVisible: false });
  }, [endsTutorial, navigation]);

  async function save() {
    if (hasSaved.current) return;
    hasSaved.current = true;
    await saveAges();
    if (jobs.isAvailable) await jobs.handleSubmit();
    refetchChangedUser().catch(reportError);
  }

  const saveOnLeaving = useEffectEvent(save);
  useEffect(() => {
    const signIn = currentSignIn();
    return () => {
      if (signIn === currentSignIn()) void saveOnLeaving();
    };
  }, []);

  async function completeTutorial() {
    try {
      await client.mutate({ mutation: CompletePickupTutorialDocument });
    } catch (error) {
      return showFailureAlert(error, "通信に失敗しました");
    }
    // Before leaving: the first real set is chosen as soon as the tabs are back.
    await save();
    // Whatever becomes of the reading that the save has begun, the tutorial does not come again.
    writeIntoHeldMember(client, () => ({ needsShowPickupTutorial: false }));
    if (navigation.isFocused()) goHome();
  }
  const start = useOneAtATime(() => withLoadingAndBackIgnored(completeTutorial));

  return {
    showsRegion: !!featureFlags.featureFlagPreferencePrefecture,
    showsTrustMode: !!featureFlags.featureFlagTrustMode,
    ages,
    setAge,
    jobs,
    endsTutorial,
    start,
  };
}
