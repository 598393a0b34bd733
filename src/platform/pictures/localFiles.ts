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
    return new Directory(Paths.cache, PICKER_FOLDER).list();
  } catch {
    return []; // The picker has not made its folder yet.
  }
}

/** Android's crop editor leaves a copy that the picker never names. What this gives deletes all new files but one. */
export function watchPickerFiles(): (keptAddress: string | undefined) => void {
  const former = new Set(pickerFiles().map(({ name }) => name));
  return (keptAddress) => {
    const leftovers = pickerFiles().filter(({ name }) => !former.has(name) && !keptAddress?.endsWith(name));
    for (const file of leftovers) deleteIfThere(() => file);
  };
}

/** Deletes all that the camera, the picker and the image processor have written. Each makes its folder anew. */
export function deleteAllPictures(): void {
  for (const name of ["Camera", PICKER_FOLDER, "ImageManipulator"])
    deleteIfThere(() => new Directory(Paths.cache, name));
}
