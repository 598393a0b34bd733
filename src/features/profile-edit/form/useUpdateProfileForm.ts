import { type Control, useForm } from "react-hook-form";
import type { UpdateProfileInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { useUnreadSaves } from "../save/unreadSaves";
import { withChanges } from "../visibility/commentVisibility";
import { recordedValuesOf } from "./startingProfile";

export type ProfileFormControl = Control<UpdateProfileInput>;

/** Of the comments the form holds only those that were touched, or the first touch would tie them all. */
const formValuesOf = (saved: UpdateProfileInput) => ({ ...saved, referralCommentVisibility: [] });

/**
 * The form is sent whole, so every field that the member has not touched follows the record: an old value would undo
 * what was saved on another screen or phone. Only to be made inside `WithOwnRecord`.
 */
export function useUpdateProfileForm(member: CurrentUser) {
  const saved: UpdateProfileInput = { ...recordedValuesOf(member), ...useUnreadSaves(member) };
  const { control, getValues, reset, resetField } = useForm<UpdateProfileInput>({
    mode: "onChange",
    values: formValuesOf(saved),
    resetOptions: { keepDirtyValues: true },
  });

  /** `latest` is a newer record than the one that was drawn. */
  function valuesToSend(latest?: CurrentUser): UpdateProfileInput {
    const recorded = latest ? recordedValuesOf(latest) : saved;
    reset(formValuesOf(recorded));
    const { referralCommentVisibility: changes, ...values } = getValues();
    return { ...values, referralCommentVisibility: withChanges(recorded.referralCommentVisibility, changes) };
  }

  return {
    control,
    saved,
    valuesToSend,
    /** After a raise has been taken back: the form may still hold it from a save whose answer was lost. */
    forgetIncomeEdit: () => resetField("income"),
    /** After a save, from which on the record leads again. */
    forgetEdits: () => reset(undefined, { keepDirtyValues: false, keepFieldsRef: true }),
  };
}
