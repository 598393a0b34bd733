/*
 * Gives the handler that submits the celebrity application from the form's shared variable. An
 * unfinished form takes the member back to the step that lacks something before anything is sent.
 * Otherwise the sending and the closing steps are handed to `deliver`, and an outcome other than
 * "done" is told to the member. Where the flow ends depends on the member's status: those already
 * using the app go to MemberStatus, others to Screening.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { Keyboard } from "react-native";
import { UserInfoForIdentifyDocument, type UserInfoForIdentifyQuery } from "~/api/generated";
import { navigateWithReset } from "~/core/navigation/go";
import { signUpInputVar, updateSignUpInput } from "~/features/registration/sign-up/signUpInput";
import { writeIntoHeldMember } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import type { Client } from "~/member/current/serverReads";
import { hasProvenIdentity } from "~/member/model/screening";
import { USING_USER_STATUSES } from "~/member/model/userStatus";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { leaveFlow } from "../documents/submitting/leaveFlow";
import { tellFailure, useDelivery } from "../documents/submitting/useDelivery";
import { celebrityFormVar, resetFormData, unfinishedStep } from "./celebrityForm";
import { failureTitle, sendApplication } from "./sendApplication";

const flow = ["CelebrityAuthIntro", "CelebrityBasicInfo", "CelebrityPhotoCapture", "CelebrityAdditionalInfo"] as const;

/** An identified member has skipped the step that asks for the name. */
async function nameOnRecord(client: Client) {
  const query = UserInfoForIdentifyDocument;
  // With "no-cache" Apollo neither answers from its cache nor writes the result there, so the name
  // is the server's current one and is not kept in the cache.
  const { data } = await client.query<UserInfoForIdentifyQuery>({ query, fetchPolicy: "no-cache" });
  const { lastName, firstName } = data.userInfoForIdentify ?? {};
  // A missing record or name becomes an empty string, so both fields stay strings.
  return { lastName: lastName ?? "", firstName: firstName ?? "" };
}

export function useSubmitCelebrityCertification() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const deliver = useDelivery("celebrityCertificationStatus");
  const status = currentUser?.status;
  const isSignUp = status === "Unscreened";

  async function finish() {
    resetFormData();
    showAlertDialog("著名人認証の申請が完了しました", "審査結果は3営業日以内にお知らせいたします");
    if (status && USING_USER_STATUSES.includes(status)) return leaveFlow(navigation, flow, { name: "MemberStatus" });

    // At sign-up this application stands for the one for membership too.
    if (isSignUp) writeIntoHeldMember(client, () => ({ status: "Screening" }));
    // This is also reached with a status that is neither in use nor "Unscreened", or with none;
    // the held member is then left unchanged.
    navigateWithReset(navigation, "Screening");
    await updateSignUpInput({ isCelebrity: undefined });
  }

  return useOneAtATime(async () => {
    Keyboard.dismiss();
    // Read at the press and not while rendering, so the handler sees the latest answers.
    const form = celebrityFormVar();
    const isIdentified = hasProvenIdentity(currentUser);
    const step = unfinishedStep(form, isIdentified);
    // With `pop` the navigator goes back to that step if it is already in the stack, instead of
    // putting a second one on top.
    if (step) return navigation.navigate(step, undefined, { pop: true });

    // The order of the spreads matters: the name on record comes after the form and replaces its
    // name, while for an unidentified member `false` is spread, which adds nothing. An identified
    // member's identification is set to undefined even if the form holds one, so its path is sent
    // as null.
    const sendForm = async () =>
      sendApplication(client, {
        ...form,
        ...(isIdentified && (await nameOnRecord(client))),
        identification: isIdentified ? undefined : form.identification,
        profileImagePublicSetting: isSignUp ? signUpInputVar().profileImagePublicSetting : undefined,
      });
    const outcome = await deliver(sendForm, finish);
    if (outcome.kind !== "done")
      tellFailure(outcome.error, { told: failureTitle(outcome.error), reported: "著名人認証申請エラー" });
  });
}
