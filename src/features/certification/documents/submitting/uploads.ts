import { currentSignIn } from "~/core/signIn/signInRecord";
import { isAccepted, uploadImage } from "~/member/pictures/uploadImage";

const DOCUMENT_WIDTH_PX = 1000;

/** An upload that is known to have failed. Its message is meant for the member. */
export class UploadFailure extends Error {}

/** Fails when no answer came. Like every request of a member who has left, it then never ends. */
async function uploadDocument(imageUri: string, uploadUrl: string, formData?: Record<string, string>) {
  const signIn = currentSignIn();
  const upload = uploadImage({ imageUri, uploadUrl, formData, resizeOptions: { width: DOCUMENT_WIDTH_PX } });
  return upload.finally(() => currentSignIn() !== signIn && new Promise(() => {}));
}

export const UPLOAD_FAILED_MESSAGE = "アップロードに失敗しました";

/** Sends a picture straight to the operator. */
export async function submitPicture(imageUri: string, uploadUrl: string, fields: Record<string, string>) {
  const response = await uploadDocument(imageUri, uploadUrl, fields);
  if (!isAccepted(response)) throw new UploadFailure(UPLOAD_FAILED_MESSAGE);
}

/** The messages for an upload that was refused, and for one that was accepted without a path. */
type StorageFailures = { refused: string; noPath: string };

/** Puts a picture into the server's storage, and gives the path by which a submission names it. */
export async function storePicture(imageUri: string, uploadUrl: string, failures: StorageFailures): Promise<string> {
  const response = await uploadDocument(imageUri, uploadUrl);
  const answer = response.ok ? await response.json().catch(() => undefined) : undefined;
  if (answer === undefined) throw new UploadFailure(failures.refused);
  if (!answer?.path || typeof answer.path !== "string") throw new UploadFailure(failures.noPath);
  return answer.path;
}
