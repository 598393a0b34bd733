/*
 * Supplies the survey's multiline text field and its small grey note, both set to break lines by
 * phrase. The field is tied to the form by control and name, and the question style is shared with
 * the other kinds of question.
 */
import type { Control } from "react-hook-form";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import type { SurveyAnswers } from "./withdrawalRecord";

export const questionStyle = { fontWeight: "bold", lineHeight: 21 } as const;

const byPhrase = { ...questionStyle, style: brokenByPhrase };

type Props = {
  control: Control<SurveyAnswers>;
  name: keyof SurveyAnswers;
  label?: string;
  accessibilityLabel?: string;
  note?: string;
  placeholder?: string;
  onChange?(): void;
};

/**
 * Whatever is not named here goes to TextInput unchanged. The default placeholder calls the answer
 * optional, so a required field has to pass its own.
 */
export function SurveyText({ note, placeholder = "任意でご入力ください", ...field }: Props) {
  return (
    <TextInput
      {...field}
      labelStyle={byPhrase}
      renderDescription={() => !!note && <Note text={note} />}
      placeholder={placeholder}
      multiline
      maxLength={1000}
      style={{ marginVertical: 6 }}
    />
  );
}

export function Note({ text }: { text: string }) {
  return (
    <Text
      fontSize={12}
      lineHeight={18}
      color={theme.colors.text.secondary}
      style={[brokenByPhrase, { marginVertical: 4 }]}
    >
      {text}
    </Text>
  );
}
