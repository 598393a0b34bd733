/*
 * Joins the profile form to its save. The header gets the validity and the update function, while
 * the drawing component gets only what it needs to show and edit the fields.
 */
import { useFormState } from "react-hook-form";
import type { CurrentUser } from "~/api/records";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { useUpdateProfileForm } from "../form/useUpdateProfileForm";
import { useUpdateProfile } from "../save/useUpdateProfile";

/** The editor's form, with its "保存" in the header. */
export function useMyProfileEdit(member: CurrentUser) {
  // What is left in `form`, `valuesToSend` and `forgetEdits`, is for the save alone.
  const { control, saved, forgetIncomeEdit, ...form } = useUpdateProfileForm(member);
  const { isValid } = useFormState({ control });
  const updateProfile = useUpdateProfile(member, form);

  useSaveInHeader({ isValid, onSave: updateProfile });

  return { control, saved, forgetIncomeEdit };
}
