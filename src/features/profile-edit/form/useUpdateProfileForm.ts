import { type Control, useForm } from "react-hook-form";
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { jobFieldsOf, startingValuesOf } from "./startingValues";

export type ProfileFormControl = Control<UpdateProfileInput>;

/** Filled once, so only to be made inside `WithOwnRecord`. Later readings of the member leave the edits alone. */
export function useUpdateProfileForm(member: CurrentUser) {
  const { control, getValues, setValue } = useForm<UpdateProfileInput>({
    mode: "onChange",
    defaultValues: startingValuesOf(member),
  });

  /** The job and the company may have been changed since the form was filled; the old ones would undo that. */
  const valuesToSend = (): UpdateProfileInput => ({ ...getValues(), ...jobFieldsOf(member) });

  return { control, setValue, valuesToSend };
}
