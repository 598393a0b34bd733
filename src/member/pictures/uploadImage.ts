import { fetchInTime } from "~/core/requests/fetchInTime";
import { noteRefusedSignIn } from "~/core/signIn/refusedSignIn";
import { renewRefusedToken, renewTokenIfDue } from "~/core/signIn/renewToken";
import { authVar, currentSignIn } from "~/core/signIn/signInRecord";
import { appendFile, deletePicture, mediaTypeOf } from "~/platform/pictures/localFiles";
import { type PhotoSize, scaleToJpeg } from "~/platform/pictures/photos";

export type ImageUpload = {
  imageUri: string;
  uploadUrl: string;
  formData?: Record<string, string>;
  resizeOptions?: Partial<PhotoSize>;
};

const DEFAULT_WIDTH_PX = 800;

export const UNREADABLE_PICTURE_MESSAGE = "画像を処理できませんでした。別の画像を選択するか、もう一度お試しください。";

/** Gives the address of a copy that looks as the server gets it: what was transparent is black. */
export const jpegToSend = (imageUri: string, size?: ImageUpload["resizeOptions"]) =>
  scaleToJpeg(imageUri, { ...size, width: size?.width ?? DEFAULT_WIDTH_PX });

async function buildForm({ imageUri, formData = {}, resizeOptions }: ImageUpload) {
  const type = await mediaTypeOf(imageUri).catch((cause) => {
    throw new Error(UNREADABLE_PICTURE_MESSAGE, { cause });
  });
  const address = await jpegToSend(imageUri, resizeOptions);

  const form = new FormData();
  // Name and type are the picked file's although the bytes are JPEG: the server may rely on either.
  const name = imageUri.slice(imageUri.lastIndexOf("/") + 1);
  // From here on the form holds the bytes.
  await appendFile(form, "file", { address, name, type }).finally(() => deletePicture(address));
  for (const [field, text] of Object.entries(formData)) form.append(field, text);
  return form;
}

/** A web page that answers in the server's place, such as a network's own login, comes with status 200 too. */
export const isAccepted = ({ ok, headers }: Response) => ok && !/^text\/html/i.test(headers.get("content-type") ?? "");

/**
 * Scales a local picture and posts it as the member. Gives the response whatever its status, and catches nothing.
 * When the sign-in is refused it never ends, like every request of a member who has left.
 */
export async function uploadImage(upload: ImageUpload): Promise<Response> {
  const signIn = currentSignIn();
  const body = await buildForm(upload);

  const isStillSignedIn = (await renewTokenIfDue()) && currentSignIn() === signIn;
  const accessToken = authVar()?.accessToken;
  if (!accessToken || !isStillSignedIn) throw new Error("The sign-in ended before the picture was sent.");

  const post = () =>
    fetchInTime(upload.uploadUrl, {
      method: "POST",
      // No "Content-Type": set by hand, it would go out without its boundary.
      headers: { Authorization: `Bearer ${authVar()?.accessToken}` },
      body,
    });
  let response = await post();
  if (response.status === 401 && (await renewRefusedToken({ signIn, accessToken }))) response = await post();
  if (response.status !== 401) return response;

  noteRefusedSignIn(signIn);
  return new Promise(() => {});
}
