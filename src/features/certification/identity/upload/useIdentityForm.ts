/*
 * Joins the name fields, the held pictures and the submission into one object for a form to
 * render.
 */
import { useForm, useFormState } from "react-hook-form";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useHeldPicture } from "../../documents/pictures/documentPicture";
import { type IdentityValues, useSubmitIdentificationImage } from "./useSubmitIdentificationImage";

export function useIdentityForm(birthday: string) {
  const needsSelfie = !!useCurrentUser().currentUser?.isRescreening;
  const paper = useHeldPicture();
  const selfie = useHeldPicture();
  // The form reads its defaults once, so a birthday that changes after the first render does not
  // reach the values.
  const { control, handleSubmit } = useForm<IdentityValues>({
    mode: "onChange",
    defaultValues: { lastName: "", firstName: "", birthday },
  });
  const { isValid, errors } = useFormState({ control });
  const submission = useSubmitIdentificationImage();

  const imageUri = paper.picture?.uri;
  // Left undefined unless rescreening, so no selfie is uploaded or sent for an ordinary
  // submission.
  const selfieImageUri = needsSelfie ? selfie.picture?.uri : undefined;

  return {
    control,
    errors,
    paper,
    selfie: needsSelfie ? selfie : undefined,
    canSubmit: isValid && !!imageUri && (!needsSelfie || !!selfieImageUri) && !submission.busy,
    submit: handleSubmit((values) => imageUri && submission.run({ ...values, imageUri, selfieImageUri })),
  };
}
