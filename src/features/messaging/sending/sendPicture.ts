import { Constants } from "~/core/settings/constants";
import { isAccepted, uploadImage } from "~/member/pictures/uploadImage";
import { deliver, lookFor } from "./deliver";
import { outbox } from "./outbox";
import type { Writer } from "./readMessages";

async function upload(matchId: number, imageUri: string) {
  const formData = { matchId: String(matchId) };
  const response = await uploadImage({ imageUri, uploadUrl: Constants.API_URL.UPLOAD_IMAGE_MESSAGE, formData });
  if (!isAccepted(response)) throw new Error(`The picture was answered with ${response.status}.`);
}

/** `told` is what the member has to know, and `message` what follows from it. */
type Unsent = { told: string; message?: string; error?: unknown };

/** Gives why the picture did not go out, or nothing once the server has it. */
export async function sendPicture(writer: Writer, imageUri: string): Promise<Unsent | undefined> {
  const { matchId } = writer;
  // Nobody can tell whether this is the same picture once more. So the member sees the earlier one, and decides.
  const earlierTry = outbox.messagesOf(matchId, "unconfirmed").find(({ type }) => type === "Image");
  const earlier = earlierTry && (await lookFor(writer, earlierTry));
  if (earlier?.isThere) {
    return {
      told: "前回の画像はすでに届いています",
      message: "今回選んだ画像は送信していません。別の画像の場合は、もう一度お送りください",
    };
  }

  const failure = earlier?.error
    ? { error: earlier.error }
    : await deliver(writer, { type: "Image", body: imageUri }, () => upload(matchId, imageUri));
  return failure && { ...failure, told: "アップロードに失敗しました" };
}
