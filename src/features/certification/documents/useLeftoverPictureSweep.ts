import { useEffect } from "react";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { findLostPhoto } from "~/member/pictures/lostPhoto";
import { deleteAllPictures } from "~/platform/pictures/localFiles";

/** Each form deletes its own pictures. This catches what a killed app, or a member who has gone, left on the phone. */
export function useLeftoverPictureSweep() {
  useEffect(() => {
    void findLostPhoto().then(deleteAllPictures);
    return onMemberLeft(() => deleteAllPictures());
  }, []);
}
