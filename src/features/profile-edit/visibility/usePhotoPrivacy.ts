import { useState } from "react";
import type { ProfileImagePublicSettingEnum as Setting } from "~/api/generated";
import { type PrivacyHolder, privateSettingRights } from "./photoPrivacy";

export type PhotoPrivacyOptions = {
  /** Read once. */
  defaultValue: Setting;
  onChange(value: Setting): void;
  /** For the editor only: in the registration nothing but `isCelebrityRegistration` entitles. */
  loggedInUser?: PrivacyHolder;
  isCelebrityRegistration?: boolean;
};

export function usePhotoPrivacy({
  defaultValue,
  onChange,
  loggedInUser,
  isCelebrityRegistration,
}: PhotoPrivacyOptions) {
  const { mayUsePrivate, isGrandfathered } = privateSettingRights(loggedInUser, !!isCelebrityRegistration);
  const [selected, setSelected] = useState(defaultValue);
  const [awaitingConfirmation, setAwaitingConfirmation] = useState<Setting>();

  function apply(value: Setting) {
    setSelected(value);
    onChange(value);
  }

  return {
    selected,
    mayUsePrivate,
    request(value: Setting) {
      if (isGrandfathered && selected === "Private") setAwaitingConfirmation(value);
      else apply(value);
    },
    isAsking: !!awaitingConfirmation,
    confirm() {
      if (awaitingConfirmation) apply(awaitingConfirmation);
      setAwaitingConfirmation(undefined);
    },
    decline: () => setAwaitingConfirmation(undefined),
  };
}
