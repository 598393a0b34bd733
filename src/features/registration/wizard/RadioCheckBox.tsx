/*
 * Draws a form field as a radio group built from check boxes. Pressing a row gives a haptic tick
 * and writes that option's value into the form through `useController`; the new field value then
 * comes back and decides which row is ticked.
 */
import { Fragment } from "react";
import { type FieldPath, type FieldValues, useController } from "react-hook-form";
import { tick } from "~/platform/window/haptics";
import { CheckBoxComponent } from "~/ui/forms/CheckBox";
import type { Binding } from "~/ui/forms/field/binding";
import type { Option } from "~/ui/forms/option";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Binding<Values, Name> & {
  /**
   * Labels serve as React keys, so they must differ within one list. Values are compared with
   * `===`, so an object would match only as the same instance.
   */
  options: readonly Option<unknown>[];
  fontSize?: number;
  size?: number;
  disabled?: boolean;
};

/** Ruled rows of which one can be ticked. */
export function RadioCheckBox<Values extends FieldValues, Name extends FieldPath<Values>>(props: Props<Values, Name>) {
  const { options, fontSize, size, disabled, ...binding } = props;
  const { field } = useController(binding);

  // Pressing the ticked row writes the same value again, so a choice can be changed here but not
  // cleared.
  function choose(value: unknown) {
    tick();
    field.onChange(value);
  }

  return (
    <Layout role="radiogroup">
      <Divider />
      {options.map(({ label, value }) => (
        <Fragment key={label}>
          <Touchable
            role="radio"
            aria-checked={value === field.value}
            disabled={disabled}
            onPress={() => choose(value)}
            style={{ flexDirection: "row", alignItems: "center", gap: 5, paddingVertical: 20 }}
          >
            <CheckBoxComponent checked={value === field.value} size={size} disabled={disabled} />
            <Text fontSize={fontSize} style={{ flexShrink: 1 }}>
              {label}
            </Text>
          </Touchable>
          <Divider />
        </Fragment>
      ))}
    </Layout>
  );
}
