/*
 * Draws a list of options with at most one meant to be selected, bound to a form field or driven
 * by a value and a callback. In the bound form the field's value goes down as the selection, and a
 * press on another option writes the field, whose new value then comes back down. The ring with
 * its dot is a component of its own, which tags use as well.
 */
import type { ReactNode } from "react";
import { type FieldPath, type FieldValues, useController } from "react-hook-form";
import { tick } from "~/platform/window/haptics";
import { Layout } from "../layout/Layout";
import { Text, type TextProps } from "../layout/Text";
import { Touchable } from "../press/Touchable";
import { theme } from "../theme/colors";
import type { Binding } from "./field/binding";
import { FieldLabel } from "./field/FieldLabel";
import type { Option } from "./option";

type RadioOption<Value> = Option<Value> & {
  /** Drawn in place of the label. */
  renderOption?(): ReactNode;
};

type ListProps<Value> = {
  options: readonly RadioOption<Value>[];
  label?: string;
  labelStyle?: TextProps["style"];
  required?: boolean;
  renderDescription?(): ReactNode;
};

type BoundProps<Values extends FieldValues, Name extends FieldPath<Values>> = Binding<Values, Name> &
  ListProps<unknown> & {
    /** Called just before the field takes a new choice. */
    onChange?(): void;
  };

export function RadioSelect<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  defaultValue,
  onChange,
  ...list
}: BoundProps<Values, Name>) {
  const { field } = useController({ control, name, rules, defaultValue });

  function choose(value: unknown) {
    // Runs first, so the caller can still read the old choice from the form.
    onChange?.();
    field.onChange(value);
  }

  return <RadioSelectWithLabel {...list} selectedValue={field.value} onChange={choose} />;
}

/**
 * `NoInfer` keeps `selectedValue` from widening `Value`: a selection of a type that the options
 * lack is a type error.
 */
export function RadioSelectWithLabel<Value>({
  options,
  selectedValue,
  onChange,
  label,
  labelStyle,
  required,
  renderDescription,
}: ListProps<Value> & { selectedValue: NoInfer<Value> | null | undefined; onChange(value: Value): void }) {
  function press(value: Value) {
    // A second press on the selected option neither reports nor taps, so a choice can be changed
    // here but not taken away. The comparison is by identity: an equal copy of an object counts as
    // another value.
    if (value === selectedValue) return;
    onChange(value);
    tick();
  }

  // Labels serve as keys, so they must differ within a list. An option whose `renderOption` gives
  // null or undefined falls back to its label.
  return (
    <Layout role="radiogroup" aria-label={label} gap={12}>
      <FieldLabel label={label} required={required} style={labelStyle} />
      {renderDescription?.()}
      {options.map((option) => (
        <Touchable
          key={option.label}
          role="radio"
          aria-checked={option.value === selectedValue}
          activeOpacity={0.9}
          hitSlop={6}
          onPress={() => press(option.value)}
          style={{ flexDirection: "row", alignItems: "center", gap: 8 }}
        >
          <RadioMark isSelected={option.value === selectedValue} />
          <Layout flex={1}>{option.renderOption?.() ?? <Text fontSize={14}>{option.label}</Text>}</Layout>
        </Touchable>
      ))}
    </Layout>
  );
}

type MarkProps = { isSelected: boolean; size?: number; backgroundColor?: string };

/** The ring, with its dot when selected. */
export function RadioMark({ isSelected, size = 24, backgroundColor }: MarkProps) {
  const { background, border } = theme.colors;
  // The dot is half the ring: 12 in the default 24, 10 in a tag's 20.
  return (
    <Layout
      w={size}
      h={size}
      alignItems="center"
      justifyContent="center"
      borderWidth={1}
      borderRadius={size}
      borderColor={isSelected ? background.primary : border.primary}
      backgroundColor={backgroundColor}
    >
      {isSelected && <Layout w={size / 2} h={size / 2} borderRadius={size} backgroundColor={background.primary} />}
    </Layout>
  );
}
