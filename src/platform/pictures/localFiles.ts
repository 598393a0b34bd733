import { File } from "expo-file-system";

/** Fails when the file cannot be read. */
export async function mediaTypeOf(address: string): Promise<string> {
  const file = new File(address);
  if (!file.exists) throw new Error("The file does not exist.");
  return file.type || "application/octet-stream";
}

type FilePart = { address: string; name: string; type: string };

/** Adds the file at `address` to a form that `fetch` is to send, under the given file name and media type. */
export async function appendFile(form: FormData, field: string, { address, name, type }: FilePart): Promise<void> {
  const bytes = await new File(address).bytes();
  // Expo's `fetch` refuses React Native's usual part with a `uri`, and takes this in place of a Blob.
  form.append(field, { name, type, bytes: async () => bytes } as unknown as Blob);
}
