import type { Message } from "~/api/records";
import { Constants } from "~/core/settings/constants";
import { uploadImage } from "~/features/profile-edit/photos/uploadImage";
import { refreshMatchLists } from "~/member/current/serverReads";
import { hasMessageOf } from "../model/messages";
import { heldMessagesOf } from "./heldMessages";
import { readMessages, type Writer } from "./readMessages";

/** Gives the failure, or nothing once the server has the picture. */
export async function sendPicture(writer: Writer, imageUri: string): Promise<{ error: unknown } | undefined> {
  const { client, myId, matchId } = writer;
  const before = heldMessagesOf(matchId);
  const countMine = (messages: readonly Message[]) =>
    messages.filter(({ type, userId }) => type === "Image" && userId === myId).length;

  try {
    const formData = { matchId: String(matchId) };
    const response = await uploadImage({ imageUri, uploadUrl: Constants.API_URL.UPLOAD_IMAGE_MESSAGE, formData });
    if (!response.ok) return { error: new Error(`The picture was answered with ${response.status}.`) };
  } catch (error) {
    // Perhaps only the answer was lost.
    const after = await readMessages(writer).catch(() => before);
    if (countMine(after) <= countMine(before)) return { error };
  }
  if (!hasMessageOf(before, myId)) refreshMatchLists(client);
}
