// React Native's own share call drops the link on Android, and calls a dismissed sheet a share.
import Share from "react-native-share";

/** `url` is a link or the address of a picture on this device. */
export type ShareContent = { title?: string; message: string; url?: string };

/** Answers whether the member really shared. */
export async function openShareSheet({ title = "", message, url }: ShareContent): Promise<boolean> {
  const { success } = await Share.open({ title, message, ...(url && { url }), failOnCancel: false });
  return success;
}
