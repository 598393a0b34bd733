/*
 * Draws the pressable row that stands for a picker's current value and hands a tap to `onPress`.
 * It sorts the value into set, "None" or empty, and takes the text and its colour from that. An
 * inner label changes the layout: the value moves to the right and the underline becomes a fixed
 * grey. The row keeps no state, so the caller passes the value and its label together.
 */
import type { ReactNode } from "react";
import { DownIcon } from "../../icons/plain";
import { Layout } from "../../layout/Layout";
import { Text } from "../../layout/Text";
import { Touchable } from "../../press/Touchable";
import { theme } from "../../theme/colors";
import { InnerLabel, type InnerLabelProps, rowFontSize } from "../InnerLabel";
import { NONE, type PickerValue } from "./pickerChoice";
import { RowEnd } from "../field/RowEnd";

const { border, icon, text } = theme.colors;

export type PickerRowLook = InnerLabelProps & {
  /** Shown for the value "None". */
  noneLabel?: string;
  /** Stands after the value, in place of the arrow and of the texts for "not set". */
  renderLabel?: ReactNode;
  renderLeftValue?: ReactNode;
  /** Of the underline, when there is no inner label. */
  borderColor?: string;
};

type Props = PickerRowLook & {
  value: PickerValue;
  valueLabel: string;
  placeholder: string;
  /** The title above the row, which a screen reader says before the value. */
  label?: string;
  onPress(): void;
};

export function PickerRow(props: Props) {
  const { value, innerLabel, noneLabel = "未設定", renderLabel, label } = props;
  // Anything falsy counts as not set, so 0 and "" lead to the placeholder just as null does.
  const isSet = !!value && value !== NONE;
  const notSetText = value === NONE ? noneLabel : props.placeholder;
  // When `renderLabel` replaces this text on an unset row, it is still spoken as part of the
  // `aria-label`, provided there is a `label`.
  const valueText = isSet ? props.valueLabel : notSetText;
  // A caller's colour wins over both states: with "gold" the line is gold whether or not a value
  // is set.
  const ownLine = props.borderColor ?? (isSet ? border.active : border.primary);
  const fontSize = rowFontSize(props);

  return (
    <Touchable
      aria-label={label && `${label} ${valueText}`}
      onPress={props.onPress}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: 8,
        paddingVertical: innerLabel ? 16 : 12,
        borderBottomWidth: 1,
        borderColor: innerLabel ? border.secondary : ownLine,
      }}
    >
      <InnerLabel {...props} />
      <Layout flex={1} flexDirection="row" alignItems="center" justifyContent={innerLabel ? "flex-end" : "flex-start"}>
        {!!props.renderLeftValue && <Layout mr={4}>{props.renderLeftValue}</Layout>}
        {(isSet || !renderLabel) && (
          <Text
            fontSize={fontSize}
            align={innerLabel ? "right" : undefined}
            color={isSet ? text.primary : text.placeholder}
            style={{ flexShrink: 1 }}
          >
            {valueText}
          </Text>
        )}
        {renderLabel ? (
          <RowEnd fontSize={value ? 16 : fontSize}>{renderLabel}</RowEnd>
        ) : (
          <Layout pl={6} alignItems="flex-end" style={!innerLabel && { flexGrow: 1 }}>
            <DownIcon size={innerLabel ? 12 : 16} color={icon.secondary} />
          </Layout>
        )}
      </Layout>
    </Touchable>
  );
}
