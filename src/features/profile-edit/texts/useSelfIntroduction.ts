import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showUnderReviewAlert } from "../rows/screeningAlerts";

/** The self introduction that the member sent in last, whether it has passed or not. */
export function useSelfIntroduction() {
  const navigation = useNavigation();
  const latest = useCurrentUser().currentUser?.latestSelfIntroduction;

  function openInput() {
    navigation.navigate("SelfIntroductionInput", {
      selfIntroduction: latest?.selfIntroduction ?? "",
      selfIntroductionStatus: latest?.status,
      failedReason: latest?.failedReason,
    });
  }

  return {
    selfIntroductionValue: latest?.selfIntroduction,
    selfIntroductionStatus: latest?.status,
    onPressSelfIntroduction: latest?.status === "Screening" ? showUnderReviewAlert : openInput,
    /** An applicant is not told about the screening, and may go on writing. */
    onPressSelfIntroductionFromRegistration: openInput,
  };
}
