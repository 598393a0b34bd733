import { useState } from "react";
import { useRemoveProfileImageMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { sendOnce } from "~/core/requests/sendOnce";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { newestIdOf, type Photo, placesOf } from "./photoPlaces";

/** The member's photos by place. An upload or a removal shows at once, and the record takes over when it has caught up. */
export function usePhotoPlaces() {
  const { currentUser, refetchCurrentUser, refetchChangedUser } = useCurrentUser();
  const [removeProfileImage] = useRemoveProfileImageMutation();
  // Both are kept for good: the return from the phone's chooser reads the member too, and that answer may come last.
  const [added, setAdded] = useState<{ place: number; photo: Photo; localAddress: string }[]>([]);
  const [removedIds, setRemovedIds] = useState<number[]>([]);
  const stored = currentUser?.resizedProfileImages ?? [];

  useOnFocus(() => void refetchCurrentUser().catch(reportError));

  /** Also after a failure: perhaps only the answer was lost. */
  const readAgain = () => void refetchChangedUser().catch(reportError);

  /** Without the server's answer, the slot waits for the member's record. */
  async function addPhoto(place: number, localAddress: string, answered: Photo | undefined) {
    const formerId = newestIdOf([...stored, ...added.map(({ photo }) => photo)]);
    const reading = refetchChangedUser().catch(reportError);
    const photo = answered ?? (await reading)?.resizedProfileImages.find(({ id }) => id > formerId);
    if (photo) setAdded((others) => [...others, { place, photo, localAddress }]);
  }

  async function removePhoto({ id: profileImageId }: Photo) {
    const outcome = await sendOnce({
      name: `removePhoto ${profileImageId}`,
      send: () => removeProfileImage({ variables: { removeProfileImageInput: { profileImageId } } }),
      hasArrived: async () => {
        const reread = await refetchChangedUser();
        return !!reread && reread.resizedProfileImages.every(({ id }) => id !== profileImageId);
      },
    });
    readAgain();
    if (outcome.kind !== "done") throw outcome.error;
    setRemovedIds((others) => [...others, profileImageId]);
  }

  return {
    places: placesOf(stored, { added, removedIds }),
    /** The file on the phone needs no loading, wherever its photo moves. */
    pictureOf: ({ id, imageUrlMediumNonBlur, imageUrlMedium }: Photo) =>
      added.find(({ photo }) => photo.id === id)?.localAddress ?? imageUrlMediumNonBlur ?? imageUrlMedium,
    addPhoto,
    removePhoto,
    readAgain,
  };
}
