// Android may end the app behind the camera, and hands the photo to nobody at the next start: the system's record of
// who asked went with the app. So we note it, and find the file by ourselves.
import { memberVar } from "~/core/signIn/memberVar";
import { authVar } from "~/core/signIn/signInRecord";
import { getItem, removeItem, setItem } from "~/core/store/deviceStore";
import { findPickerFileSince } from "~/platform/pictures/localFiles";

type OpenCamera = { memberId?: number; slot: string; since: number };

const lostPhotoVar = memberVar<(OpenCamera & { address: string }) | undefined>(undefined);

/** Notes for which photo slot the camera is open. Nothing waits for that: a browser opens its chooser at once or never. */
export function notingSlot<T>(slot: string, takePhoto: () => Promise<T>) {
  const camera: OpenCamera = { memberId: authVar()?.id, slot, since: Date.now() };
  void setItem("CAMERA_OPEN_FOR", camera);
  return takePhoto().finally(() => removeItem("CAMERA_OPEN_FOR"));
}

/** Once, at the start. Gives the photo's address, if there is one. */
export async function findLostPhoto() {
  const camera = await getItem<OpenCamera>("CAMERA_OPEN_FOR");
  if (!camera) return undefined;
  void removeItem("CAMERA_OPEN_FOR");
  const address = findPickerFileSince(camera.since);
  if (address) lostPhotoVar({ ...camera, address });
  return address;
}

/** Gives that slot its photo, once. */
export async function takeLostPhoto(slot: string) {
  const photo = lostPhotoVar();
  if (photo?.slot !== slot || photo.memberId !== authVar()?.id) return undefined;
  lostPhotoVar(undefined);
  return photo.address;
}
