import { Directory, File, Paths } from "expo-file-system";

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

function deleteIfThere(entry: () => File | Directory) {
  try {
    entry().delete();
  } catch {
    // It has gone already, or goes with its folder at the next start.
  }
}

/** Deletes a picture that the app has made or copied. What lies outside its cache is the member's own, and stays. */
export function deletePicture(address: string): void {
  const isOurs = address.startsWith(Paths.cache.uri) && !address.includes("..");
  if (isOurs) deleteIfThere(() => new File(address));
}

const PICKER_FOLDER = "ImagePicker";

function pickerFiles() {
  try {
    return new Directory(Paths.cache, PICKER_FOLDER).list() as File[]; // It makes no folders there.
  } catch {
    return []; // The picker has not made its folder yet.
  }
}

function deletePickerFiles(isSpared: (name: string) => boolean) {
  for (const file of pickerFiles()) if (!isSpared(file.name)) deleteIfThere(() => file);
}

/** The newest picture that the camera or the crop editor has written since that moment. */
export function findPickerFileSince(moment: number): string | undefined {
  const timeOf = (file: File) => file.modificationTime ?? 0;
  const written = pickerFiles().filter((file) => file.size > 0 && timeOf(file) >= moment);
  return written.sort((one, other) => timeOf(other) - timeOf(one))[0]?.uri;
}

/** Android's crop editor leaves a copy that the picker never names. What this gives deletes all new files but one. */
export function watchPickerFiles(): (keptAddress: string | undefined) => void {
  const former = new Set(pickerFiles().map(({ name }) => name));
  return (keptAddress) => deletePickerFiles((name) => former.has(name) || !!keptAddress?.endsWith(name));
}

/** Deletes all that the camera, the picker and the image processor have written, but for one picture. */
export function deleteAllPictures(keptAddress?: string): void {
  for (const name of ["Camera", "ImageManipulator"]) deleteIfThere(() => new Directory(Paths.cache, name));
  deletePickerFiles((name) => !!keptAddress?.endsWith(name));
}
