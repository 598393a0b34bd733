import { useNavigation } from "@react-navigation/native";
import { useGetStartMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { isAge25To40 } from "~/member/analytics/targetGroups";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

/** Begins the membership of an applicant who has passed. It may be repeated: the server grants nothing twice. */
export function useGetStartUsecase() {
  const navigation = useNavigation();
  const { currentUser, isMan, refetchChangedUser, refetchOffers } = useCompositedCurrentUser();
  const { sendEvent, sendEventByGender } = useUserEvent();
  const [sendGetStart] = useGetStartMutation();

  const { run: getStart, busy: loading } = useOneAtATime(async () => {
    try {
      await sendGetStart();
      // This read belongs to the start: with a record that still says Passed, the tabs send the member back.
      await Promise.all([refetchChangedUser(), refetchOffers().catch(() => {})]);
    } catch (error) {
      showFailureAlert(error, "通信に失敗しました。");
      return reportError(error);
    }

    navigateWithReset(navigation, "Home");
    sendEventByGender({
      isMan,
      event: UserEvent.PassedScreening,
      eventByMan: UserEvent.PassedScreeningByMan,
      eventByWoman: UserEvent.PassedScreeningByWoman,
    });
    if (isMan && isAge25To40(currentUser?.age ?? 0)) sendEvent(UserEvent.PassedScreeningBy25_40yMan);
  });

  return { getStart, loading };
}
