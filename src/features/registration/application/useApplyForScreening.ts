import { useNavigation } from "@react-navigation/native";
import { type ApplyForScreeningInput, useApplyForScreeningV2Mutation } from "~/api/generated";
import { navigateWithReset } from "~/core/navigation/go";
import { isCelebritySignUpPending } from "~/core/store/deviceStore";
import { useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { applicationEvents } from "./applicationEvents";

export function useApplyForScreening() {
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const [sendApplication] = useApplyForScreeningV2Mutation();

  /** A celebrity applies at the end of the certification instead, from which the way back leads here. */
  function openCelebrityCertification() {
    const isIdentified = currentUser?.identificationStatus === "Passed";
    navigation.navigate(isIdentified ? "CelebrityPhotoCapture" : "CelebrityBasicInfo");
  }

  const { run, busy } = useOneAtATime(async (input: ApplyForScreeningInput) => {
    if (await isCelebritySignUpPending()) return openCelebrityCertification();
    try {
      await sendApplication({ variables: { input } });
    } catch (error) {
      return showFailureAlert(error, "プロフィール登録に失敗しました。");
    }
    applicationEvents(currentUser).forEach((event) => sendEvent(event));
    navigateWithReset(navigation, "Screening");
  });
  useAppLoading(busy);

  return { applyForScreening: run };
}
