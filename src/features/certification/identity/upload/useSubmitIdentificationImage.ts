/*
 * Sends an identity paper after the member confirms it. The submission count picks the question
 * and is handed on to the next screen. Once confirmed, the selfie, if there is one, is stored
 * first and its path travels with the paper. Failures end in a message to the member.
 */
import { CommonActions, useNavigation } from "@react-navigation/native";
import { stackFor } from "~/core/navigation/go";
import { Constants } from "~/core/settings/constants";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import type { LegalName } from "../../documents/NameFields";
import { askToSubmit } from "../../documents/submitting/askToSubmit";
import { storePicture, submitPicture, UPLOAD_FAILED_MESSAGE, UploadFailure } from "../../documents/submitting/uploads";
import { tellFailure, useDelivery } from "../../documents/submitting/useDelivery";
import { questionAfter } from "./identityTexts";

export type IdentityValues = LegalName & { birthday: string };

type Submission = IdentityValues & { imageUri: string; selfieImageUri?: string };

const SELFIE_FAILED_MESSAGE = "セルフィー画像のアップロードに失敗しました";

/** Selfies have no storage of their own: they go to the celebrities'. */
function storeSelfie(uri: string) {
  const uploadUrl = Constants.API_URL.UPLOAD_CELEBRITY_CERTIFICATION_IMAGE_FOR_STORAGE;
  // Whatever goes wrong here, even an error unrelated to a refusal, becomes an UploadFailure with
  // the selfie message, so the member knows which picture failed.
  return storePicture(uri, uploadUrl, { refused: SELFIE_FAILED_MESSAGE, noPath: SELFIE_FAILED_MESSAGE }).catch(() => {
    throw new UploadFailure(SELFIE_FAILED_MESSAGE);
  });
}

async function send({ imageUri, selfieImageUri, lastName, firstName, birthday }: Submission) {
  // Must finish before the paper is submitted, because the stored path is one of its fields; if it
  // throws, the paper is not sent.
  const selfie = selfieImageUri ? { selfieImagePath: await storeSelfie(selfieImageUri) } : undefined;
  const fields = { lastName, firstName, birthday, ...selfie };
  await submitPicture(imageUri, Constants.API_URL.SUBMIT_IDENTIFICATION_IMAGE, fields);
}

export function useSubmitIdentificationImage() {
  const navigation = useNavigation();
  const { currentUser, isMan } = useCurrentUser();
  const { sendEventByGender } = useUserEvent();
  const deliver = useDelivery("identificationStatus");

  return useOneAtATime(async (submission: Submission) => {
    const submitCount = currentUser?.userComputed?.identificationImageSubmitCount ?? 0;
    // Logged before the question, so a member who then declines is counted too.
    sendEventByGender({
      isMan,
      event: UserEvent.SubmitIdentification,
      eventByMan: UserEvent.SubmitIdentificationByMan,
      eventByWoman: UserEvent.SubmitIdentificationByWoman,
    });
    if (!(await askToSubmit(questionAfter(submitCount)))) return;

    function openOverview() {
      // Uses the count read before sending, so the first submission still gives true here even if
      // the record has been refreshed since.
      const params = { isFirstIdentificationImageSubmitted: submitCount === 0 };
      const routes = stackFor({ name: "MemberStatus", params });
      // Skipped when the member has moved to another screen, which a reset would pull away. The
      // last route is shown: two routes give index 1.
      if (navigation.isFocused()) navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    }

    const outcome = await deliver(() => send(submission), openOverview);
    if (outcome.kind === "done") return;
    // Only an UploadFailure carries words meant for the member; other errors get the general
    // message.
    const told = outcome.error instanceof UploadFailure ? outcome.error.message : UPLOAD_FAILED_MESSAGE;
    tellFailure(outcome.error, { told, reported: "画像アップロード失敗" });
  });
}
