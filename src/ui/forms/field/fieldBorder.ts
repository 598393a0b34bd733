import { theme } from "../../theme/colors";

const { border } = theme.colors;

type FieldState = {
  hasInnerLabel?: boolean;
  isFocus?: boolean;
  hasValue?: boolean;
  hasErrorMessage?: boolean;
  /** Replaces the two greys. */
  borderColor?: string;
};

/** The colour of the line under a text field. */
export function getBorderColor({ hasInnerLabel, isFocus, hasValue, hasErrorMessage, borderColor }: FieldState) {
  if (hasErrorMessage) return border.error;
  if (isFocus && hasValue) return border.active;
  if (borderColor) return borderColor;
  return isFocus || (hasValue && !hasInnerLabel) ? border.primary : border.secondary;
}
