import {
  type Control,
  type FieldErrors,
  type FieldPath,
  type FieldValues,
  get,
  type UseControllerProps,
} from "react-hook-form";

/** What ties a control to one field of a form. `defaultValue` is the field's value when the form gives none. */
export type Binding<Values extends FieldValues, Name extends FieldPath<Values>> = Pick<
  UseControllerProps<Values, Name>,
  "name" | "rules" | "defaultValue"
> & { control: Control<Values> };

/** A field's name may have points in it, and its error then lies deeper in the table. */
export const errorMessageOf = (errors: FieldErrors | undefined, name: string): string | undefined =>
  get(errors, `${name}.message`);
