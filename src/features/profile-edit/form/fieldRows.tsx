// The rows that edit one field of the profile form in place.
import type { UpdateProfileInput } from "~/api/generated";
import { NOT_SET } from "~/member/labels/labels";
import { notNoneRegexp } from "~/member/master/options";
import type { Option } from "~/ui/forms/option";
import { Picker } from "~/ui/forms/Picker";
import { TextInput } from "~/ui/forms/TextInput";
import type { IconName } from "~/ui/icons/iconNames";
import { rowLook, textRowLook } from "../rows/rowLook";
import { type BonusItem, firstFillBadge, type FormOwner } from "./firstFill";
import type { ProfileFormControl } from "./useUpdateProfileForm";

/**
 * Extends what the badge needs, so a row can hand its own props straight to `firstFillBadge`.
 */
export type SectionProps = FormOwner & { control: ProfileFormControl };

type Field = keyof UpdateProfileInput;
type RowProps<Name> = SectionProps & { name: Name; label: string; icon: IconName };
/**
 * `Extract` drops null and undefined from the field's type, which ties the options to the strings
 * that this one field accepts.
 */
type Choices<Name extends Field> = { items: readonly Option<Extract<UpdateProfileInput[Name], string>>[] };

/**
 * Both checks are needed: "None" is a filled string, so `required` alone would let it pass.
 */
export const mustBeChosen = { required: true, pattern: notNoneRegexp };

/**
 * The name has to be a form field and a bonus item, since it serves for both. The badge goes in
 * with the placeholder.
 */
export function TextRow(props: RowProps<Field & BonusItem> & { maxLength: number; placeholder?: string }) {
  return (
    <TextInput
      {...textRowLook(props.label, props.icon)}
      control={props.control}
      name={props.name}
      maxLength={props.maxLength}
      placeholder={props.placeholder ?? NOT_SET}
      renderPlaceHolder={firstFillBadge(props, props.name)}
    />
  );
}

/**
 * Has no rules, so a member may go back to "None" and still save.
 */
export function ChoiceRow<Name extends Field & BonusItem>(props: RowProps<Name> & Choices<Name>) {
  const { control, name, items } = props;
  return (
    <Picker
      {...rowLook(props.label, props.icon)}
      control={control}
      name={name}
      items={items}
      renderLabel={firstFillBadge(props, name)}
    />
  );
}

/** An applicant has just answered these, and does not get the row. */
export function RequiredChoiceRow<Name extends Field>(props: RowProps<Name> & Choices<Name>) {
  // No badge is drawn here, so the name need not be a bonus item.
  const { control, name, items } = props;
  if (props.isFromRegistration) return null;
  return (
    <Picker {...rowLook(props.label, props.icon)} control={control} name={name} items={items} rules={mustBeChosen} />
  );
}
