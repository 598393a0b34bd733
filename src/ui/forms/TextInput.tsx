/*
 * Draws a form's text field with its label, description, frame and error message. The form holds
 * the text; local state notes only whether the field has the focus. Focus, text, inner label and
 * error together choose the border's colour, and the focus also decides whether a field with an
 * inner label or in a scrolling row takes its resting style. An edit goes to the form and on to
 * the caller.
 */
import { type ReactNode, useState } from "react";
import { type FieldErrors, type FieldPath, type FieldValues, useController } from "react-hook-form";
import type { TextInputProps, TextStyle } from "react-native";
import { Layout } from "../layout/Layout";
import { StatusLabel, type StatusLabelProps } from "../notices/StatusLabel";
import { Touchable } from "../press/Touchable";
import { type Binding, errorMessageOf } from "./field/binding";
import { getBorderColor } from "./field/fieldBorder";
import { FieldError } from "./field/FieldError";
import { FieldLabel, type LabelStyle } from "./field/FieldLabel";
import { restingRowFieldStyle } from "./field/fieldStyles";
import { InnerLabel, type InnerLabelProps, rowFontSize } from "./InnerLabel";
import { RowEnd } from "./field/RowEnd";
import { useFieldFocus } from "./field/useFieldFocus";
import { VLTextInput } from "./VLTextInput";

/**
 * These go to the input as they are. The value and the handlers for editing and focus are left
 * out, because the component sets them itself.
 */
type FieldOptions = Pick<
  TextInputProps,
  | "accessibilityLabel"
  | "autoCapitalize"
  | "autoComplete"
  | "autoCorrect"
  | "autoFocus"
  | "editable"
  | "keyboardAppearance"
  | "keyboardType"
  | "maxLength"
  | "multiline"
  | "numberOfLines"
  | "placeholder"
  | "returnKeyType"
  | "secureTextEntry"
  | "selectTextOnFocus"
  | "style"
  | "textContentType"
>;

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Binding<Values, Name> &
  FieldOptions &
  InnerLabelProps & {
    /**
     * Has no effect without `showErrorMessages`.
     */
    errors?: FieldErrors<Values>;
    showErrorMessages?: boolean;
    label?: string;
    required?: boolean;
    labelStyle?: LabelStyle;
    renderDescription?(): ReactNode;
    /** Shown for as long as the text is `defaultValue`, the one that was sent for screening. */
    statusLabelProps?: Pick<StatusLabelProps, "type" | "text">;
    enableBorderBottom?: boolean;
    borderColor?: string;
    /**
     * The input's height. When left out, only the minimum height bounds it.
     */
    h?: number;
    /** For a field in a row that scrolls: a drag that begins on it moves the row, unless it has the focus. */
    isInScrollingRow?: boolean;
    /** Stands at the end of the field, and takes the placeholder's place. */
    renderPlaceHolder?: ReactNode;
    /** Called after the form took the text. */
    onChange?(text: string): void;
  };

export function TextInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  defaultValue,
  errors,
  showErrorMessages,
  label,
  required,
  labelStyle,
  renderDescription,
  innerLabel,
  innerIcon,
  iconSize,
  fontSize: givenFontSize,
  statusLabelProps,
  enableBorderBottom = true,
  borderColor,
  h,
  isInScrollingRow,
  renderPlaceHolder,
  onChange,
  accessibilityLabel,
  ...options
}: Props<Values, Name>) {
  const { field } = useController({ control, name, rules, defaultValue });
  // The same ref serves the input and the frame, whose press uses it to give the input the focus.
  const input = useFieldFocus(field.ref, options.autoFocus);
  const [isFocus, setFocus] = useState(false);

  // Null and undefined become an empty text, while the number 0 becomes "0" and so still counts as
  // a value for the border.
  const text = String(field.value ?? "");
  // While messages are off, the error leaves the border alone too, as `hasErrorMessage` is taken
  // from this text.
  const errorMessage = showErrorMessages ? errorMessageOf(errors, name) : undefined;
  const state = { isFocus, hasValue: !!text, hasInnerLabel: !!innerLabel, hasErrorMessage: !!errorMessage };
  // Worked out once for the input and the inner label, so that both have the same size: the given
  // one, or else 14 with an inner label and 16 without.
  const fontSize = rowFontSize({ innerLabel, fontSize: givenFontSize });
  // A multiline field may shrink to about one line of its text: a size of 16 gives 19.2, rounded
  // up to 20. Other fields keep at least 34.
  const size: TextStyle = {
    flex: 1,
    fontSize,
    height: h,
    minHeight: options.multiline ? Math.ceil(fontSize * 1.2) : 34,
  };

  // The form gets a string from here, so a field that began as a number holds text after its first
  // edit.
  function edit(newText: string) {
    field.onChange(newText);
    onChange?.(newText);
  }

  // The form has to hear of the blur as well: by it the field counts as touched, and validation
  // set to run on blur starts.
  function leave() {
    setFocus(false);
    field.onBlur();
  }

  // The status label compares the raw field value, so it goes with the first changed character and
  // returns when the old text is typed again. On the input, `options` is spread first so that the
  // props after it win; that is why `options.style` is added once more, at the end of the style
  // list, where it overrides the sizes set here. A screen reader's name for the field is
  // `accessibilityLabel`, then `label`, then `innerLabel`.
  return (
    <Layout>
      <FieldLabel
        {...labelStyle}
        label={label}
        required={required}
        fontWeight={labelStyle?.fontWeight || "600"}
        lineHeight={labelStyle?.lineHeight || 17}
      />
      {renderDescription?.()}
      {/* A tap anywhere in the frame starts the typing, also on the inner label or the content at the end. */}
      <Touchable
        role="none"
        activeOpacity={1}
        onPress={() => input.current?.focus()}
        style={{
          flexDirection: "row",
          alignItems: "center",
          borderBottomWidth: enableBorderBottom ? 1 : 0,
          borderColor: getBorderColor({ ...state, borderColor }),
        }}
      >
        <InnerLabel innerLabel={innerLabel} innerIcon={innerIcon} iconSize={iconSize} fontSize={fontSize} />
        <Layout
          flex={1}
          flexDirection="row"
          alignItems={options.multiline ? "flex-start" : "center"}
          py={innerLabel ? 8 : 2}
          style={(!!innerLabel || isInScrollingRow) && !isFocus && restingRowFieldStyle}
          // Android would drop this view with that style, and the field would lose the focus that it has just got.
          collapsable={false}
        >
          {statusLabelProps && field.value === defaultValue && (
            <Layout pl={innerLabel ? 8 : 0} pr={innerLabel ? 0 : 8}>
              <StatusLabel {...statusLabelProps} />
            </Layout>
          )}
          <VLTextInput
            {...options}
            ref={input}
            aria-label={accessibilityLabel ?? label ?? innerLabel}
            value={text}
            placeholder={renderPlaceHolder ? "" : options.placeholder}
            clearButtonMode="while-editing"
            onChangeText={edit}
            onFocus={() => setFocus(true)}
            onBlur={leave}
            style={[size, !!innerLabel && { textAlign: "right", marginLeft: 16 }, options.style]}
          />
          <RowEnd>{renderPlaceHolder}</RowEnd>
        </Layout>
      </Touchable>
      <FieldError message={errorMessage} showIcon />
    </Layout>
  );
}
