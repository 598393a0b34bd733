/*
 * Sits between the photo privacy controls and the caller's form. Most changes go straight through;
 * the one that would cost an old right waits in state until confirmed or declined.
 */
import { useState } from "react";
import type { ProfileImagePublicSettingEnum as Setting } from "~/api/generated";
import { type PrivacyHolder, privateSettingRights } from "./photoPrivacy";

export type PhotoPrivacyOptions = {
  value: Setting;
  onChange(value: Setting): void;
  /** For the editor only: in the registration nothing but `isCelebrityRegistration` entitles. */
  loggedInUser?: PrivacyHolder;
  isCelebrityRegistration?: boolean;
};

export function usePhotoPrivacy({
  value: selected,
  onChange,
  loggedInUser,
  isCelebrityRegistration,
}: PhotoPrivacyOptions) {
  const { mayUsePrivate, isGrandfathered } = privateSettingRights(loggedInUser, !!isCelebrityRegistration);
  const [awaitingConfirmation, setAwaitingConfirmation] = useState<Setting>();

  return {
    selected,
    mayUsePrivate,
    request(value: Setting) {
      // Looks at the form's current value: once the member has confirmed leaving Private, further
      // choices pass without another question.
      if (isGrandfathered && selected === "Private") setAwaitingConfirmation(value);
      else onChange(value);
    },
    isAsking: !!awaitingConfirmation,
    confirm() {
      if (awaitingConfirmation) onChange(awaitingConfirmation);
      // Clearing the held choice is what closes the modal.
      setAwaitingConfirmation(undefined);
    },
    decline: () => setAwaitingConfirmation(undefined),
  };
}
