/*
 * Uploads the pictures of a celebrity application and then sends the application with the paths
 * the storage gave them. The uploads come first because the mutation carries paths, not files; if
 * one of them fails, the mutation is not sent. What was thrown can then be turned into a title for
 * the member by failureTitle.
 */
import { ApplyForCelebrityCertificationDocument, type ApplyForCelebrityCertificationInput } from "~/api/generated";
import { serverMessage } from "~/core/serverErrors";
import { Constants } from "~/core/settings/constants";
import type { Client } from "~/member/current/serverReads";
import { UNREADABLE_PICTURE_MESSAGE } from "~/member/pictures/uploadImage";
import type { DocumentPicture } from "../documents/pictures/documentPicture";
import { storePicture, UploadFailure } from "../documents/submitting/uploads";
import type { CelebrityForm } from "./celebrityForm";

type Application = CelebrityForm & Pick<ApplyForCelebrityCertificationInput, "profileImagePublicSetting">;

function pathOf(picture: DocumentPicture | undefined, label: string) {
  // A picture the form does not hold becomes null in the input, without an upload.
  if (!picture) return null;
  return storePicture(picture.uri, Constants.API_URL.UPLOAD_CELEBRITY_CERTIFICATION_IMAGE_FOR_STORAGE, {
    refused: `${label}のアップロードに失敗しました`,
    noPath: `${label}のアップロードが完了しませんでした`,
  });
}

export async function sendApplication(client: Client, application: Application) {
  // The rest, `answers`, is spread into the input as it is, so whatever the input names
  // differently or needs as a path has to be taken out here.
  const { identification, selfie, officialDocument, firstName, lastName, ...answers } = application;
  // The uploads run side by side, but the results keep the order of the calls, so both lists must
  // stay in step.
  const [identificationImagePath, idSelfieImagePath, officialDocumentImagePath] = await Promise.all([
    pathOf(identification, "身分証明書画像"),
    pathOf(selfie, "自撮り写真"),
    pathOf(officialDocument, "公式書類画像"),
  ]);

  const input: ApplyForCelebrityCertificationInput = {
    ...answers,
    paths: [],
    identificationImagePath,
    idSelfieImagePath,
    officialDocumentImagePath,
    profileVisibility: "PUBLIC",
    firstRealName: firstName,
    lastRealName: lastName,
  };
  await client.mutate({ mutation: ApplyForCelebrityCertificationDocument, variables: { input } });
}

/** Any other failure's own message could be English. */
export function failureTitle(error: unknown) {
  const isOurs =
    error instanceof UploadFailure || (error instanceof Error && error.message === UNREADABLE_PICTURE_MESSAGE);
  return isOurs ? error.message : (serverMessage(error) ?? "申請中にエラーが発生しました");
}
