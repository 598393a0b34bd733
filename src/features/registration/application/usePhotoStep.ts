/*
 * Holds the state of the photo step and applies for screening from it. A privacy choice is written
 * with updateSignUpInput and comes back through the reactive read of the same input, so the step
 * has no second copy of it. Whether there is a main photo is local state.
 */
import { useReactiveVar } from "@apollo/client";
import { useState } from "react";
import { ProfileImagePublicSettingEnum } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { signUpInputVar, updateSignUpInput } from "../sign-up/signUpInput";
import { useStepOpened } from "../wizard/useStepOpened";
import { useApplyForScreening } from "./useApplyForScreening";

export function usePhotoStep() {
  const { currentUser } = useCurrentUser();
  const { applyForScreening } = useApplyForScreening();
  const [hasMainPhoto, setHasMainPhoto] = useState(false);
  useStepOpened();

  // The choice lives in the sign-up input, where a celebrity's later application reads it too.
  const {
    profileImagePublicSetting = ProfileImagePublicSettingEnum.All,
    isCelebrity,
    gender,
  } = useReactiveVar(signUpInputVar);

  // The gender of the sign-up input comes first, and the current user's is used where the input
  // has none.
  return {
    hasMainPhoto,
    setHasMainPhoto,
    privacy: {
      value: profileImagePublicSetting,
      isCelebrityRegistration: !!isCelebrity,
      gender: gender ?? currentUser?.gender,
      onChange: (choice: ProfileImagePublicSettingEnum) =>
        void updateSignUpInput({ profileImagePublicSetting: choice }),
    },
    // Sends the choice of the latest render, which is All as long as none has been made.
    apply: () => applyForScreening({ profileImagePublicSetting }),
  };
}
