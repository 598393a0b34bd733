import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { Keyboard } from "react-native";
import { navigateWithReset } from "~/core/navigation/go";
import { isCelebritySignUpPending, setCelebritySignUpPending } from "~/core/store/deviceStore";
import { signUpInputVar, updateSignUpInput } from "~/features/registration/sign-up/signUpInput";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { leaveFlow } from "../documents/submitting/leaveFlow";
import { tellFailure, useDelivery } from "../documents/submitting/useDelivery";
import { celebrityFormVar, resetFormData, unfinishedStep } from "./celebrityForm";
import { failureTitle, sendApplication } from "./sendApplication";

const flow = ["CelebrityAuthIntro", "CelebrityBasicInfo", "CelebrityPhotoCapture", "CelebrityAdditionalInfo"] as const;

export function useSubmitCelebrityCertification() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const { deliver, noteUnderReview } = useDelivery("celebrityCertificationStatus");

  async function finish(isSignUp: boolean) {
    await setCelebritySignUpPending(false);
    // At sign-up this application stands for the one for membership too.
    noteUnderReview(currentUser?.status === "Unscreened" ? { status: "Screening" } : undefined);
    resetFormData();
    showAlertDialog("著名人認証の申請が完了しました", "審査結果は3営業日以内にお知らせいたします");
    if (!isSignUp) return leaveFlow(navigation, flow, { name: "MemberStatus" });

    navigateWithReset(navigation, "Screening");
    await updateSignUpInput({ isCelebrity: undefined });
  }

  return useOneAtATime(async () => {
    Keyboard.dismiss();
    const form = celebrityFormVar();
    const isIdentified = currentUser?.identificationStatus === "Passed";
    const step = unfinishedStep(form, isIdentified);
    if (step) return navigation.navigate(step, undefined, { pop: true });

    const isSignUp = await isCelebritySignUpPending();
    const outcome = await deliver(() =>
      sendApplication(client, {
        ...form,
        identification: isIdentified ? undefined : form.identification,
        profileImagePublicSetting: isSignUp ? signUpInputVar().profileImagePublicSetting : undefined,
      }),
    );
    if (outcome.isAccepted) await withLoadingAndBackIgnored(() => finish(isSignUp));
    else tellFailure(outcome.error, { told: failureTitle(outcome.error), reported: "著名人認証申請エラー" });
  });
}
