/*
 * Draws a check box with its label, either bound to a form field or driven by a value and a
 * callback. The bound form turns the field's value into a boolean and hands it to the plain one,
 * which keeps no state: a press reports the opposite value, and the box changes once the owner
 * passes it back. A parent can start the same press through a ref.
 */
import { type ReactNode, type Ref, useId, useImperativeHandle } from "react";
import { type FieldPath, type FieldValues, useController } from "react-hook-form";
import { tick } from "~/platform/window/haptics";
import { CheckIcon } from "../icons/plain";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Touchable, type TouchableProps } from "../press/Touchable";
import { theme } from "../theme/colors";
import type { Binding } from "./field/binding";

const { colors } = theme;

type BoxProps = { size?: number; disabled?: boolean };

type RowProps = BoxProps &
  Pick<TouchableProps, "hitSlop"> & {
    label?: string;
    /** Drawn in place of the label. A link in it keeps its own tap. */
    children?: ReactNode;
  };

export function CheckBox<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  defaultValue,
  fontSize,
  ...row
}: Binding<Values, Name> & RowProps & { fontSize?: number }) {
  const { field } = useController({ control, name, rules, defaultValue });
  // An unset field counts as unchecked, so its first press stores true.
  return <CheckBoxWithLabel {...row} labelStyle={{ fontSize }} value={!!field.value} onChange={field.onChange} />;
}

/** Lets a parent row toggle the box when it is tapped elsewhere. */
export type CheckBoxHandle = { handlePress(): void };

type PlainProps = RowProps &
  Pick<TouchableProps, "pointerEvents"> & {
    value: boolean;
    onChange(value: boolean): void;
    labelStyle?: { fontSize?: number };
    ref?: Ref<CheckBoxHandle>;
  };

const row = { flexDirection: "row", alignItems: "center", gap: 8 } as const;

export function CheckBoxWithLabel({
  value,
  onChange,
  label,
  labelStyle,
  children,
  size,
  disabled,
  pointerEvents,
  hitSlop = 6,
  ref,
}: PlainProps) {
  const labelId = useId();

  function handlePress() {
    // A parent's call through the ref does not pass the Touchable, so the disabled state has to be
    // checked here too.
    if (disabled) return;
    onChange(!value);
    tick();
  }
  // Without a list of dependencies the handle is renewed on each render. With an empty list it
  // would keep the first `value`, and a parent's second call would report the same answer again.
  useImperativeHandle(ref, () => ({ handlePress }));

  const press = { activeOpacity: 1, onPress: handlePress, pointerEvents };
  const asCheckBox = { ...press, role: "checkbox", "aria-checked": value, disabled } as const;
  const box = <CheckBoxComponent checked={value} size={size} disabled={disabled} />;

  // Children win over `label`, which is then not drawn.
  if (!children) {
    return (
      <Touchable {...asCheckBox} hitSlop={hitSlop} style={row}>
        {box}
        <Text fontSize={labelStyle?.fontSize} style={{ flexShrink: 1 }}>
          {label}
        </Text>
      </Touchable>
    );
  }
  // A screen reader would not reach a link inside a check box, so the box alone has the role.
  return (
    <Touchable {...press} role="none" hitSlop={hitSlop} style={row}>
      <Touchable {...asCheckBox} aria-labelledby={labelId}>
        {box}
      </Touchable>
      <Layout id={labelId} style={{ flexShrink: 1 }}>
        {children}
      </Layout>
    </Touchable>
  );
}

/** The box alone. */
export function CheckBoxComponent({
  checked,
  size = 20,
  borderRadius,
  disabled,
}: BoxProps & { checked: boolean; borderRadius?: number }) {
  // Being disabled changes the border alone: a checked box keeps its fill and its mark.
  const enabledBorder = checked ? colors.background.primary : colors.border.primary;
  // The mark is 8 smaller than the box, so 12 in the default 20. A size of 8 would leave 0, and
  // gets a mark of 10 instead.
  return (
    <Layout
      w={size}
      h={size}
      alignItems="center"
      justifyContent="center"
      borderWidth={1}
      borderRadius={borderRadius || 6}
      borderColor={disabled ? colors.background.disabled : enabledBorder}
      backgroundColor={checked ? colors.primary : "transparent"}
    >
      {checked && <CheckIcon size={size - 8 || 10} color={colors.white} />}
    </Layout>
  );
}
