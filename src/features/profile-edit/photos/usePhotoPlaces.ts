import { useState } from "react";
import { useRemoveProfileImageMutation } from "~/api/generated";
import type { ResizedProfileImage } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { type Changes, type Photo, placesOf } from "./photoPlaces";

/** The member's photos by place. An upload or a removal shows at once, and the record takes over when it has caught up. */
export function usePhotoPlaces() {
  const { currentUser, refetchCurrentUser } = useCurrentUser();
  const [removeProfileImage] = useRemoveProfileImageMutation();
  const [added, setAdded] = useState<Changes["added"]>([]);
  const [removedIds, setRemovedIds] = useState<Changes["removedIds"]>([]);
  // The file on the phone needs no loading, wherever its photo moves.
  const [pickedAddressById, setPickedAddressById] = useState<Record<number, string>>({});

  const stored = currentUser?.resizedProfileImages ?? [];
  const places = placesOf(stored, { added, removedIds });

  useOnFocus(() => void refetchCurrentUser().catch(reportError));

  async function readUntil(hasCaughtUp: (photos: ResizedProfileImage[]) => boolean) {
    const member = await refetchCurrentUser();
    // It may have joined an older reading, such as the one that the return from the phone's chooser starts.
    if (!hasCaughtUp(member?.resizedProfileImages ?? [])) await refetchCurrentUser();
  }

  /** `photo` is missing when the server's answer could not be read: the slot then waits for the record. */
  function addPhoto(place: number, pickedAddress: string, photo: Photo | undefined) {
    if (photo) {
      setAdded((others) => [...others, { place, photo }]);
      setPickedAddressById((others) => ({ ...others, [photo.id]: pickedAddress }));
    }
    const newestId = Math.max(0, ...stored.map(({ id }) => id), ...added.map((other) => other.photo.id));
    readUntil((photos) => photos.some(({ id }) => id > newestId))
      .then(() => setAdded((others) => others.filter((other) => other.photo !== photo)))
      .catch(reportError);
  }

  async function removePhoto({ id: profileImageId }: Photo) {
    await removeProfileImage({ variables: { removeProfileImageInput: { profileImageId } } });
    setRemovedIds((others) => [...others, profileImageId]);
    readUntil((photos) => photos.every(({ id }) => id !== profileImageId)).catch(reportError);
  }

  return {
    places,
    pictureOf: (photo: Photo) => pickedAddressById[photo.id] ?? photo.imageUrlMediumNonBlur,
    addPhoto,
    removePhoto,
  };
}
