// The answers of the three steps. They outlive the steps, but not the member's stay on this phone.
import { useReactiveVar } from "@apollo/client";
import { memberVar } from "~/core/signIn/memberVar";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import type { LegalName } from "../documents/NameFields";
import { type DocumentPicture, discardPicture, type SlotProps } from "../documents/pictures/documentPicture";

const pictureFields = ["identification", "selfie", "officialDocument"] as const;
type PictureField = (typeof pictureFields)[number];

export type ActivityTexts = { stageName: string; snsAccountUrl: string; invitationCode: string; remarks: string };

export type CelebrityForm = LegalName & ActivityTexts & Partial<Record<PictureField, DocumentPicture>>;

const emptyForm: CelebrityForm = {
  lastName: "",
  firstName: "",
  stageName: "",
  snsAccountUrl: "",
  invitationCode: "",
  remarks: "",
};

// Listens before the variable does, which then no longer knows the pictures.
onMemberLeft(resetFormData);

export const celebrityFormVar = memberVar(emptyForm);

/** A picture that the record lets go of is deleted from the phone. */
function replaceForm(next: CelebrityForm) {
  const former = celebrityFormVar();
  celebrityFormVar(next);
  for (const field of pictureFields) if (former[field] !== next[field]) discardPicture(former[field]);
}

export const updateFormData = (part: Partial<CelebrityForm>) => replaceForm({ ...celebrityFormVar(), ...part });

export function resetFormData() {
  replaceForm(emptyForm);
}

export function useFormPicture(field: PictureField): SlotProps {
  return {
    picture: useReactiveVar(celebrityFormVar)[field],
    onChange: (picture) => updateFormData({ [field]: picture }),
  };
}

/** The earlier step that has still to be done. An identity that was withdrawn meanwhile makes the first one due. */
export function unfinishedStep({ identification, selfie, lastName, firstName }: CelebrityForm, isIdentified: boolean) {
  const hasIdentity = !!identification && ![lastName, firstName].some(isEmptyStrAfterTrim);
  if (!isIdentified && !hasIdentity) return "CelebrityBasicInfo";
  return selfie ? undefined : "CelebrityPhotoCapture";
}
